import type { MascotItem } from '@/core/services';
import type { Operation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import { purchaseItemWithCookies, reloadPossessions } from './changes';
import { giveOnce } from './give_once';

/** What is sold as the random mascot. */
export const RANDOM_MASCOT = 'lootbox-standard';

export interface Purchase {
  itemTypeId: string;
  /** At most one of them, for a gift. */
  leagueId?: string;
  userId?: string;
}

/** Of a gift, only these are known. */
export type BoughtItem = Partial<MascotItem> & Pick<MascotItem, 'item_id' | 'item_type_id'>;

/** Every purchase with cookies, for oneself or as a gift. It never pays twice for one wish. */
export const buyOnce =
  (purchase: Purchase): Operation<Promise<Made<{ item: BoughtItem }>>> =>
  (dispatch, getState) => {
    const { itemTypeId, leagueId, userId } = purchase;
    if (leagueId || userId) return dispatch(giveOnce(purchase, true));
    const { name = 'mascot' } = getState().iap.itemTypesMap[itemTypeId] ?? {};
    return dispatch(
      makeOnce({
        name: 'purchase',
        details: itemTypeId,
        question: `Your ${name} may still be on its way. Buy another?`,
        costsMoney: true,
        reload: reloadPossessions,
        makes: 'item',
        id: 'item_id',
        list: (wanted) =>
          Object.values(getState().iap.itemsMap).filter(({ archetype, item_type_id }) =>
            wanted === RANDOM_MASCOT ? archetype === 'mascot' : item_type_id === wanted,
          ),
        make: () => dispatch(purchaseItemWithCookies(itemTypeId)),
      }),
    );
  };
