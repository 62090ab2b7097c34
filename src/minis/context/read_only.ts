const refuse = () => false;

/** In strict code, as a mini's is, the attempt throws, as it would with a frozen record. */
export const LOCKS: ProxyHandler<object> = {
  set: refuse,
  defineProperty: refuse,
  deleteProperty: refuse,
  setPrototypeOf: refuse,
  preventExtensions: refuse,
};

const views = new WeakMap<object, object>();

const handler: ProxyHandler<object> = {
  ...LOCKS,
  get: (target, key) => readOnly(Reflect.get(target, key)),
};

/**
 * The same record or list, which nobody can change through it. It stays the same as long as the
 * record does. The store's own can't be frozen: later records may have it as their prototype, and
 * to freeze thousands of players would take long.
 */
export function readOnly<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value;
  const view = views.get(value) ?? new Proxy(value, handler);
  views.set(value, view);
  // A view of a view would be another record than the view.
  views.set(view, view);
  return view as Value;
}
