import {
  buildFailedAction,
  getStoreCacheData,
  NON_MATCHING_ETAG,
  type Operation,
  type StoreAction,
} from '@/core/store';
import type { QueryParams } from './addresses';
import { read } from './get';
import type { AnyBody } from './types';

interface CachedRead<Body> {
  /** The completed action: its last time under the path decides whether the data is fresh. */
  type: string;
  path: NonNullable<StoreAction['timeStampPath']>;
  /** How long the data counts as fresh. */
  minutes: number;
  /** Path below the API's base. */
  url: string;
  params?: QueryParams;
  /** What the completed action carries beside its path and tag. */
  payload: (body: Body) => object;
  /** Dispatched with the `errors` of the answer, unless it has its own. */
  failed: StoreAction;
  /** Asks for the whole answer, however fresh the held one is. */
  force?: boolean;
}

/**
 * The operation behind data that is asked for often: sends nothing while the data is fresh, asks
 * with its entity tag after that, and dispatches only what is new. A failure or an answer without
 * a body never reaches the completed action, so that what the store holds stands.
 *
 *     const getInjuries = (sport: Sport) => cachedRead<Player[]>({
 *       type: INJURIES_COMPLETED, path: [sport], minutes: 5,
 *       url: pathOf`/players/${sport}/injuries`, payload: (players) => ({ players, sport }),
 *       failed: { type: INJURIES_ERROR } });
 */
export function cachedRead<Body = AnyBody>({
  type,
  path,
  minutes,
  url,
  params,
  payload,
  failed,
  force,
}: CachedRead<Body>): Operation<Promise<Partial<StoreAction> | undefined>> {
  return async (dispatch) => {
    const { withinTimeLimit, etag } = getStoreCacheData(type, path, minutes);
    if (withinTimeLimit && !force) return undefined;

    const answer = await read<Body>(url, params, force ? NON_MATCHING_ETAG : etag);
    if (answer.etagsMatch) return answer;
    if (answer.errors || !answer.data) return dispatch(buildFailedAction(failed, answer));
    return dispatch({ type, ...payload(answer.data), timeStampPath: path, etag: answer.etag });
  };
}
