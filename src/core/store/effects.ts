import type { Middleware } from 'redux';
import type { ActionPayloads, AnyAction, DeclaredType } from './types';

/** What a module keeps outside the store, as a table of action type → what it does about it. */
export type Effects = { [Type in DeclaredType]?: (action: ActionPayloads[Type]) => void };

let tables: readonly Effects[] = [];

/** Among the slices, stands for all that is kept outside the store. */
export const EFFECTS = 'effects';

const hasEffects = (type: string) => tables.some((table) => type in table);

/** The slices that the action has changed between the two states. */
export function listChanged(before: object, after: object, type: string): ReadonlySet<string> {
  const held = before as Record<string, unknown>;
  const changed = Object.entries(after).filter(([key, slice]) => slice !== held[key]);
  // Every action has its time.
  const keys = changed.map(([key]) => key).filter((key) => key !== 'timestamp');
  return new Set(hasEffects(type) ? [...keys, EFFECTS] : keys);
}

export function registerEffects(effects: readonly Effects[]): void {
  tables = effects;
}

/** Right after the reducers, and unlike in one of them, the store may be read and told. */
export const runEffects: Middleware = () => (next) => (action) => {
  const result = next(action);
  const { type, onlyIn } = action as AnyAction;
  if (onlyIn && !onlyIn.has(EFFECTS)) return result;
  for (const table of tables) table[type as DeclaredType]?.(action as never);
  return result;
};
