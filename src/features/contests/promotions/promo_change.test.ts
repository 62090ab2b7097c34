import { getPromoChange } from './promo_change';

test.each([
  [20.5, 15.5, 25, false],
  [25, 18, 28, false],
  [10, 4.5, 55, false],
  [3, 4, 33, true],
  [12.5, 0, 99, false],
  [0.5, 1.5, 200, true],
])('%d that becomes %d is %d %% off or more', (usual, promoted, percent, isMore) => {
  expect(getPromoChange(usual, promoted)).toEqual({ percent, isMore });
});
