/** Shared, so that selectors which fall back to them give the same object every time. */
const EMPTY_ARRAY: readonly never[] = Object.freeze([]);
const EMPTY_OBJECT: Readonly<Record<string, never>> = Object.freeze({});

type Falsy = null | undefined | false | 0 | '';

export function defaultWithEmptyArray<Value extends readonly unknown[]>(
  value: Value | Falsy,
): Value {
  return value || (EMPTY_ARRAY as unknown as Value);
}

export function defaultWithEmptyObject<Value extends object>(value: Value | Falsy): Value {
  return value || (EMPTY_OBJECT as Value);
}

export function defaultWithEmptyString(value: string | Falsy): string {
  return value || '';
}
