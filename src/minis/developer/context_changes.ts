import type { MiniContext } from '../sdk/types';

/** Gives the fields that have changed since they were last asked for; at first, none. */
export function followContext() {
  const seen = new Map<string, unknown>();
  return (context: MiniContext): Record<string, unknown> => {
    const changed: Record<string, unknown> = {};
    const bare: object = Reflect.get(context, '_internal');
    for (const [field, value] of Object.entries(bare)) {
      if (field === 'actions' || typeof value === 'function') continue;
      // A field that is gone would be missing in a text, as if it were the same.
      if (seen.has(field) && seen.get(field) !== value) {
        changed[field] = Reflect.get(context, field) ?? null;
      }
      seen.set(field, value);
    }
    return changed;
  };
}

/** Reads what the keys lead to, as a mini does: what is missing is fetched. */
export function readThrough(context: MiniContext, path: readonly string[]): void {
  let value: unknown = context;
  for (const key of path) {
    if (value === undefined || value === null) return;
    value = Reflect.get(Object(value), key);
  }
}
