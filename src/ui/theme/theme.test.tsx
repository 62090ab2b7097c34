/*
 * Checks the theme module through its index: the lightness of colours, the colours of sports, the
 * default and named themes, the sharing of a themed sheet and the merging of styles.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  createThemedStyleSheet,
  darkTheme,
  getButtonGradientForSport,
  hexIsLight,
  lightTheme,
  redesignDarkTheme,
  useGetTheme,
  useMergedStyles,
} from '.';

// The two greys stand on either side of the threshold, one step apart. The hash may be left out,
// but the short form and `rgb()` count as not light, even for white.
test.each([
  ['#9c9c9c', true],
  ['#9b9b9b', false],
  ['ffffff', true],
  ['#ffae58', true],
  ['#00ceb8', false],
  ['#fff', false],
  ['rgb(255, 255, 255)', false],
])('tells whether %s is light', (color, isLight) => {
  expect(hexIsLight(color)).toBe(isLight);
});

test('knows the colours of each sport', () => {
  // The bare function goes to `map`, so this also shows that the extra arguments do no harm. 'lec'
  // has no accent and falls back to mint, though it does have a button gradient of its own below.
  const accents = ['cbb', 'nba', 'lol', 'lec', undefined].map(redesignDarkTheme.getColorForSport);
  expect(accents).toEqual(['#ff5c00', '#ffae58', '#00baff', '#00ceb8', '#00ceb8']);
  const starts = ['nba', 'lec', 'lounge', 'mlb'].map(
    (sport) => getButtonGradientForSport(sport)[0],
  );
  expect(starts).toEqual(['#ffae58', '#01BAFF', '#da84ff', '#00d8a7']);
});

test('draws in the dark theme without a provider, and in a named one on request', () => {
  expect(renderHook(() => useGetTheme()).result.current).toBe(darkTheme);
  expect(renderHook(() => useGetTheme('light')).result.current).toBe(lightTheme);
});

test('computes a themed sheet once for all who draw with it', () => {
  const createStyles = jest.fn((theme) => ({ title: { color: theme.mint } }));
  const sheet = createThemedStyleSheet(createStyles);
  const Row = sheet.withThemedStyles(({ styles }: { styles: { title: object } }) => (
    <Text style={styles.title}>row</Text>
  ));
  render(
    <>
      <Row />
      <Row styles={{ title: { color: 'red' } }} />
    </>,
  );
  const colors = screen.getAllByText('row').map((row) => row.props.style.color);
  // A `styles` prop given by the caller wins over the sheet's.
  expect(colors).toEqual(['#00ceb8', 'red']);
  expect(createStyles).toHaveBeenCalledTimes(1);
});

const [a, b] = [{ opacity: 1 }, { opacity: 0 }];
test.each([
  [[a], [b], [a, b]],
  [a, b, [a, b]],
  [a, [b], [a, b]],
])('merges styles', (base, extra, merged) => {
  expect(renderHook(() => useMergedStyles(base, extra)).result.current).toEqual(merged);
  // `toBe` asks for the very same value: without an extra style nothing may be wrapped or copied.
  expect(renderHook(() => useMergedStyles(base, false)).result.current).toBe(base);
});
