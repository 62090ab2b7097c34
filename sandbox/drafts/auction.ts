/*
 * The mutations of an auction draft: each checks who is calling and whether the moment is right,
 * then leaves the change to the bidding functions or the course of the draft. Participants hover,
 * nominate, offer, pass and resume; the host sets the nominator, ends a phase or forces a pick.
 * The draft's metadata says whether a player is under offer, which decides what is allowed.
 */
import { Refusal, type Resolver, refuseIf } from '../domain';
import {
  type Bid,
  checkSlot,
  makeOffer,
  nominate,
  pass,
  passedSlotsOf,
  sell,
  standingBidOf,
} from './bidding';
import { callNominator } from './course';
import { refuseIfOver, refuseUnlessRunning } from './picks';
import { announceDraft, byHost, byParticipant, isHost, slotOf } from './state';
import type { Call } from './types';

/** A commissioner may speak for any slot. */
function checkSpeaker(call: Call, slot: number): void {
  refuseUnlessRunning(call);
  checkSlot(call.state, slot);
  // `checkSlot` has already limited the slot to 1 and up, so a caller without a team matches none.
  refuseIf(!isHost(call) && slot !== slotOf(call) && 'This is not your team.', 'forbidden');
}

function checkNominator(call: Call, slot: number): void {
  const { nominated_player_id, nominating_slot } = call.state.draft.metadata;
  checkSpeaker(call, slot);
  refuseIf(nominated_player_id && 'A player is already nominated.');
  // This holds for a commissioner too: he can nominate only for the slot whose turn it is.
  // Metadata is text, hence `Number`.
  refuseIf(slot !== Number(nominating_slot) && 'It is not your turn to nominate.');
}

const setPassed = (hasPassed: boolean) =>
  byParticipant((call) => {
    const { world, state } = call;
    const slot = slotOf(call);
    const bid = standingBidOf(state);
    refuseUnlessRunning(call);
    if (!slot) throw new Refusal('You have no team in this draft.', 'forbidden');
    refuseIf(!bid.player_id && 'No player is nominated.');
    refuseIf(slot === bid.slot && 'You hold the highest offer.');
    // Both mutations first take the slot out of the list, so passing twice does not enter it
    // twice. With '2,5' and slot 5, '2' is left; resuming announces that, and passing appends 5
    // again.
    const others = passedSlotsOf(state).filter((passed) => passed !== slot);
    state.draft.metadata.passed_slots = others.join(',');
    if (!hasPassed) return announceDraft(world, state);
    pass(world, state, [slot]);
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
    // A request that arrives after the player was sold is refused here, instead of counting for
    // the next one.
    refuseIf(bid.player_id !== standing.player_id && 'This player is not under offer.');
    refuseIf(bid.slot === standing.slot && 'You hold the highest offer.');
    refuseIf(passedSlotsOf(state).includes(bid.slot) && 'You have passed on this player.');
    // Has to be strictly higher: against $12, 12 is refused and 13 goes on to `makeOffer`, which
    // checks the team's limit.
    refuseIf(bid.amount <= standing.amount && `Offer more than $${standing.amount}.`);
    return makeOffer(world, state, bid);
  }),

  draft_pass_offering: setPassed(true),
  draft_resume_offering: setPassed(false),

  draft_set_nominator: byHost<{ slot: number }>((call, { slot }) => {
    const { world, state } = call;
    // A paused draft is accepted as well as a running one.
    if (state.draft.status !== 'paused') refuseUnlessRunning(call);
    checkSlot(state, slot);
    callNominator(world, state, slot);
    return announceDraft(world, state);
  }),

  /** The phase is named, so that a request that comes too late does not end the next one. */
  draft_end_phase: byHost<{ phase: string }>((call, { phase }) => {
    const { world, state } = call;
    const bid = standingBidOf(state);
    refuseUnlessRunning(call);
    refuseIf(state.draft.type !== 'auction' && 'This draft is not an auction.');
    refuseIf(
      phase !== (bid.player_id ? 'offering' : 'nominating') && 'This phase is already over.',
    );
    // With a player under offer, the standing offer wins him. Otherwise the computer nominates for
    // the slot whose turn it is, which opens the offering.
    if (bid.player_id) sell(world, state, bid);
    else nominate(world, state);
    return state.draft;
  }),

  draft_force_auction_pick: byHost<Bid & { is_keeper: boolean }>((call, bid) => {
    refuseIfOver(call);
    // Takes the price and team from the request, not from the standing offer.
    return sell(call.world, call.state, bid, bid.is_keeper);
  }),
};
