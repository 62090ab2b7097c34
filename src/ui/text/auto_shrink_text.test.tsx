/*
 * Feeds `AutoShrinkText` made-up line measurements and window widths, and reads the font size it
 * settles on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AppWindowDimensions } from '../hooks/window_dimensions';
import { AutoShrinkText } from './auto_shrink_text';

const name = 'Sunday Supper Club';

const drawIn = (width: number) => (
  <AppWindowDimensions.Context value={{ width, height: 800, scale: 1, fontScale: 1 }}>
    <AutoShrinkText style={{ fontSize: 16 }} text={name} />
  </AppWindowDimensions.Context>
);
const readSize = () => StyleSheet.flatten(screen.getByText(name).props.style).fontSize;

it('shrinks until it fits, and tries its whole size again once the window has another width', () => {
  render(drawIn(360));
  // Two lines where one is allowed means that the text doesn't fit. At 16 points it may go down to
  // 0.85 of its size, 13.6, so both steps stay above the limit.
  const nativeEvent = { lines: ['Sunday Supper', 'Club'] };
  for (const size of [15, 14]) {
    fireEvent(screen.getByText(name), 'textLayout', { nativeEvent });
    expect(readSize()).toBe(size);
  }
  // The same width again must not undo the shrinking.
  screen.rerender(drawIn(360));
  expect(readSize()).toBe(14);
  screen.rerender(drawIn(800));
  expect(readSize()).toBe(16);
});
