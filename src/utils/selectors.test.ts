/*
 * Checks which result a selector with room for two gives up when a third input comes.
 */
import { createSelectorCustomCache } from './selectors';

test('a selector keeps the results of as many equal inputs as its cache holds', () => {
  const select = createSelectorCustomCache(2)([(state: { ids: number[] }) => state.ids], (ids) =>
    ids.map(String),
  );
  const [one, two] = [select({ ids: [1] }), select({ ids: [2] })];
  // This hit makes [1] the latest used, so [3] pushes out [2].
  expect(select({ ids: [1] })).toBe(one);
  select({ ids: [3] });
  expect(select({ ids: [2] })).not.toBe(two);
});
