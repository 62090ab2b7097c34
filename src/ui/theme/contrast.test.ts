/*
 * Checks the shades and label colours that keep a text readable on its ground.
 */
import { getContrast, getLabelColor, toLegible } from './contrast';

test.each([
  ['a red fill under white', '#ec5556', '#ffffff'],
  ['a grey text on a dark ground', '#8a8a8a', '#252f40'],
  ['a text in the colour of its ground', '#00ceb8', '#00ceb8'],
])('%s is changed just as far as it takes to be read', (_case, color, against) => {
  const contrast = getContrast(toLegible(color, against), against);
  expect(contrast).toBeGreaterThanOrEqual(4.5);
  // Shades go by fiftieths of the way to white or black, so the first that reaches 4.5 is barely
  // above it.
  expect(contrast).toBeLessThan(4.8);
});

// The first has contrast enough already; the others aren't plain six-digit colours.
test.each(['#046ae0', '#ec555640', 'transparent'])('%s stays as it is under white', (fill) => {
  expect(toLegible(fill, '#ffffff')).toBe(fill);
  expect(getLabelColor(fill)).toBe('#ffffff');
});

test('a label turns dark on a bright gradient', () => {
  expect(getLabelColor('#00d8a7', '#00b7b3')).toBe('#022047');
});
