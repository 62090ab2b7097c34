/*
 * Draws `AppText` with a mocked store and checks the flattened style and the font scaling that
 * reach the native text. Small screen is the default here, and a test that needs a large one
 * changes the shared mock.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AppText, type AppTextProps } from './app_text';
import { TextScale } from './use_text_size';

const mockDevice = { isSmallScreen: true };
// Jest lifts this above the imports. `mockDevice` is read only when a text is drawn, by which time
// it exists.
jest.mock('@/core/store', () => ({ getStoreState: () => ({ device: mockDevice }) }));

// One test turns this off, which would otherwise carry over to those after it.
beforeEach(() => {
  mockDevice.isSmallScreen = true;
});

const name = 'Ada';

function drawnStyle(props: AppTextProps) {
  render(<AppText {...props}>{name}</AppText>);
  return StyleSheet.flatten(screen.getByText(name).props.style);
}

const size = (fontSize: number) => ({ fontSize });

// Of several sizes the last counts: 20 - 2 = 18, and the empty style changes nothing. Without one,
// the default of 15 gives 13.
test.each<[string, AppTextProps, object]>([
  ['the default', {}, { fontFamily: 'Inter-Regular', color: '#4c4c4c' }],
  ['a colour over a style', { color: 'red', style: { color: 'blue' } }, { color: 'red' }],
  ['the last size less the shrink', { screenShrink: 2, style: [size(30), size(20), {}] }, size(18)],
  ['a shrink without any size', { screenShrink: 2, style: { opacity: 1 } }, size(13)],
])('draws %s', (_case, props, expected) => {
  expect(drawnStyle(props)).toMatchObject(expected);
});

test('keeps the size on a large screen and nothing at all when it inherits', () => {
  mockDevice.isSmallScreen = false;
  expect(drawnStyle({ screenShrink: 2, style: size(20) })).toMatchObject(size(20));
  screen.unmount();
  expect(drawnStyle({ inheritStyles: true })).toEqual({});
});

// Standing within `TextScale` is what counts, even at a scale of 1.
it('follows the font size of the device only for a user who has asked for that', () => {
  render(
    <>
      <AppText>fixed</AppText>
      <TextScale value={1}>
        <AppText>following</AppText>
      </TextScale>
    </>,
  );
  expect(screen.getByText('fixed').props.allowFontScaling).toBe(false);
  expect(screen.getByText('following').props.allowFontScaling).toBe(true);
});
