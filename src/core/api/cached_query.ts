import type { QueryKey } from '@tanstack/react-query';
import { buildFailedAction, type Operation, type StoreAction } from '@/core/store';
import type { CacheTimes } from './api_client';
import { ApiClientError } from './failures';
import { loadApiClient } from './query_cache_link';
import type { PreparedOperation } from './request';

interface CachedQuery<Answers> extends CacheTimes {
  query: PreparedOperation<Answers>;
  /** Must name everything that changes the answer, each list as an element of its own. */
  queryKey: QueryKey;
  /** The action for an answer without errors; none when the answer lacks what was asked for. */
  completed: (answers: Answers) => StoreAction | undefined;
  /** Dispatched with the `errors` of the answer, unless it has its own. */
  failed: StoreAction;
}

/**
 * `serverOperation` for a query that goes through the query cache. It resolves to the completed
 * action in any case, and dispatches it only when the answer is new.
 *
 *     const getLegs = (leagueId: string, round: number) => cachedQuery({
 *       query: prepareQuery('matchup_legs', { matchups: field<Matchup[]>('matchup_legs', …) }),
 *       queryKey: ['matchup_legs', leagueId, round], staleTime: Duration.minutes(5),
 *       completed: ({ matchups = [] }) => ({ type: LEGS_COMPLETED, matchups, round, leagueId }),
 *       failed: { type: LEGS_ERROR } });
 */
export function cachedQuery<Answers>({
  query,
  completed,
  failed,
  ...settings
}: CachedQuery<Answers>): Operation {
  return async (dispatch) => {
    try {
      const ApiClient = await loadApiClient();
      const { data, __cached } = await ApiClient.GraphQL.query(
        query.text,
        query.variables,
        settings,
      );
      const action = completed(query.readAnswers(data));
      if (!action) return dispatch(buildFailedAction(failed, {}));
      return __cached ? action : dispatch(action);
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch(buildFailedAction(failed, failure.error));
    }
  };
}
