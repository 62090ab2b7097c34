import {
  type ActionMarks,
  buildFailedAction,
  type DeclaredType,
  type FailedAction,
  type FailureType,
  getStoreCacheData,
  NON_MATCHING_ETAG,
  type Operation,
  type Outcome,
  type PayloadOf,
  type StoreAction,
} from '@/core/store';
import type { QueryParams } from './addresses';
import { read } from './get';

interface CachedRead<Type extends DeclaredType, Body, Failed extends FailureType> {
  /** The completed action: its last time under the path decides whether the data is fresh. */
  type: Type;
  path: NonNullable<ActionMarks['timeStampPath']>;
  /** How long the data counts as fresh. */
  minutes: number;
  /** Path below the API's base. */
  url: string;
  params?: QueryParams;
  /** What the completed action carries beside its path and tag; its parameter types the body. */
  payload: (body: Body) => NoInfer<PayloadOf<Type>>;
  failed: FailedAction<Failed>;
  /** Asks for the whole answer, however fresh the held one is. */
  force?: boolean;
}

/**
 * The operation behind data that is asked for often: sends nothing while the data is fresh, asks
 * with its entity tag after that, and dispatches only what is new. A failure or an answer without
 * a body never reaches the completed action, so that what the store holds stands.
 *
 *     const getInjuries = (sport: Sport) => cachedRead({
 *       type: 'player/GET_INJURIES_COMPLETED', path: [sport], minutes: 5,
 *       url: pathOf`/players/${sport}/injuries`, payload: (players: Player[]) => ({ players, sport }),
 *       failed: { type: 'player/GET_INJURIES_ERROR' } });
 */
export function cachedRead<Type extends DeclaredType, Body, Failed extends FailureType>({
  type,
  path,
  minutes,
  url,
  params,
  payload,
  failed,
  force,
}: CachedRead<Type, Body, Failed>) {
  const operation: Operation<Promise<unknown>> = async (dispatch) => {
    const { withinTimeLimit, etag } = getStoreCacheData(type, path, minutes);
    if (withinTimeLimit && !force) return undefined;

    const answer = await read<Body>(url, params, force ? NON_MATCHING_ETAG : etag);
    if (answer.etagsMatch) return answer;
    if (answer.errors || !answer.data)
      return dispatch(buildFailedAction(failed, answer) as StoreAction);
    const marks = { type, timeStampPath: path, etag: answer.etag };
    return dispatch({ ...(payload(answer.data) as object), ...marks } as StoreAction);
  };
  return operation as Operation<
    Promise<(Partial<Outcome<Type>> & { etagsMatch?: boolean }) | undefined>
  >;
}
