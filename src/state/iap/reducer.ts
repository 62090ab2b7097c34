/*
 * Holds what the user owns, the catalogue, and the times of the rotating and featured mascots. A
 * list from the server replaces ids and records together, while a purchase or an opening adds a
 * single item through `takeItem`. A handler returns only the fields that change, or `undefined` to
 * leave the state as it is. The rotation time and the count of paid rotations belong together: a
 * new time starts the count again.
 */
import type { MascotItem, MascotItemType } from '@/core/services';
import { type Change, createReducer } from '@/core/store';
import { MOST_REFRESHES } from '@/rules/mascots';
import { type ById, indexBy, keepEqual, withEntry } from '@/utils/records';

export interface IapState {
  /** What the user owns, in the server's order. */
  items: readonly string[];
  /**
   * By `item_id`, with the same ids as `items`; both must change together.
   */
  itemsMap: ById<MascotItem>;
  /** The catalogue, in the server's order. */
  itemTypes: readonly string[];
  itemTypesMap: ById<MascotItemType>;
  /** When it changes, the mascots' pictures that the device keeps are out of date. */
  imageCacheVersion?: string | number;
  /** When the present rotation ends. */
  mascotRotationTimer: number;
  /**
   * A copy of `mascotRotationTimer` from the last visit; the two differ once a newer time has been
   * loaded.
   */
  mascotRotationTimerOfLastVisit: number;
  /** How many rotations have been paid for since that time last changed. */
  mascotRotationRefreshCounter: number;
  /** When the featured set expires. */
  featuredMascotsTimer: number | null;
}

declare module '@/core/store/types' {
  interface RootState {
    iap: IapState;
  }
}

const initialState: IapState = {
  items: [],
  itemsMap: {},
  itemTypes: [],
  itemTypesMap: {},
  mascotRotationTimer: 0,
  mascotRotationTimerOfLastVisit: 0,
  mascotRotationRefreshCounter: 0,
  featuredMascotsTimer: null,
};

/**
 * An item that is already held keeps its place and only has its record renewed: with `a, b` held,
 * taking `b` again leaves `a, b`, and taking `c` gives `a, b, c`.
 */
const takeItem = ({ items, itemsMap }: IapState, item: MascotItem) => ({
  items: itemsMap[item.item_id] ? items : [...items, item.item_id],
  itemsMap: withEntry(itemsMap, item.item_id, item),
});

/**
 * The pushed event passes the drawn item's own id as `itemId`, so an event for an item already
 * held changes nothing.
 */
const takeOpened: Change<IapState, 'iap/USE_ITEM_COMPLETED'> = (state, { item, itemId }) =>
  state.itemsMap[itemId] ? undefined : takeItem(state, item);

/**
 * For the rotation count: with time 100 and 3 paid, an answer of 100 keeps the 3 and an answer of
 * 200 sets 0. A refusal for lack of refreshes sets it to the maximum, whatever was counted here.
 */
export const reducer = createReducer(initialState, {
  'iap/GET_MY_ITEMS_COMPLETED': (state, { items }) =>
    keepEqual(state, {
      ...state,
      items: items.map(({ item_id }) => item_id),
      itemsMap: indexBy(items, ({ item_id }) => item_id),
    }),
  'iap/GET_ITEM_TYPES_COMPLETED': (state, { itemTypes }) =>
    keepEqual(state, {
      ...state,
      itemTypes: itemTypes.map(({ id }) => id),
      itemTypesMap: indexBy(itemTypes, ({ id }) => id),
      imageCacheVersion: itemTypes[0] && (itemTypes[0].config.assets_version ?? 1),
    }),

  'iap/PURCHASE_ITEM_WITH_COOKIES_COMPLETED': (state, { item, receiverUserId }) =>
    receiverUserId ? undefined : takeItem(state, item),
  'iap/USE_ITEM_COMPLETED': takeOpened,
  'iap/ITEM_OPENED_RECEIVED': takeOpened,

  'iap/GET_MASCOT_ROTATION_TIMER_COMPLETED': (state, { mascotRotationTimer }) =>
    mascotRotationTimer === state.mascotRotationTimer
      ? undefined
      : { mascotRotationTimer, mascotRotationRefreshCounter: 0 },
  'iap/SET_MASCOT_ROTATION_TIMER_OF_LAST_VISIT': (state) => ({
    mascotRotationTimerOfLastVisit: state.mascotRotationTimer,
  }),
  'iap/ROTATE_ITEM_TYPES_COMPLETED': (state) => ({
    mascotRotationRefreshCounter: state.mascotRotationRefreshCounter + 1,
  }),
  // The others were paid for on another device.
  'iap/ROTATE_ITEM_TYPES_ERROR': (_, { errors_with_code: reasons }) =>
    reasons?.some(({ code }) => code === 'no_refreshes_left')
      ? { mascotRotationRefreshCounter: MOST_REFRESHES }
      : undefined,
  'iap/SET_FEATURED_MASCOTS_TIMER': (_, { timestamp }) => ({ featuredMascotsTimer: timestamp }),
});
