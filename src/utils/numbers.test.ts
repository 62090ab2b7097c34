/*
 * Checks how typed text is read as a number under various rules.
 */
import { type NumberRules, readNumber } from './numbers';

// A comma groups thousands in "1,000", but after a leading 0 it is the point: "0,125" gives 0.125.
it.each<[string, NumberRules, number | undefined]>([
  ['12', {}, 12],
  [' -0.5 ', {}, -0.5],
  ['0,04', {}, 0.04],
  ['1,000', {}, 1000],
  ['0,125', {}, 0.125],
  ['', {}, 0],
  ['-', {}, undefined],
  ['1e3', {}, undefined],
  ['12a', {}, undefined],
  ['12.7', { isWhole: true }, 12],
  ['12.5', { refusesPoint: true }, undefined],
  ['-50', { min: 0 }, undefined],
  ['101', { max: 100 }, undefined],
])('reads %j under %j as %s', (text, rules, value) => {
  expect(readNumber(text, rules)).toBe(value);
});
