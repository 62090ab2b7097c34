import { ApiClient, ApiClientError, getBaseApiUrl, type QueryParams } from '@/core/api';
import {
  type ActionMarks,
  buildFailedAction,
  type DeclaredType,
  type FailedAction,
  type FailureType,
  getStoreCacheData,
  type Operation,
  type Outcome,
  type PayloadOf,
  type StoreAction,
} from '@/core/store';
import { Duration } from '@/utils/duration';

/** What the completed action of a `rememberedRead` says about its list. */
export interface Remembered {
  /** No request was sent: live updates may have made what the store holds newer than this. */
  isRemembered?: boolean;
  /** The server's answer is the same as the last one under the action's `timeStampPath`. */
  etagsMatch?: boolean;
}

interface RememberedRead<Type extends DeclaredType, Body, Failed extends FailureType> {
  type: Type;
  /** Path below the API's base. */
  url: string;
  params?: QueryParams;
  /** What the completed action carries; its parameter types the body. */
  payload: (body: Body) => NoInfer<PayloadOf<Type>>;
  failed: FailedAction<Failed>;
  timeStampPath?: ActionMarks['timeStampPath'];
  /** Asks the server, whatever is remembered. */
  force?: boolean;
}

/** A long session asks again from time to time; while nothing has changed, that costs little. */
const REMEMBERED_FOR = Duration.hours(1);

/** The question itself is the key: a value and the list of just that value ask the same. */
const keyOf = (url: string, params: QueryParams) => [
  'remembered',
  url,
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, value && [value].flat().sort()]),
  ),
];

/**
 * The operation behind a long list: reads it once, and from then on dispatches the remembered
 * answer, whichever operation asks the same question. A failure is not remembered.
 */
export function rememberedRead<Type extends DeclaredType, Body, Failed extends FailureType>({
  type,
  url,
  params = {},
  payload,
  failed,
  timeStampPath,
  force,
}: RememberedRead<Type, Body, Failed>) {
  const operation: Operation = async (dispatch) => {
    const queryKey = keyOf(url, params);
    try {
      const { Client, query, QueryBuilder } = ApiClient;
      const remembered = Client.getQueryData(queryKey);
      const list = QueryBuilder.get<Body>(`${getBaseApiUrl()}${url}`, { params }, { queryKey });
      const answer = await query(list, {
        staleTime: force ? 0 : REMEMBERED_FOR,
        gcTime: REMEMBERED_FOR,
      });
      const isRemembered = answer === remembered;
      const etag = timeStampPath && !isRemembered ? answer.etag : undefined;
      const etagsMatch = !!etag && etag === getStoreCacheData(type, timeStampPath).etag;
      const marks = { type, timeStampPath, etag, isRemembered, etagsMatch };
      return dispatch({ ...(payload(answer.data) as object), ...marks } as StoreAction);
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch(buildFailedAction(failed, failure.error) as StoreAction);
    }
  };
  return operation as Operation<Promise<Outcome<Type>>>;
}
