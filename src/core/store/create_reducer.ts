import type { ActionPayloads, DeclaredType, Reducer } from './types';

/**
 * What an action changes: the fields that get new values, or nothing. A change that serves several
 * rows names the type of one of them; the others must carry as much.
 */
export type Change<State, Type extends DeclaredType = never> = (
  state: State,
  action: [Type] extends [never] ? object : ActionPayloads[Type],
) => Partial<State> | undefined;

export type Changes<State> = { [Type in DeclaredType]?: Change<State, Type> };

/**
 * A reducer from a table of action type → change. The fields that a change returns are laid over
 * the state; a change that alters nothing keeps the state's reference.
 */
export function createReducer<State extends object>(
  initialState: State,
  changes: NoInfer<Changes<State>>,
): Reducer<State> {
  const rows = new Map(Object.entries(changes as Record<string, Change<State>>));
  return (state = initialState, action) => {
    const changed = rows.get(action.type)?.(state, action);
    if (!changed) return state;
    const fields = Object.keys(changed) as (keyof State)[];
    return fields.some((field) => !Object.is(changed[field], state[field]))
      ? { ...state, ...changed }
      : state;
  };
}
