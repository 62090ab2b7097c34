/** What an auction's offers do, whoever makes them: rights are the caller's matter. */
import { getAuctionBudget, tallyAuction } from '@/rules/draft/auction';
import type { DraftOffer } from '@/rules/draft/types';
import { refuseIf, type World } from '../domain';
import { hasRoom, makePick, restartClock } from './course';
import { choosePlayer, findFreePlayer, mayTake } from './players';
import { announce, announceDraft, currentPickOf, paceOf, usersBySlot } from './state';
import type { DraftState } from './types';

export type Bid = Pick<DraftOffer, 'player_id' | 'slot' | 'amount'>;

/**
 * Tallied from the picks at each call, so a sale counts at once. A standing offer is not a pick
 * and takes nothing off.
 */
export function highestBidOf({ draft, picks }: DraftState, slot: number): number {
  const { spent, bought } = tallyAuction([...picks.values()]);
  return getAuctionBudget(draft.settings, slot, spent[slot], bought[slot]).maxBid;
}

export function checkSlot(state: DraftState, slot: number): void {
  refuseIf(state.draft.type !== 'auction' && 'This draft is not an auction.');
  refuseIf(
    (slot < 1 || slot > state.draft.settings.teams) && 'There is no such team.',
    'not_found',
  );
  refuseIf(!hasRoom(state, slot) && 'This team is full.');
}

/**
 * Sets no upper limit, because `sell` may go beyond it; `makeOffer` adds that check itself.
 */
function checkBid(world: World, state: DraftState, bid: Bid, isKeeper = false) {
  checkSlot(state, bid.slot);
  refuseIf(bid.amount < 1 && 'An offer is at least $1.');
  return findFreePlayer(world, state, bid.slot, bid.player_id, isKeeper);
}

/**
 * Splitting an empty text gives one empty piece, which would become slot 0 without the filter.
 * '2,5' gives [2, 5], and a missing value gives an empty list.
 */
export const passedSlotsOf = ({ draft }: DraftState) =>
  draft.metadata.passed_slots?.split(',').filter(Boolean).map(Number) ?? [];

/** The first offer for a player is his nomination. */
export function makeOffer(world: World, state: DraftState, bid: Bid): DraftOffer {
  const { draft } = state;
  const { player_id, slot, amount } = bid;
  checkBid(world, state, bid);
  const most = highestBidOf(state, slot);
  refuseIf(amount > most && `This team can offer at most $${most}.`);
  // All refusals lie above, so a refused bid leaves the draft as it was. Slots start at 1 and the
  // list of users at 0, hence `slot - 1`.
  const offer: DraftOffer = {
    draft_id: draft.draft_id,
    pick_no: currentPickOf(state)!,
    player_id,
    slot,
    amount,
    user_id: usersBySlot(draft)[slot - 1],
    time: Math.floor(world.now()),
    metadata: {},
  };
  // Read before the metadata changes below; afterwards a player is always nominated and the first
  // offer would not be told apart.
  const event = draft.metadata.nominated_player_id ? 'offer' : 'nomination';
  state.offers.push(offer);
  // Stored as text, which `standingBidOf` turns back into numbers. `passed_slots` is left alone,
  // so whoever has passed stays out as the price rises.
  Object.assign(draft.metadata, {
    nominated_player_id: player_id,
    hovered_player_id: '',
    offering_slot: String(slot),
    highest_offer: String(amount),
  });
  restartClock(world, state);
  announce(world, state, `draft_updated_by_${event}`, { draft, offer });
  world.tell('draft_changed', { state });
  return offer;
}

/** The computer's nomination for whoever has the word. */
export function nominate(world: World, state: DraftState): void {
  const slot = Number(state.draft.metadata.nominating_slot);
  // $1 is the lowest that `checkBid` accepts; `choosePlayer` supplies the player.
  makeOffer(world, state, { slot, amount: 1, ...choosePlayer(world, state, slot) });
}

/** At any price: a commissioner may go beyond what the team could offer. */
export function sell(
  world: World,
  state: DraftState,
  { player_id, slot, amount }: Bid,
  isKeeper = false,
) {
  const player = checkBid(world, state, { player_id, slot, amount }, isKeeper);
  return makePick(world, state, { pickNo: currentPickOf(state)!, slot, player, amount, isKeeper });
}

/**
 * Check `player_id` before using the rest: without an offer the numbers are 0 for empty text and
 * NaN for missing values.
 */
export const standingBidOf = ({ draft: { metadata } }: DraftState): Bid => ({
  player_id: metadata.nominated_player_id,
  slot: Number(metadata.offering_slot),
  amount: Number(metadata.highest_offer),
});

/** The slots that have not passed and could still go higher. An open one bids only by a made-up manager. */
export function findRivals(world: World, state: DraftState): number[] {
  // If slot 3 holds the offer at $20 and slot 1 has passed, both are out. Of the others, a team
  // that can pay at most $20 is out too, and one that can pay $21 is a rival if it has room and
  // may take the player.
  const bid = standingBidOf(state);
  const isOut = [bid.slot, ...passedSlotsOf(state)];
  return usersBySlot(state.draft).flatMap((userId, index) => {
    const slot = index + 1;
    const isIn =
      (userId || paceOf(world, state)) &&
      !isOut.includes(slot) &&
      hasRoom(state, slot) &&
      highestBidOf(state, slot) > bid.amount &&
      mayTake(world, state, slot, bid.player_id);
    return isIn ? slot : [];
  });
}

/** Takes slots out of the bidding; without rivals the standing offer wins. */
export function pass(world: World, state: DraftState, slots: readonly number[]): void {
  // Stored before `findRivals` reads it. With three teams, slot 3 leading and '1' passed, adding 2
  // gives '1,2'; nobody is left, and slot 3 gets the player at its standing price. Needs a player
  // under offer.
  state.draft.metadata.passed_slots = [...passedSlotsOf(state), ...slots].join(',');
  if (findRivals(world, state).length > 0) announceDraft(world, state);
  else sell(world, state, standingBidOf(state));
}
