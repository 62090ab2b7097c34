import { initialState, reducer } from './reducer';

it.each([
  [700, 1000, { isLandscape: false, isSplit: false, isSmallScreen: false }],
  [360, 640, { isLandscape: false, isSmallScreen: true }],
  [915, 412, { isLandscape: true, isSplit: false, isSmallScreen: false }],
  [1000, 700, { isLandscape: true, isSplit: true, isSmallScreen: false }],
  [960, 528, { isSplit: true }],
  [800, 600, { isLandscape: true, isSplit: true, isSmallScreen: true }],
  [720, 540, { isLandscape: true, isSplit: false, isSmallScreen: false }],
  [900, 900, { isLandscape: true }],
])('judges a window of %d × %d', (width, height, expected) => {
  const action = { type: 'device/ON_DEVICE_DIMENSIONS_CHANGED', width, height };
  expect(reducer(initialState, action)).toMatchObject({ height, ...expected });
});
