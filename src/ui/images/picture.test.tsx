/*
 * Checks the box and tint that Picture gives to packaged pictures, and how it leaves an address
 * that failed and comes back to it. The tests fire the load and error events themselves, at the
 * element that carries the test id.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppImages } from '@/assets/catalogues/general';
import { Icon } from '../icons';
import { AppText } from '../text';
import { Picture, type PictureProps } from '.';
import { samples } from './catalogues.samples';

// The 4 / 3 comes from the drawing's own 200 by 150. In the last case `size` sets both sides to
// 30, and the style, which comes later in the list, replaces only the height.
test.each<[string, Partial<PictureProps>, object]>([
  ['its own size', {}, { width: 200, height: 150 }],
  [
    'its own shape at another width',
    { style: { width: '100%' } },
    { width: '100%', aspectRatio: 4 / 3 },
  ],
  ['the style over the size', { size: 30, style: { height: 20 } }, { width: 30, height: 20 }],
])('a drawing has %s', (_case, props, style) => {
  render(<Picture source={AppImages.empty_media} testID="picture" {...props} />);
  expect(screen.getByTestId('picture', { includeHiddenElements: true })).toHaveStyle(style);
});

test('an icon fits the shorter side and takes the tint of its style', () => {
  render(<Picture source={AppImages.close} style={{ width: 40, height: 12, tintColor: 'red' }} />);
  expect(screen.UNSAFE_getByType(Icon).props).toMatchObject({ size: 12, color: 'red' });
});

// Browsers pass over a transform that they can't read; the phone's library complains.
test('the phone can draw every packaged picture', () => {
  // The spy has to be there before the first render, or early complaints would be missed.
  const complaints = jest.spyOn(console, 'error');
  for (const Sample of Object.values(samples)) render(<Sample />);
  expect(complaints).not.toHaveBeenCalled();
});

test('a picture that failed gives way to its stand-in until the connection is back', () => {
  const fallback = <AppText>AB</AppText>;
  const uri = 'https://content.example/ada.png';
  render(<Picture fallback={fallback} source={uri} testID="picture" />);
  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: { error: 'offline' } });
  screen.getByText('AB');

  // The manager tells its listeners only of changes, so it must go offline before it can come
  // back. Going offline must not bring a retry.
  act(() => onlineManager.setOnline(false));
  screen.getByText('AB');
  act(() => onlineManager.setOnline(true));
  screen.getByTestId('picture');
  expect(screen.queryByText('AB')).toBeNull();
});

test('the late failure of an earlier address is not taken for that of the new one', () => {
  const fail = () => fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: {} });
  const { rerender } = render(<Picture source="https://content.example/a.png" testID="picture" />);
  rerender(<Picture source="https://content.example/b.png" testID="picture" />);
  // This failure comes before the new address has begun to load. If it counted, the picture would
  // be gone and the next query would throw.
  fail();
  fireEvent(screen.getByTestId('picture'), 'loadStart');
  fail();
  // With no fallback, a failed picture renders nothing.
  expect(screen.queryByTestId('picture')).toBeNull();
});
