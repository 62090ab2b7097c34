import type { Failure } from '@/core/api';
import { type Operation, serverOperation, storeAction } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import { getMyItems, markItemsStale } from './lists';
import * as requests from './requests';

/** The items, and the cookies that may have been paid for one. */
export const reloadPossessions: Operation<Promise<Partial<Failure>>> = async (dispatch) => {
  markItemsStale();
  const results = await Promise.all([dispatch(getMyItems()), dispatch(reloadAccount())]);
  return results.find(({ errors }) => errors) ?? results[0];
};

/** A refusal shows that the device may be wrong about what the user has. */
export const correctedIfRefused =
  <Result extends Partial<Failure>>(
    operation: Operation<Promise<Result>>,
  ): Operation<Promise<Result>> =>
  async (dispatch) => {
    const outcome = await dispatch(operation);
    if (outcome.errors && !outcome.isLost) dispatch(reloadPossessions);
    return outcome;
  };

export const purchaseItemWithCookies = (itemTypeId: string, receiverUserId?: string) =>
  correctedIfRefused(
    serverOperation({
      request: () =>
        requests
          .purchaseRequest({ item_type_id: itemTypeId, receiver_user_id: receiverUserId })
          .finally(markItemsStale),
      completed: (item) =>
        item && {
          type: 'iap/PURCHASE_ITEM_WITH_COOKIES_COMPLETED',
          item,
          itemTypeId,
          receiverUserId,
        },
      failed: { type: 'iap/PURCHASE_ITEM_WITH_COOKIES_ERROR', itemTypeId },
      reload: reloadPossessions,
    }),
  );

/** Opens a box. */
export const useItem = (itemId: string) =>
  correctedIfRefused(
    serverOperation({
      request: () => requests.openingRequest({ item_id: itemId }).finally(markItemsStale),
      completed: (item) => item && { type: 'iap/USE_ITEM_COMPLETED', item, itemId },
      failed: { type: 'iap/USE_ITEM_ERROR', itemId },
      reload: reloadPossessions,
    }),
  );

type GiftChange =
  | 'GIFT_ITEM_TO_USER'
  | 'GIFT_ITEM_TO_LEAGUE'
  | 'PURCHASE_GIFT_FOR_USER'
  | 'PURCHASE_GIFT_FOR_LEAGUE'
  | 'CLAIM_GIFT';

/** The store does not follow a gift by itself: the caller runs `getMyItems` afterwards. */
const moveGift = (name: GiftChange, request: () => ReturnType<typeof requests.claimRequest>) =>
  correctedIfRefused(
    serverOperation({
      request: () => request().finally(markItemsStale),
      completed: (item) => item && { type: `iap/${name}_COMPLETED` as const, item },
      failed: { type: `iap/${name}_ERROR` as const },
      reload: reloadPossessions,
    }),
  );

export const giftItemToUser = (itemId: string, receiverUserId: string) =>
  moveGift('GIFT_ITEM_TO_USER', () =>
    requests.giftToUserRequest({ item_id: itemId, receiver_user_id: receiverUserId }),
  );

export const giftItemToLeague = (itemId: string, receiverLeagueId: string) =>
  moveGift('GIFT_ITEM_TO_LEAGUE', () =>
    requests.giftToLeagueRequest({ item_id: itemId, receiver_league_id: receiverLeagueId }),
  );

export const purchaseGiftForUser = (itemTypeId: string, receiverUserId: string) =>
  moveGift('PURCHASE_GIFT_FOR_USER', () =>
    requests.purchaseForUserRequest({ item_type_id: itemTypeId, receiver_user_id: receiverUserId }),
  );

export const purchaseGiftForLeague = (itemTypeId: string, receiverLeagueId: string) =>
  moveGift('PURCHASE_GIFT_FOR_LEAGUE', () =>
    requests.purchaseForLeagueRequest({
      item_type_id: itemTypeId,
      receiver_league_id: receiverLeagueId,
    }),
  );

/** It is the user's too when the answer was lost, or another device of his has been faster. */
export const claimGift =
  (itemId: string, messageId: string, parentId: string): ReturnType<typeof moveGift> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      moveGift('CLAIM_GIFT', () =>
        requests.claimRequest({ item_id: itemId, message_id: messageId, parent_id: parentId }),
      ),
    );
    if (outcome.errors && !outcome.isLost) await dispatch(getMyItems());
    const item = outcome.errors && getState().iap.itemsMap[itemId];
    return item ? dispatch(storeAction({ type: 'iap/CLAIM_GIFT_COMPLETED', item })) : outcome;
  };
