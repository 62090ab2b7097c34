import { getAge } from './account';

it.each([
  ['turns 18 today', 3, 1, 2008, 18],
  ['turns 18 tomorrow', 3, 2, 2008, 17],
  ['turns 18 next month', 4, 1, 2008, 17],
  ['gives a day that February lacks', 2, 31, 2012, 14],
])('knows the age of somebody who %s', (_case, month, day, year, age) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 1) });
  expect(getAge(month, day, year)).toBe(age);
  jest.useRealTimers();
});
