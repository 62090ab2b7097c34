import { ApiClient, ApiClientError } from '@/core/api';
import { IapService } from '@/core/services';
import type { Operation, Outcome } from '@/core/store';

export type { IapState } from './reducer';

/** Fetches the catalogue; after a push, which may tell of something new in it, in any case. */
export const getItemTypes =
  (): Operation<Promise<Outcome<'iap/GET_ITEM_TYPES_COMPLETED'>>> => async (dispatch, getState) => {
    try {
      const { data } = await ApiClient.query(IapService.QueryGenerators.getItemTypes(), {
        networkMode: 'always',
        ...(getState().ui.isOpenFromPush && { staleTime: 0 }),
      });
      return dispatch({ type: 'iap/GET_ITEM_TYPES_COMPLETED', itemTypes: data.item_types ?? [] });
    } catch (failure) {
      if (!(failure instanceof ApiClientError)) throw failure;
      return dispatch({ type: 'iap/GET_ITEM_TYPES_ERROR', errors: failure.error.errors });
    }
  };
