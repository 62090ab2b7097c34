import { bindActionCreators } from 'redux';
import { wait } from '@/utils/wait';
import type {
  ActionOf,
  ActionType,
  AppDispatch,
  GetState,
  Operation,
  RootState,
  StoreAction,
} from './types';

/** Checks the action that a plain creator makes against its declaration. */
export const storeAction = <Type extends ActionType>(action: ActionOf<Type>) => action;

// biome-ignore lint/suspicious/noExplicitAny: creators take arguments of their own
export type ActionCreators = Record<string, (...args: any[]) => StoreAction | Operation<any>>;

export type BoundActionCreators<Creators extends ActionCreators> = {
  [Name in keyof Creators]: (
    ...args: Parameters<Creators[Name]>
  ) => ReturnType<Creators[Name]> extends Operation<infer Result>
    ? Result
    : ReturnType<Creators[Name]>;
};

export function typedBindActionCreators<Creators extends ActionCreators>(
  creators: Creators,
  dispatch: AppDispatch,
): BoundActionCreators<Creators> {
  return bindActionCreators(creators as never, dispatch as never);
}

interface RetryOptions<Result> {
  retries?: number;
  delay?: number;
  backoff?: number;
  /** Whether to go on, given the number of the retry, the last result and the state. */
  gate?: (retry: number, lastResult: Result, state: RootState) => boolean;
}

/** Makes an operation that runs again, up to so many times, while its gate says yes. */
export function createRetryableActionCreator<Args extends unknown[], Result>(
  creator: (...args: Args) => Operation<Promise<Result>>,
) {
  return ({ retries = 0, delay = 1000, backoff = 1, gate = () => true }: RetryOptions<Result>) =>
    (dispatch: AppDispatch, getState: GetState) =>
    async (...args: Args): Promise<Result> => {
      let result = await dispatch(creator(...args));
      for (let retry = 1; retry <= retries && gate(retry, result, getState()); retry += 1) {
        await wait(retry === 1 ? delay : delay * (retry - 1) * backoff);
        result = await dispatch(creator(...args));
      }
      return result;
    };
}
