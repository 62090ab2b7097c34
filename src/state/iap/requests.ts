/*
 * Declares the queries and mutations that the iap operations send, each with its variables, the
 * fields it asks for and its settings. The gift mutations share one builder, as they differ only
 * in name, settings and ids.
 */
import { mutation, query } from '@/core/api';
import {
  ITEM_FIELDS,
  ITEM_TYPE_FIELDS,
  type MascotItem,
  type MascotItemType,
} from '@/core/services';

/**
 * A gift's answer has these two fields only, although `gift` types it as a full `MascotItem`.
 */
const GIFT_FIELDS = 'item_id item_type_id';

export const featuredRequest = query<object, MascotItemType[]>(
  'get_featured_mascots',
  {},
  ITEM_TYPE_FIELDS,
);

export const rotationTimeRequest = query<object, { refresh_at?: number }>(
  'purchasable_item_refresh',
  {},
);

export const rotationRequest = query<object, MascotItemType[]>(
  'my_purchasable_mascots',
  {},
  ITEM_TYPE_FIELDS,
);

/**
 * What spends cookies or gives something away carries `needsMakeOnce`; opening and claiming do
 * not.
 */
export const newRotationRequest = mutation<object, MascotItemType[]>(
  'rotate_purchasable_mascots',
  {},
  ITEM_TYPE_FIELDS,
  { needsMakeOnce: true },
);

export const purchaseRequest = mutation<
  { item_type_id: string; receiver_user_id?: string },
  MascotItem
>(
  'purchase_item_with_cookies',
  { item_type_id: 'String!', receiver_user_id: 'String!' },
  ITEM_FIELDS,
  { needsMakeOnce: true },
);

export const openingRequest = mutation<{ item_id: string }, MascotItem>(
  'use_item',
  { item_id: 'String!' },
  ITEM_FIELDS,
);

/**
 * The names of the ids serve twice: `'item_id', 'receiver_user_id'` becomes the declaration `{
 * item_id: 'String!', receiver_user_id: 'String!' }` and also the type of the variables, so a
 * caller cannot leave one out.
 */
const gift = <Id extends string>(name: string, settings: object, ...ids: Id[]) =>
  // All that these mutations take is ids.
  mutation<Record<Id, string>, MascotItem>(
    name,
    Object.fromEntries(ids.map((id) => [id, 'String!'])) as never,
    GIFT_FIELDS,
    settings,
  );
const ONCE = { needsMakeOnce: true };

export const giftToUserRequest = gift('gift_item_to_user', ONCE, 'item_id', 'receiver_user_id');
export const giftToLeagueRequest = gift(
  'gift_item_to_league',
  ONCE,
  'item_id',
  'receiver_league_id',
);
export const purchaseForUserRequest = gift(
  'purchase_gift_for_user',
  ONCE,
  'item_type_id',
  'receiver_user_id',
);
export const purchaseForLeagueRequest = gift(
  'purchase_gift_for_league',
  ONCE,
  'item_type_id',
  'receiver_league_id',
);
const SHARED = { isPatient: true, isShared: true };
export const claimRequest = gift('claim_gift', SHARED, 'item_id', 'message_id', 'parent_id');
