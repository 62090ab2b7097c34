import type { ById } from './records';

/*
 * A large map of which a few entries change often. Copying it at each change would cost as much as
 * it is large, so the changed entries form a small map of their own, with the large one as its
 * prototype. Read it by key or with `for … in`: `Object.keys` and a spread see the small map only.
 */

const getBase = <Value>(map: ById<Value>): ById<Value> | undefined => {
  const base = Object.getPrototypeOf(map);
  return base === Object.prototype ? undefined : base;
};

const isEmpty = (map: object) => {
  for (const _key in map) return false;
  return true;
};

/** Costs as much as has changed since the last `withSettled`, however large the map is. */
export function withLayer<Value>(map: ById<Value>, changed: ById<Value>): ById<Value> {
  if (isEmpty(changed)) return map;
  const base = getBase(map);
  return Object.assign(Object.create(base ?? map), base && map, changed);
}

/** One plain map again, with the added entries. It takes `added` over and may write into it. */
export function withSettled<Value>(map: ById<Value>, added: Record<string, Value>): ById<Value> {
  if (isEmpty(added)) return map;
  for (const key in map) added[key] ??= map[key];
  return added;
}
