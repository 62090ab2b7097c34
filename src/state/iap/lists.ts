import { type Answered, ApiClient, ApiClientError } from '@/core/api';
import { IapService, type ServiceQuery } from '@/core/services';
import { type GetState, type Operation, type Outcome, serverOperation } from '@/core/store';

/** After a push, which may tell of something new, the server is asked in any case. */
async function readList<Data>(
  query: ServiceQuery<Data>,
  getState: GetState,
): Promise<Answered<Data>> {
  try {
    const { data } = await ApiClient.query(
      query,
      getState().ui.isOpenFromPush ? { staleTime: 0 } : {},
    );
    return { data };
  } catch (failure) {
    if (!(failure instanceof ApiClientError)) throw failure;
    return { errors: failure.error.errors };
  }
}

let changesSeen = 0;

/** A list that was under way during a change may lack it, and is asked for again. */
function describeMyItems() {
  const query = IapService.QueryGenerators.getMyItems();
  const queryFn: typeof query.queryFn = async () => {
    const before = changesSeen;
    const entry = await query.queryFn();
    return before === changesSeen ? entry : queryFn();
  };
  return { ...query, queryFn };
}

export const getMyItems =
  (): Operation<Promise<Outcome<'iap/GET_MY_ITEMS_COMPLETED'>>> => (dispatch, getState) =>
    dispatch(
      serverOperation({
        request: () => readList(describeMyItems(), getState),
        completed: (data) => ({ type: 'iap/GET_MY_ITEMS_COMPLETED', items: data?.my_items ?? [] }),
        failed: { type: 'iap/GET_MY_ITEMS_ERROR' },
      }),
    );

export const getItemTypes =
  (): Operation<Promise<Outcome<'iap/GET_ITEM_TYPES_COMPLETED'>>> => (dispatch, getState) =>
    dispatch(
      serverOperation({
        request: () => readList(IapService.QueryGenerators.getItemTypes(), getState),
        completed: (data) => ({
          type: 'iap/GET_ITEM_TYPES_COMPLETED',
          itemTypes: data?.item_types ?? [],
        }),
        failed: { type: 'iap/GET_ITEM_TYPES_ERROR' },
      }),
    );

/** For every change of what the user owns: the cached list must not undo it. */
export function markItemsStale(): void {
  changesSeen += 1;
  ApiClient.Client.invalidateQueries({ queryKey: IapService.Cache.Keys.getMyItemsKey() });
}
