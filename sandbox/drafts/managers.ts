/** Who drafts when nobody is there: made-up managers, with tastes and budgets of their own. */
import { getIsLiveDraft } from '@/rules/draft/kinds';
import type { World } from '../domain';
import { admits } from '../leagues/slots';
import { createRandom } from '../random';
import { highestBidOf, makeOffer, pass, standingBidOf } from './bidding';
import { findNeeds, rankPlayers } from './players';
import { managersOf, picksOf } from './state';
import type { DraftState } from './types';

const BEST_PRICE = 62;
/** How much less a player is worth who would only sit on the bench. */
const ON_BENCH = 0.6;

/** Open slots, teams on autopick, and those whose managers are neither signed in nor have been in the room. */
export function isPlayed(world: World, state: DraftState, slot: number): boolean {
  if (getIsLiveDraft(state.draft.metadata)) return false;
  const managers = managersOf(world, state, slot);
  if (managers[0] && state.autopickers.has(managers[0])) return true;
  const present = new Set([...world.devices].map(({ person }) => person.user_id));
  return !managers.some(
    (userId) =>
      (present.has(userId) || state.visitors.has(userId)) && !state.autopickers.has(userId),
  );
}

/** What a player is worth to a team: his usual price, its taste, its needs and the money it has left. */
function worthOf(world: World, state: DraftState, slot: number, playerId: string): number {
  const place = rankPlayers(world, state).findIndex(({ player_id }) => player_id === playerId);
  const player = rankPlayers(world, state)[place];
  const { open, wanted } = findNeeds(state, slot);
  if (!player || !wanted.some((spot) => admits(spot, player))) return 0;
  const { draft } = state;
  const { rounds, budget = 0 } = draft.settings;
  const places = rounds - picksOf(state, slot).length;
  const most = highestBidOf(state, slot);
  const wealth = ((most + places - 1) / places) * (rounds / budget);
  const taste = 0.8 + 0.45 * createRandom(`${draft.draft_id}:${slot}:${playerId}`)();
  const need = open.some((spot) => admits(spot, player)) ? 1 : ON_BENCH;
  const price =
    BEST_PRICE * Math.exp(-place / 38) * taste * need * Math.min(3, Math.max(0.5, wealth));
  return Math.min(most, Math.round(price));
}

/** One of the slots offers more, or all of them pass. */
export function bid(world: World, state: DraftState, slots: readonly number[]): void {
  const { player_id, slot: highest, amount } = standingBidOf(state);
  const willing = slots
    .map((slot) => ({ slot, most: worthOf(world, state, slot, player_id) }))
    .filter(({ most }) => most > amount);
  const next = willing.find(({ slot }) => slot > highest) ?? willing[0];
  if (next) {
    const { slot, most } = next;
    makeOffer(world, state, { player_id, slot, amount: Math.ceil((amount + 1 + most) / 2) });
  } else pass(world, state, slots);
}
