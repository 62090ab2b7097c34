/*
 * Checks that a reducer made from a table merges the returned fields, and otherwise gives back the
 * very same state object.
 */
import { createReducer } from './create_reducer';

declare module './types' {
  interface ActionPayloads {
    'test/SET_COUNT': { count: number };
    'test/IGNORE': object;
  }
}

const initialState = { count: 0, names: { ada: 1 } };
const reducer = createReducer(initialState, {
  'test/SET_COUNT': (_, { count }) => ({ count }),
  'test/IGNORE': () => undefined,
});

it('lays changed fields over the state, and keeps it when nothing changes', () => {
  const changed = reducer(undefined, { type: 'test/SET_COUNT', count: 2 });
  expect(changed).toEqual({ count: 2, names: { ada: 1 } });
  expect(changed.names).toBe(initialState.names);
  // In turn: the same count again, a change that returns nothing, a type without a row, and a name
  // that plain objects inherit.
  for (const type of ['test/SET_COUNT', 'test/IGNORE', 'test/UNKNOWN', 'toString']) {
    expect(reducer(changed, { type, count: 2 })).toBe(changed);
  }
});
