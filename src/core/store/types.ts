/** Any message to the store: its type is the domain, a slash and the action's name. */
export interface StoreAction {
  type: string;
  /** Files the time of the action under this path, for later freshness checks. */
  timeStampPath?: string | number | readonly (string | number | undefined)[];
  /** Entity tag of the answer that the action carries. */
  etag?: string;
  persistedReducer?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each action type carries fields of its own
  [field: string]: any;
}

/**
 * The whole state. Each state module adds its slice where the slice is declared:
 *
 *     declare module '@/core/store/types' {
 *       interface RootState { audio: AudioState }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the state modules
export interface RootState {}

export type GetState = () => RootState;

export interface AppDispatch {
  <Result>(operation: Operation<Result>): Result;
  <Action extends StoreAction>(action: Action): Action;
}

/** An asynchronous action: the store calls it and returns what it returns. */
export type Operation<Result = Promise<StoreAction>> = (
  dispatch: AppDispatch,
  getState: GetState,
) => Result;

export type Reducer<State> = (state: State | undefined, action: StoreAction) => State;

/** The unit of state per domain. */
export interface StateModule<State = unknown> {
  reducer: Reducer<State>;
  initialState: State;
  // biome-ignore lint/suspicious/noExplicitAny: a table of functions with signatures of their own
  actions: Record<string, (...args: any[]) => StoreAction | Operation<unknown>>;
  actionTypes: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: likewise
  selectors: Record<string, (...args: any[]) => unknown>;
  constants?: Record<string, unknown>;
}
