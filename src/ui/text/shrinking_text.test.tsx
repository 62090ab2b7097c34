/*
 * Follows one-line texts through the rounds of measuring that make them smaller. No real layout
 * happens here, so the tests send the layout events themselves: first the box of the shown text,
 * then the width of its unseen copy. The component answers with a new font size, which is read
 * from the style of the shown text. The cases cover how far a text gives way, when it starts over
 * and when it says something shorter.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { AppWindowDimensions } from '../hooks/window_dimensions';
import { AppText } from './app_text';
import { AutoShrinkText } from './auto_shrink_text';
import { TextScale } from './use_text_size';

const name = 'Sunday Supper Club';
const BOX = { height: 20, width: 100 };

afterEach(() => jest.restoreAllMocks());

/** Lays the text and its unseen copy out, until nothing asks for more: how large is it then? */
function settle(text: string, wholeWidth: number): number {
  // The first round has no copy yet, since that waits for the box. Later ones measure the copy at
  // the current size, until an answered question removes it.
  for (let round = 0; round < 4; round += 1) {
    const [shown, copy] = screen.getAllByText(text, { includeHiddenElements: true });
    const { fontSize } = StyleSheet.flatten(shown?.props.style);
    if (!copy) {
      if (round > 0) return fontSize;
      fireEvent(shown!, 'layout', { nativeEvent: { layout: BOX } });
      continue;
    }
    // The whole width is meant at size 20 and grows with the font: 110 there becomes 99 at size
    // 18, which fits a box of 100.
    const width = (wholeWidth * fontSize) / 20;
    fireEvent(copy, 'layout', { nativeEvent: { layout: { ...BOX, width } } });
  }
  // The copy is hidden from accessibility, so this query finds the shown text alone.
  return StyleSheet.flatten(screen.getByText(text).props.style).fontSize;
}

// Columns are the text, its font size, its whole width at size 20, and the expected size within
// half a point. A width of 110 gives 20 * 100 / 110, about 18. At 200 a name would need 10 but
// stops at 17, while the figure goes on to about 12.4.
test.each([
  ['has room', name, 20, 100, 20],
  ['lacks a little', name, 20, 110, 18],
  ['lacks much', name, 20, 200, 17],
  ['lacks much, and would soon be too small', name, 14, 300, 13],
  ['is small already', name, 11, 300, 11],
  ['is a figure, which may not be cut', '$123,456.78', 20, 160, 12.4],
])('a text that %s keeps its size or gives way a little', (_case, text, size, width, expected) => {
  render(<AutoShrinkText style={{ fontSize: size }} text={text} />);
  expect(settle(text, width)).toBeCloseTo(expected, 0);
});

test.each([
  ['text shrinks to its designed size', AppText, 20],
  ['label gives way as far as the usual one', AutoShrinkText, 17],
])('an enlarged %s at most', (_case, View, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.25);
  render(
    <TextScale value={1.25}>
      <View numberOfLines={1} style={{ fontSize: 20 }} text={name}>
        {name}
      </View>
    </TextScale>,
  );
  // The style holds the size before scaling, so 16 there is seen as 20.
  expect(settle(name, 300) * 1.25).toBeCloseTo(expected);
});

it('tries its whole size again once the window has another width', () => {
  const drawIn = (width: number) => (
    <AppWindowDimensions.Context value={{ width, height: 800, scale: 1, fontScale: 1 }}>
      <AutoShrinkText style={{ fontSize: 20 }} text={name} />
    </AppWindowDimensions.Context>
  );
  render(drawIn(360));
  expect(settle(name, 300)).toBe(17);
  // No layout event follows, so the full size must be back with the drawing itself.
  screen.rerender(drawIn(800));
  expect(StyleSheet.flatten(screen.getByText(name).props.style).fontSize).toBe(20);
});

it('says less, if it can, in place of ending in the middle', () => {
  const text = 'WR - MEM (13)';
  render(<AutoShrinkText shorter="WR - MEM" style={{ fontSize: 9 }} text={text} />);
  const layOut = (which: number, width: number) =>
    fireEvent(screen.getAllByText(text, { includeHiddenElements: true })[which]!, 'layout', {
      nativeEvent: { layout: { ...BOX, width } },
    });
  // Index 0 is the shown text and 1 its copy: 60 are needed where there are 50.
  layOut(0, 50);
  layOut(1, 60);
  expect(screen.getByText('WR - MEM')).toBeOnTheScreen();
});

it('goes by the box that new words bring along, and keeps the size of a figure that ticks', () => {
  const draw = (text: string) => <AutoShrinkText style={{ fontSize: 20 }} text={text} />;
  const layOut = (text: string, which: number, width: number) =>
    fireEvent(screen.getAllByText(text, { includeHiddenElements: true })[which]!, 'layout', {
      nativeEvent: { layout: { ...BOX, width } },
    });
  const sizeOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).fontSize;

  render(draw('Ann'));
  layOut('Ann', 0, 30);
  layOut('Ann', 1, 30);
  screen.rerender(draw(name));
  // Phones tell of both before the app draws again.
  act(() => {
    // Both events come before the next drawing, so the copy must be compared with the new box of
    // 100. Against the old one of 30 the name would shrink for nothing.
    layOut(name, 0, 100);
    layOut(name, 1, 100);
  });
  expect(sizeOf(name)).toBe(20);

  screen.rerender(draw('10:59'));
  layOut('10:59', 0, 80);
  layOut('10:59', 1, 100);
  const shrunk = sizeOf('10:59');
  expect(shrunk).toBeLessThan(20);
  // Only a digit has changed, and no layout is sent: the size must carry over at once, or a
  // ticking clock would jump.
  screen.rerender(draw('10:58'));
  expect(sizeOf('10:58')).toBe(shrunk);
});
