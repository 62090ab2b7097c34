import type { QueryKey } from '@tanstack/react-query';
import {
  buildFailedAction,
  type DeclaredType,
  type ExactAction,
  type FailedAction,
  type FailureType,
  type GetState,
  keepingLiveChanges,
  type Operation,
  type Outcome,
  type StoreAction,
} from '@/core/store';
import { ApiClient, type CachedAnswer, type CacheTimes } from './api_client';
import { ApiClientError } from './failures';
import type { PreparedOperation } from './request';
import type { AnyBody } from './types';

interface CachedQuery<Answers, Completed extends DeclaredType, Given, Failed extends FailureType>
  extends CacheTimes {
  query: PreparedOperation<Answers>;
  /** Must name everything that changes the answer, each list as an element of its own. */
  queryKey: QueryKey;
  /** The action for an answer without errors; none when the answer lacks what was asked for. */
  completed: (answers: Answers) => ExactAction<Completed, Given> | undefined;
  failed: FailedAction<Failed>;
  /** Called as the request leaves. What it returns tells whether the answer is out of date on arrival. */
  watch?: (getState: GetState) => () => boolean;
}

/**
 * `serverOperation` for a query that goes through the query cache. It resolves to the completed
 * action in any case, and dispatches it only when the answer is new.
 *
 *     const getLegs = (leagueId: string, round: number) => cachedQuery({
 *       query: prepareQuery('matchup_legs', { matchups: field<Matchup[]>('matchup_legs', …) }),
 *       queryKey: ['matchup_legs', leagueId, round], staleTime: Duration.minutes(5),
 *       completed: ({ matchups = [] }) => ({ type: 'league/GET_LEGS_COMPLETED', matchups, round }),
 *       failed: { type: 'league/GET_LEGS_ERROR' } });
 */
export function cachedQuery<
  Answers,
  Completed extends DeclaredType,
  Given,
  Failed extends FailureType,
>({
  query,
  completed,
  failed,
  watch,
  ...settings
}: CachedQuery<Answers, Completed, Given, Failed>) {
  const operation: Operation = async (dispatch, getState) => {
    const ask = async (times?: CacheTimes): Promise<CachedAnswer<AnyBody>> => {
      const isOvertaken = watch?.(getState);
      const { text, variables } = query;
      const answer = await ApiClient.GraphQL.query(text, variables, { ...settings, ...times });
      return !answer.__cached && isOvertaken?.() ? ask({ staleTime: 0 }) : answer;
    };
    try {
      const { data, __cached } = await ask();
      const action = completed(query.readAnswers(data)) as StoreAction | undefined;
      if (!action) return dispatch(buildFailedAction(failed, {}) as StoreAction);
      return __cached ? action : dispatch(action);
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch(buildFailedAction(failed, failure.error) as StoreAction);
    }
  };
  return keepingLiveChanges(operation) as Operation<Promise<Outcome<Completed>>>;
}
