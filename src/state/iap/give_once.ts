import type { Operation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import type { Purchase } from './buy_once';
import { giftItemToLeague, giftItemToUser, reloadPossessions } from './changes';

/** Gives one of the user's own mascots away. */
export const giveOnce =
  ({ itemTypeId, leagueId, userId = '' }: Purchase): Operation<Promise<Made<object>>> =>
  (dispatch, getState) => {
    const { items, itemsMap, itemTypesMap } = getState().iap;
    const itemId = items.find((id) => itemsMap[id]?.item_type_id === itemTypeId) ?? '';
    const { name = 'mascot' } = itemTypesMap[itemTypeId] ?? {};
    return dispatch(
      makeOnce({
        name: 'gift',
        details: [itemTypeId, leagueId, userId].join(),
        question: `Your ${name} may still be on its way to somebody. Give another?`,
        costsMoney: true,
        readBefore: () => itemId,
        reload: reloadPossessions,
        find: (givenId) => (!givenId || getState().iap.itemsMap[givenId] ? undefined : {}),
        make: () =>
          dispatch(leagueId ? giftItemToLeague(itemId, leagueId) : giftItemToUser(itemId, userId)),
      }),
    );
  };
