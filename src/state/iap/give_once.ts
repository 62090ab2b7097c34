import { type Failure, sendQuery } from '@/core/api';
import type { Operation } from '@/core/store';
import { messagesField } from '@/state/comment/requests';
import { getDmByMembers } from '@/state/dm';
import { type Made, makeOnce } from '@/state/make_once';
import type { BoughtItem, Purchase } from './buy_once';
import {
  giftItemToLeague,
  giftItemToUser,
  purchaseGiftForLeague,
  purchaseGiftForUser,
  reloadPossessions,
} from './changes';

type Gifts = readonly (BoughtItem & { created?: number })[];

/** What the user has given there lately, by the cards in the chat: nothing else tells to whom it went. */
const loadGifts =
  ({ itemTypeId, leagueId, userId = '' }: Purchase): Operation<Promise<Gifts | Failure>> =>
  async (dispatch, getState) => {
    const { dm, errors } = leagueId ? {} : await dispatch(getDmByMembers([userId]));
    if (errors) return { errors };
    const chatId = leagueId ?? dm?.dm_id;
    if (!chatId) return [];
    const chat = await sendQuery('messages', { page: messagesField(chatId) });
    if (chat.errors) return { errors: chat.errors };
    const ownId = getState().auth.user?.user_id;
    return (chat.data?.page ?? [])
      .filter(({ author_id, attachment }) => author_id === ownId && attachment?.type === 'gift')
      .map(({ attachment, created }) => ({ ...(attachment?.data as BoughtItem), created }))
      .filter(({ item_type_id }) => item_type_id === itemTypeId);
  };

/** Gives a mascot away: one of the user's own, or one that is bought for it. */
export const giveOnce =
  (gift: Purchase, isBought = false): Operation<Promise<Made<{ item: BoughtItem }>>> =>
  (dispatch, getState) => {
    const { itemTypeId, leagueId, userId = '' } = gift;
    const details = [itemTypeId, leagueId, userId, isBought].join();
    const { items, itemsMap, itemTypesMap } = getState().iap;
    const itemId = items.find((id) => itemsMap[id]?.item_type_id === itemTypeId) ?? '';
    const { name = 'mascot' } = itemTypesMap[itemTypeId] ?? {};
    let gifts: Gifts = [];
    const reload: Operation<Promise<Partial<Failure>>> = async (next) => {
      const [found, possessions] = await Promise.all([
        next(loadGifts(gift)),
        next(reloadPossessions),
      ]);
      if ('errors' in found) return found;
      gifts = found;
      return possessions;
    };
    const send = () => {
      if (isBought && leagueId) return purchaseGiftForLeague(itemTypeId, leagueId);
      if (isBought) return purchaseGiftForUser(itemTypeId, userId);
      return leagueId ? giftItemToLeague(itemId, leagueId) : giftItemToUser(itemId, userId);
    };
    return dispatch(
      makeOnce({
        name: 'gift',
        details,
        question: `Your ${name} may still be on its way to somebody. Give another?`,
        costsMoney: true,
        reload,
        makes: 'item',
        id: 'item_id',
        // Nothing is known of what has gone to others.
        list: (wanted) => (wanted === details ? gifts : []),
        async make() {
          const sent = await dispatch(send());
          if (sent.isLost) await dispatch(reload);
          return sent;
        },
      }),
    );
  };
