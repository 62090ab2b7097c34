import type { Failure } from '@/core/api';
import type { MascotItem, MascotItemType } from '@/core/services';

type Types = { itemTypes: MascotItemType[] };
type Gift = { item: MascotItem };

declare module '@/core/store/types' {
  interface ActionPayloads {
    'iap/GET_MY_ITEMS_COMPLETED': { items: MascotItem[] };
    'iap/GET_ITEM_TYPES_COMPLETED': Types;
    'iap/GET_FEATURED_MASCOTS_COMPLETED': Types;
    'iap/GET_MASCOT_ROTATION_TIMER_COMPLETED': { mascotRotationTimer: number };
    'iap/GET_ROTATION_ITEM_TYPES_COMPLETED': Types;
    'iap/ROTATE_ITEM_TYPES_COMPLETED': Types;
    'iap/ROTATE_ITEM_TYPES_ERROR': Failure;

    'iap/PURCHASE_ITEM_WITH_COOKIES_COMPLETED': {
      item: MascotItem;
      itemTypeId: string;
      /** Whose the item is, if not the buyer's. */
      receiverUserId?: string;
    };
    'iap/PURCHASE_ITEM_WITH_COOKIES_ERROR': Failure & { itemTypeId: string };
    'iap/USE_ITEM_COMPLETED': { item: MascotItem; itemId: string };
    'iap/USE_ITEM_ERROR': Failure & { itemId: string };
    'iap/ITEM_OPENED_RECEIVED': { item: MascotItem; itemId: string };

    'iap/GIFT_ITEM_TO_USER_COMPLETED': Gift;
    'iap/GIFT_ITEM_TO_LEAGUE_COMPLETED': Gift;
    'iap/PURCHASE_GIFT_FOR_USER_COMPLETED': Gift;
    'iap/PURCHASE_GIFT_FOR_LEAGUE_COMPLETED': Gift;
    'iap/CLAIM_GIFT_COMPLETED': Gift;

    'iap/SET_MASCOT_ROTATION_TIMER_OF_LAST_VISIT': object;
    'iap/SET_FEATURED_MASCOTS_TIMER': { timestamp: number };
  }
}
