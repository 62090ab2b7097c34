// Under Jest nothing has a size, and a long list draws no row. Import this file bare to give it one.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(600),
    measureFirstChildLayout: box(600),
    measureItemLayout: box(100),
  };
});
