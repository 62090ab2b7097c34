// Any member can send any type of attachment, with texts where a card expects lists and maps.

export const listOf = <Item>(value: unknown): readonly Item[] =>
  Array.isArray(value) ? value : [];

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** A value that may have travelled as JSON text; nothing if that text is broken. */
export function readJson<Value>(value: Value | string | undefined): Value | undefined {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}
