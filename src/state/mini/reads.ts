/*
 * Fetches public data for minis and records which minis the user has seen. Users and picks share
 * readPublic, which asks through the API client's cache and dispatches either a completed or a
 * failed action. The list of all minis depends on the chosen content host, so the environment is
 * read before the query is built.
 */
import { ApiClient, ApiClientError, type CacheTimes, getBaseApiUrl, pathOf } from '@/core/api';
import { MinisService } from '@/core/services';
import { type ActionResult, type Operation, type StoreAction, storeAction } from '@/core/store';
import type { DraftPick } from '@/rules/draft';
import { getEnvironment } from './environment';
import type { Mini, MiniUser } from './reducer';

type Read = Operation<Promise<ActionResult | undefined>>;

/**
 * Only failures of the API client become error texts. Anything else is thrown again and rejects
 * the operation, so that a programming error does not pass for a failed request.
 */
function errorsOf(failure: unknown): string[] {
  if (!(failure instanceof ApiClientError)) throw failure;
  return failure.error.errors;
}

/** An answer from the cache is in the store already, and resolves to nothing. */
const readPublic =
  <Body>(
    path: string,
    settings: CacheTimes & { queryKey: string[] },
    completed: (body: Body) => StoreAction,
    failed: 'mini/FETCH_USER_ERROR' | 'mini/FETCH_DRAFT_PICKS_ERROR',
  ): Read =>
  (dispatch) =>
    ApiClient.get<Body>(`${getBaseApiUrl()}${path}`, {}, settings).then(
      ({ data, __cached }) => {
        // An empty body counts as a failure, though with no error texts, so callers should look at
        // the action's type.
        if (!data) return dispatch({ type: failed, errors: [] });
        return __cached ? undefined : dispatch(completed(data));
      },
      (failure) => dispatch({ type: failed, errors: errorsOf(failure) }),
    );

/**
 * The user's id is part of the query key, so each user is cached apart. The key is written after
 * the caller's times and cannot be replaced by them.
 */
export const getUser = (userId: string, times?: CacheTimes) =>
  readPublic<MiniUser>(
    pathOf`/v1/user/${userId}`,
    { ...times, queryKey: ['get_user', userId] },
    ({ user_id, username, display_name, avatar }) =>
      storeAction({ type: 'mini/FETCH_USER_COMPLETED', user_id, username, display_name, avatar }),
    'mini/FETCH_USER_ERROR',
  );

/**
 * The body is a bare list of picks, so the draft's id is taken from the call to file them.
 */
export const getDraftPicks = (draftId: string, times?: CacheTimes) =>
  readPublic<DraftPick[]>(
    pathOf`/v1/draft/${draftId}/picks`,
    { ...times, queryKey: ['get_draft_picks', draftId] },
    (draftPicks) => storeAction({ type: 'mini/FETCH_DRAFT_PICKS_COMPLETED', draftId, draftPicks }),
    'mini/FETCH_DRAFT_PICKS_ERROR',
  );

export const viewMinis = (minis: readonly Mini[]) =>
  storeAction({ type: 'mini/VIEW_MINIS', minis });

/** Resolves to nothing when the list cannot be had: the minis then merely look new. */
export const viewAllMinis = (): Read => async (dispatch) => {
  const { isMiniTestCDN } = await getEnvironment();
  const query = MinisService.Hooks.QueryGenerators.getVersionMapQuery(isMiniTestCDN);
  const entry = await ApiClient.query(query).catch(() => undefined);
  if (!entry?.data) return undefined;
  // The id is the key in the version map and is written last, so it wins over an id within the
  // manifest.
  return dispatch(viewMinis(Object.entries(entry.data).map(([id, mini]) => ({ ...mini, id }))));
};
