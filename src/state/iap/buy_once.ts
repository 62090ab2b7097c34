import type { MascotItem } from '@/core/services';
import type { Operation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import {
  purchaseGiftForLeague,
  purchaseGiftForUser,
  purchaseItemWithCookies,
  reloadPossessions,
} from './changes';

/** What is sold as the random mascot. */
export const RANDOM_MASCOT = 'lootbox-standard';

export interface Purchase {
  itemTypeId: string;
  /** At most one of them, for a gift. */
  leagueId?: string;
  userId?: string;
}

/** Of a gift whose answer was lost, only the type is known. */
export type BoughtItem = Partial<MascotItem> & Pick<MascotItem, 'item_type_id'>;

interface Bought {
  item: BoughtItem;
}

function send({ itemTypeId, leagueId, userId }: Purchase): Operation<Promise<Made<Bought>>> {
  if (leagueId) return purchaseGiftForLeague(itemTypeId, leagueId);
  if (userId) return purchaseGiftForUser(itemTypeId, userId);
  return purchaseItemWithCookies(itemTypeId);
}

/** Every purchase with cookies, for oneself or as a gift. It never pays twice for one wish. */
export const buyOnce =
  (purchase: Purchase): Operation<Promise<Made<Bought>>> =>
  (dispatch, getState) => {
    const { itemTypeId, leagueId, userId } = purchase;
    const { name = 'mascot', config } = getState().iap.itemTypesMap[itemTypeId] ?? {};
    const readCookies = () => getState().auth.user?.cookies ?? 0;
    return dispatch(
      makeOnce({
        name: 'purchase',
        details: [itemTypeId, leagueId, userId].join(),
        question: `Your ${name} may still be on its way. Buy another?`,
        costsMoney: true,
        readBefore: () => ({ ids: Object.keys(getState().iap.itemsMap), cookies: readCookies() }),
        reload: reloadPossessions,
        find({ ids, cookies }) {
          // A gift never was among the buyer's own items, but its price has left the balance.
          if (leagueId || userId) {
            const isPaid = cookies - readCookies() >= (config?.cookie_cost ?? 1);
            return isPaid ? { item: { item_type_id: itemTypeId } } : undefined;
          }
          const item = Object.values(getState().iap.itemsMap).find(
            ({ item_id, item_type_id, archetype }) =>
              !ids.includes(item_id) &&
              (itemTypeId === RANDOM_MASCOT ? archetype === 'mascot' : item_type_id === itemTypeId),
          );
          return item && { item };
        },
        make: () => dispatch(send(purchase)),
      }),
    );
  };
