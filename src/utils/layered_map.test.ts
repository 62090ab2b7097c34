/*
 * Checks that layering and settling give the right entries without touching earlier maps.
 */
import { withLayer, withSettled } from './layered_map';

it('changes entries without copying the others, and leaves earlier maps as they were', () => {
  const settled = withSettled({}, { a: 1, b: 2, c: 3 });
  const first = withLayer(settled, { a: 10 });
  const second = withLayer(first, { b: 20, d: 4 });

  expect([second.a, second.b, second.c, second.d]).toEqual([10, 20, 3, 4]);
  expect([settled.a, first.b, first.d]).toEqual([1, 2, undefined]);
  // Though built from `first`, `second` has `settled` as its prototype: layers do not pile up.
  expect(Object.getPrototypeOf(second)).toBe(settled);
  expect(withLayer(second, {})).toBe(second);
  expect(withSettled(second, { a: 100 })).toStrictEqual({ a: 100, b: 20, c: 3, d: 4 });
});
