import { getAuctionBudget, tallyAuction } from '@/rules/draft/auction';
import type { DraftOffer } from '@/rules/draft/types';
import { type Resolver, refuseIf, type World } from '../domain';
import { callNominator, hasRoom, makePick, restartClock } from './course';
import { refuseIfOver, refuseUnlessRunning } from './picks';
import { choosePlayer, findFreePlayer, mayTake } from './players';
import {
  announce,
  announceDraft,
  byHost,
  byParticipant,
  currentPickOf,
  isHost,
  slotOf,
  usersBySlot,
} from './state';
import type { Call, DraftState } from './types';

type Bid = Pick<DraftOffer, 'player_id' | 'slot' | 'amount'>;

function highestBidOf({ draft, picks }: DraftState, slot: number): number {
  const { spent, bought } = tallyAuction([...picks.values()]);
  return getAuctionBudget(draft.settings, slot, spent[slot], bought[slot]).maxBid;
}

function checkSlot(state: DraftState, slot: number): void {
  refuseIf(state.draft.type !== 'auction' && 'This draft is not an auction.');
  refuseIf(
    (slot < 1 || slot > state.draft.settings.teams) && 'There is no such team.',
    'not_found',
  );
  refuseIf(!hasRoom(state, slot) && 'This team is full.');
}

function checkBid(world: World, state: DraftState, bid: Bid, isKeeper = false) {
  checkSlot(state, bid.slot);
  const most = highestBidOf(state, bid.slot);
  refuseIf(bid.amount < 1 && 'An offer is at least $1.');
  refuseIf(bid.amount > most && `This team can offer at most $${most}.`);
  return findFreePlayer(world, state, bid.slot, bid.player_id, isKeeper);
}

/** A commissioner may speak for any slot. */
function checkSpeaker(call: Call, slot: number): void {
  refuseUnlessRunning(call);
  checkSlot(call.state, slot);
  refuseIf(!isHost(call) && slot !== slotOf(call) && 'This is not your team.', 'forbidden');
}

function checkNominator(call: Call, slot: number): void {
  const { nominated_player_id, nominating_slot } = call.state.draft.metadata;
  checkSpeaker(call, slot);
  refuseIf(nominated_player_id && 'A player is already nominated.');
  refuseIf(slot !== Number(nominating_slot) && 'It is not your turn to nominate.');
}

const passedSlotsOf = ({ draft }: DraftState) =>
  draft.metadata.passed_slots?.split(',').filter(Boolean).map(Number) ?? [];

/** The first offer for a player is his nomination. */
function makeOffer(world: World, state: DraftState, bid: Bid): DraftOffer {
  const { draft } = state;
  const { player_id, slot, amount } = bid;
  checkBid(world, state, bid);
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
  const event = draft.metadata.nominated_player_id ? 'offer' : 'nomination';
  state.offers.push(offer);
  Object.assign(draft.metadata, {
    nominated_player_id: player_id,
    hovered_player_id: '',
    offering_slot: String(slot),
    highest_offer: String(amount),
  });
  restartClock(world, state);
  announce(world, state, `draft_updated_by_${event}`, { draft, offer });
  return offer;
}

function sell(world: World, state: DraftState, { player_id, slot, amount }: Bid, isKeeper = false) {
  const player = checkBid(world, state, { player_id, slot, amount }, isKeeper);
  return makePick(world, state, { pickNo: currentPickOf(state)!, slot, player, amount, isKeeper });
}

const standingBidOf = ({ draft: { metadata } }: DraftState): Bid => ({
  player_id: metadata.nominated_player_id,
  slot: Number(metadata.offering_slot),
  amount: Number(metadata.highest_offer),
});

/** Whether anybody who has not passed could still go higher. */
function isContested(world: World, state: DraftState): boolean {
  const bid = standingBidOf(state);
  const isOut = [bid.slot, ...passedSlotsOf(state)];
  return Object.values(state.draft.draft_order ?? {}).some(
    (slot) =>
      !isOut.includes(slot) &&
      hasRoom(state, slot) &&
      highestBidOf(state, slot) > bid.amount &&
      mayTake(world, state, slot, bid.player_id),
  );
}

const setPassed = (hasPassed: boolean) =>
  byParticipant((call) => {
    const { world, state } = call;
    const slot = slotOf(call);
    const bid = standingBidOf(state);
    refuseUnlessRunning(call);
    refuseIf(!slot && 'You have no team in this draft.', 'forbidden');
    refuseIf(!bid.player_id && 'No player is nominated.');
    refuseIf(slot === bid.slot && 'You hold the highest offer.');
    const others = passedSlotsOf(state).filter((passed) => passed !== slot);
    state.draft.metadata.passed_slots = (hasPassed ? [...others, slot] : others).join(',');
    if (!hasPassed || isContested(world, state)) return announceDraft(world, state);
    sell(world, state, bid);
    return state.draft;
  });

export const auctionMutations: Record<string, Resolver> = {
  draft_hover_player: byParticipant<Omit<Bid, 'amount'>>((call, { player_id, slot }) => {
    checkNominator(call, slot);
    call.state.draft.metadata.hovered_player_id = player_id;
    announceDraft(call.world, call.state);
    return true;
  }),

  draft_nominate_player: byParticipant<Bid>((call, bid) => {
    checkNominator(call, bid.slot);
    return makeOffer(call.world, call.state, bid);
  }),

  draft_make_offer: byParticipant<Bid>((call, bid) => {
    const { world, state } = call;
    const standing = standingBidOf(state);
    checkSpeaker(call, bid.slot);
    refuseIf(bid.player_id !== standing.player_id && 'This player is not under offer.');
    refuseIf(bid.slot === standing.slot && 'You hold the highest offer.');
    refuseIf(passedSlotsOf(state).includes(bid.slot) && 'You have passed on this player.');
    refuseIf(bid.amount <= standing.amount && `Offer more than $${standing.amount}.`);
    return makeOffer(world, state, bid);
  }),

  draft_pass_offering: setPassed(true),
  draft_resume_offering: setPassed(false),

  draft_set_nominator: byHost<{ slot: number }>((call, { slot }) => {
    const { world, state } = call;
    if (state.draft.status !== 'paused') refuseUnlessRunning(call);
    checkSlot(state, slot);
    callNominator(world, state, slot);
    return announceDraft(world, state);
  }),

  /** The phase is named, so that a request that comes too late does not end the next one. */
  draft_end_phase: byHost<{ phase: string }>((call, { phase }) => {
    const { world, state } = call;
    const bid = standingBidOf(state);
    const slot = Number(state.draft.metadata.nominating_slot);
    refuseUnlessRunning(call);
    refuseIf(state.draft.type !== 'auction' && 'This draft is not an auction.');
    refuseIf(
      phase !== (bid.player_id ? 'offering' : 'nominating') && 'This phase is already over.',
    );
    if (bid.player_id) sell(world, state, bid);
    else makeOffer(world, state, { slot, amount: 1, ...choosePlayer(world, state, slot) });
    return state.draft;
  }),

  draft_force_auction_pick: byHost<Bid & { is_keeper: boolean }>((call, bid) => {
    refuseIfOver(call);
    return sell(call.world, call.state, bid, bid.is_keeper);
  }),
};
