import type { Reducer } from './types';

// biome-ignore lint/suspicious/noExplicitAny: each slice has a state of its own
export type AnyReducer = Reducer<any>;
export type Reducers = Readonly<Record<string, AnyReducer>>;

/** The store's reducers by slice key; the table is replaced at every change, never altered. */
class ReducerRegistry {
  private reducers: Reducers = {};
  private announceChange?: (reducers: Reducers) => void;

  getReducers(): Reducers {
    return this.reducers;
  }

  register(key: string, reducer: AnyReducer): void {
    this.registerAll({ [key]: reducer });
  }

  registerAll(added: Reducers): void {
    this.reducers = { ...this.reducers, ...added };
    this.announceChange?.(this.reducers);
  }

  setChangeListener(listener: (reducers: Reducers) => void): void {
    this.announceChange = listener;
  }
}

export const registry = new ReducerRegistry();
