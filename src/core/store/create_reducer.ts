import type { Reducer } from './types';

/** What an action changes: the fields that get new values, or nothing. */
export type Change<State> = (
  state: State,
  // biome-ignore lint/suspicious/noExplicitAny: each row names the fields of its own action
  action: any,
) => Partial<State> | undefined;

/**
 * A reducer from a table of action type → change. The fields that a change returns are laid over
 * the state; a change that alters nothing keeps the state's reference.
 */
export function createReducer<State extends object>(
  initialState: State,
  changes: Record<string, Change<State>>,
): Reducer<State> {
  return (state = initialState, action) => {
    const changed = Object.hasOwn(changes, action.type) && changes[action.type](state, action);
    if (!changed) return state;
    const fields = Object.keys(changed) as (keyof State)[];
    return fields.some((field) => !Object.is(changed[field], state[field]))
      ? { ...state, ...changed }
      : state;
  };
}
