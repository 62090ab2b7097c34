/*
 * Turns a pushed opening into a store action, after marking the cached item list stale so that it
 * cannot undo the change.
 */
import type { SocketEvents } from '@/core/realtime';
import type { MascotItem } from '@/core/services';
import { storeAction } from '@/core/store';
import { markItemsStale } from './lists';

export function onItemOpenedReceived(item: MascotItem) {
  markItemsStale();
  return storeAction({ type: 'iap/ITEM_OPENED_RECEIVED', item, itemId: item.item_id });
}

export const iapSocketEvents: SocketEvents = { user: { lootbox_opened: onItemOpenedReceived } };
