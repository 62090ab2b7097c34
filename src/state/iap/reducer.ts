import type { MascotItemType } from '@/core/services';
import { createReducer } from '@/core/store';
import { type ById, indexBy, keepEqual } from '@/utils/records';

export interface IapState {
  /** The catalogue, in the server's order. */
  itemTypes: readonly string[];
  itemTypesMap: ById<MascotItemType>;
  /** When it changes, the mascots' pictures that the device keeps are out of date. */
  imageCacheVersion?: string | number;
}

declare module '@/core/store/types' {
  interface RootState {
    iap: IapState;
  }
  interface ActionPayloads {
    'iap/GET_ITEM_TYPES_COMPLETED': { itemTypes: MascotItemType[] };
  }
}

const initialState: IapState = { itemTypes: [], itemTypesMap: {} };

export const reducer = createReducer(initialState, {
  'iap/GET_ITEM_TYPES_COMPLETED': (state, { itemTypes }) => ({
    itemTypes: keepEqual(
      state.itemTypes,
      itemTypes.map(({ id }) => id),
    ),
    itemTypesMap: keepEqual(
      state.itemTypesMap,
      indexBy(itemTypes, ({ id }) => id),
    ),
    imageCacheVersion: itemTypes[0] && (itemTypes[0].config.assets_version ?? 1),
  }),
});
