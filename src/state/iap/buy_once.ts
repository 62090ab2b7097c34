import type { Failure } from '@/core/api';
import type { MascotItem } from '@/core/services';
import type { Operation, RootState } from '@/core/store';
import { noteLoss } from '@/state/make_after_loss';
import { shareRuns, takeTurns } from '@/utils/take_turns';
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

type Result = Partial<Failure> & { item?: BoughtItem };

/** A purchase, and what its buyer had before it was sent. */
interface Attempt {
  purchase: Purchase;
  buyerId?: string;
  items: RootState['iap']['itemsMap'];
  cookies: number;
}

/** By buyer. Its answer was lost; it also counts for whoever leaves the shop or signs out, and comes back. */
const unsettled = new Map<string | undefined, Attempt>();

const begin = ({ auth, iap }: RootState, purchase: Purchase): Attempt => ({
  purchase,
  buyerId: auth.user?.user_id,
  items: iap.itemsMap,
  cookies: auth.user?.cookies ?? 0,
});

const isGift = ({ leagueId, userId }: Purchase) => !!(leagueId || userId);

/** A gift never was among the buyer's own items, but its price has left the balance. */
function findBought({ auth, iap }: RootState, attempt: Attempt): BoughtItem | undefined {
  const { itemTypeId } = attempt.purchase;
  if (auth.user?.user_id !== attempt.buyerId) return undefined;
  if (isGift(attempt.purchase)) {
    const price = iap.itemTypesMap[itemTypeId]?.config.cookie_cost ?? 1;
    const isPaid = attempt.cookies - (auth.user?.cookies ?? 0) >= price;
    return isPaid ? { item_type_id: itemTypeId } : undefined;
  }
  return Object.values(iap.itemsMap).find(
    ({ item_id, item_type_id, archetype }) =>
      !attempt.items[item_id] &&
      (itemTypeId === RANDOM_MASCOT ? archetype === 'mascot' : item_type_id === itemTypeId),
  );
}

function send({ itemTypeId, leagueId, userId }: Purchase): Operation<Promise<Result>> {
  if (leagueId) return purchaseGiftForLeague(itemTypeId, leagueId);
  if (userId) return purchaseGiftForUser(itemTypeId, userId);
  return purchaseItemWithCookies(itemTypeId);
}

const isSame = (one: Purchase, other: Purchase) =>
  one.itemTypeId === other.itemTypeId &&
  one.leagueId === other.leagueId &&
  one.userId === other.userId;

const buy =
  (purchase: Purchase): Operation<Promise<Result>> =>
  async (dispatch, getState) => {
    const lost = unsettled.get(getState().auth.user?.user_id);
    if (lost) {
      const { errors } = await dispatch(reloadPossessions);
      const item = findBought(getState(), lost);
      if (errors && !item) return { errors, isLost: true };
      const isAnswer = item && isSame(lost.purchase, purchase);
      unsettled.delete(lost.buyerId);
      if (isAnswer) return { item };
    }
    const attempt = begin(getState(), purchase);
    const result: Result = await noteLoss(dispatch(send(purchase)));
    if (!result.isLost) return result;
    const item = findBought(getState(), attempt);
    if (item) return { item };
    unsettled.set(attempt.buyerId, attempt);
    return result;
  };

const inTurn = takeTurns();
const shared = shareRuns();

/**
 * Every purchase with cookies, for oneself or as a gift. It never pays twice for one wish: when an
 * answer is lost, it looks for what was bought, before anything else is paid for. Whoever has left
 * while it was under way, and asks for the same again, gets the answer to the first.
 */
export const buyOnce =
  (purchase: Purchase): Operation<Promise<Result>> =>
  (dispatch, getState) => {
    const { itemTypeId, leagueId, userId } = purchase;
    const wish = [getState().auth.user?.user_id, itemTypeId, leagueId, userId].join();
    return shared(wish, () => inTurn('purchase', () => dispatch(buy(purchase))));
  };
