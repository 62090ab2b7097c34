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

test('a turned device has its new edges, whether it tells them before its new size or after', () => {
  const edges = (safeAreaTop: number, safeAreaBottom: number) =>
    ({ type: 'device/ON_SAFE_AREA_CHANGED', safeAreaTop, safeAreaBottom }) as const;
  const size = (width: number, height: number) =>
    ({ type: 'device/ON_DEVICE_DIMENSIONS_CHANGED', width, height }) as const;

  const turned = [edges(59, 34), edges(24, 21), size(844, 390)].reduce(reducer, initialState);
  expect(turned).toMatchObject({ statusBarHeightIncludingNotch: 24, safeAreaBottom: 21 });
  const upright = [size(390, 844), edges(59, 34)].reduce(reducer, turned);
  expect(upright).toMatchObject({ statusBarHeightIncludingNotch: 59, safeAreaBottom: 34 });
});
