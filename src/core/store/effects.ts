import type { Middleware } from 'redux';
import type { ActionPayloads, AnyAction, DeclaredType } from './types';

/** What a module keeps outside the store, as a table of action type → what it does about it. */
export type Effects = { [Type in DeclaredType]?: (action: ActionPayloads[Type]) => void };

let tables: readonly Effects[] = [];

export function registerEffects(effects: readonly Effects[]): void {
  tables = effects;
}

/** Right after the reducers, and unlike in one of them, the store may be read and told. */
export const runEffects: Middleware = () => (next) => (action) => {
  const result = next(action);
  const { type } = action as AnyAction;
  for (const table of tables) table[type as DeclaredType]?.(action as never);
  return result;
};
