import { stringToHexColor } from './name_colors';

test.each([
  ['', '#000000'],
  ['abc', '#627801'],
  // Long enough to go round the 32 bits many times.
  ['The League of Extraordinary Thunder Cats', '#2e4275'],
])('gives "%s" a colour of its own', (text, color) => {
  expect(stringToHexColor(text)).toBe(color);
});
