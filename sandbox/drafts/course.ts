/** What happens in a draft, whoever brings it about: rights are the caller's matter. */
import { USUAL_NOMINATION_TIMER } from '@/rules/draft/auction';
import type { DraftStatus } from '@/rules/draft/types';
import type { World } from '../domain';
import { announceLeague } from '../leagues/announcements';
import { followPlayers } from '../leagues/lineup';
import { bestLineup } from '../leagues/slots';
import { catchUp, drawSchedule } from '../leagues/weeks';
import { seasonOf } from '../sport/sports';
import type { Player } from '../sport/types';
import { describePlayer, keptBy, rankPlayers } from './players';
import {
  announce,
  announceDraft,
  currentPickOf,
  followLeague,
  leagueOf,
  picksOf,
  rostersBySlot,
  setOrder,
  tradesOf,
  usersBySlot,
} from './state';
import type { DraftState, MadePick } from './types';

/** Where an auction stands; the server alone writes these. */
export const AUCTION_KEYS = [
  'nominating_slot',
  'nominating_user_id',
  'nominated_player_id',
  'hovered_player_id',
  'offering_slot',
  'highest_offer',
  'passed_slots',
  'timer_end_at',
];

export const withoutAuction = (metadata: Record<string, string>) =>
  Object.fromEntries(Object.entries(metadata).filter(([key]) => !AUCTION_KEYS.includes(key)));

export function restartClock(world: World, { draft }: DraftState): void {
  draft.last_picked = Math.floor(world.now());
  if (draft.type !== 'auction') return;
  const { pick_timer: toBid, nomination_timer: toNominate } = draft.settings;
  const seconds = draft.metadata.nominated_player_id
    ? toBid
    : (toNominate ?? USUAL_NOMINATION_TIMER);
  draft.metadata.timer_end_at = seconds ? new Date(world.now() + seconds * 1000).toISOString() : '';
}

export const hasRoom = (state: DraftState, slot: number) =>
  picksOf(state, slot).length < state.draft.settings.rounds;

/** Calls off what is under offer, and gives the word to the first slot from there on with room. */
export function callNominator(world: World, state: DraftState, from: number): void {
  const { draft } = state;
  const users = usersBySlot(draft);
  const inTurn = users.map((_, index) => ((from - 1 + index) % users.length) + 1);
  const slot = inTurn.find((candidate) => hasRoom(state, candidate)) ?? inTurn[0];
  const sold = new Set([...state.picks.values()].map(({ player_id }) => player_id));
  state.offers = state.offers.filter(({ player_id }) => sold.has(player_id));
  draft.metadata = {
    ...withoutAuction(draft.metadata),
    nominating_slot: String(slot),
    nominating_user_id: users[slot - 1] ?? '',
  };
  restartClock(world, state);
}

interface Choice {
  pickNo: number;
  slot: number;
  player: Player;
  isKeeper?: boolean;
  /** The price, in an auction. */
  amount?: number;
}

export function addPick(state: DraftState, { pickNo, slot, player, isKeeper, amount }: Choice) {
  const pick: MadePick = {
    draft_id: state.draft.draft_id,
    pick_no: pickNo,
    player_id: player.player_id,
    picked_by: usersBySlot(state.draft)[slot - 1] ?? '',
    is_keeper: isKeeper ?? false,
    slot,
    metadata: {
      ...describePlayer(player),
      ...(amount !== undefined && { amount: String(amount), slot: String(slot) }),
    },
  };
  state.picks.set(pickNo, pick);
  return pick;
}

/** Makes a pick, moves the draft on and tells everybody. */
export function makePick(world: World, state: DraftState, choice: Choice): MadePick {
  const { draft } = state;
  const isCurrent = choice.pickNo === currentPickOf(state);
  const pick = addPick(state, choice);
  const isRunning = draft.status !== 'pre_draft';
  if (draft.type === 'auction') {
    if (isRunning) followSale(world, state, pick);
    announce(world, state, 'draft_updated_by_pick', { draft, pick });
  } else {
    if (isRunning && isCurrent) restartClock(world, state);
    announce(world, state, 'player_picked', pick);
  }
  if (isRunning && !currentPickOf(state)) setStatus(world, state, 'complete');
  else announceDraft(world, state);
  return pick;
}

/** A player who is assigned beside the auction leaves it alone, unless a team in it is now full. */
function followSale(world: World, state: DraftState, pick: MadePick): void {
  const { nominating_slot, nominated_player_id, offering_slot } = state.draft.metadata;
  const nominator = Number(nominating_slot);
  if (nominated_player_id === pick.player_id) callNominator(world, state, nominator + 1);
  else if (!hasRoom(state, Number(offering_slot || nominator)))
    callNominator(world, state, nominator);
  renumberOffers(state);
}

/** The running offers are for the first open pick, whichever a sale or its undoing has made that. */
function renumberOffers(state: DraftState): void {
  for (const offer of state.offers) {
    if (offer.player_id !== state.draft.metadata.nominated_player_id) continue;
    offer.pick_no = currentPickOf(state) ?? offer.pick_no;
  }
}

/** Whether the computer drafts for somebody, of which everybody is told. */
export function setAutopick(world: World, state: DraftState, userId: string, isOn: boolean): void {
  state.autopickers[isOn ? 'add' : 'delete'](userId);
  announce(world, state, 'autopickers_updated', { user_ids: [...state.autopickers] });
  world.tell('draft_changed', { state });
}

export function removePick(world: World, state: DraftState, pick: MadePick): void {
  state.picks.delete(pick.pick_no);
  state.offers = state.offers.filter(({ player_id }) => player_id !== pick.player_id);
  renumberOffers(state);
  announce(world, state, 'pick_removed', pick);
}

/** Without an actor, the clock has done it. */
export function setStatus(
  world: World,
  state: DraftState,
  status: DraftStatus,
  actorId?: string,
): void {
  const { draft } = state;
  const isNew = draft.status === 'pre_draft';
  if (isNew) begin(world, state);
  if (status !== 'paused') delete draft.metadata.is_autopaused;
  draft.status = status === 'drafting' && !currentPickOf(state) ? 'complete' : status;
  if (draft.status === 'drafting') restartClock(world, state);
  if (draft.status === 'complete') finish(world, state);
  if (isNew && draft.status === 'drafting') world.tell('draft_begun', { state, actorId });
  announceDraft(world, state);
}

/** Whoever has no slot yet gets an open one. */
function begin(world: World, state: DraftState): void {
  const { draft } = state;
  const league = leagueOf(world, state);
  if (league) {
    state.rosterIds = rostersBySlot(world, state).map(({ roster_id }) => roster_id);
    followLeague(world, state);
    league.league.status = 'drafting';
    announceLeague(world, league, 'league_updated');
  } else {
    const waiting = [...state.userIds].filter((userId) => !draft.draft_order?.[userId]);
    setOrder(
      draft,
      usersBySlot(draft).map((userId) => userId ?? waiting.shift()),
    );
  }
  draft.start_time = Math.floor(world.now());
  if (draft.type === 'auction') callNominator(world, state, 1);
}

/** A league's teams get their players, and its season begins. */
export function finish(world: World, state: DraftState): void {
  state.draft.metadata = withoutAuction(state.draft.metadata);
  state.trades = tradesOf(world, state);
  const leagueState = leagueOf(world, state);
  if (!leagueState) return;
  const { league, legs } = leagueState;
  const ranked = rankPlayers(world, state);
  const worthOf = (id: string) => -ranked.findIndex(({ player_id }) => player_id === id);
  const teams = rostersBySlot(world, state);
  // A keeper stays with his team, whoever has got the pick that he stands on.
  const kept = new Set(teams.flatMap((roster) => keptBy(leagueState, roster)));
  for (const [index, roster] of teams.entries()) {
    const drafted = picksOf(state, index + 1).map(({ player_id }) => player_id);
    roster.players = [...keptBy(leagueState, roster), ...drafted.filter((id) => !kept.has(id))];
    if (legs.size === 0) {
      const { players, reserve, taxi } = roster;
      const active = ranked.filter(
        ({ player_id: id }) => players.includes(id) && ![...reserve, ...taxi].includes(id),
      );
      roster.starters = bestLineup(league, active, worthOf);
    }
    followPlayers(world, leagueState, roster);
  }
  league.status = 'in_season';
  if (legs.size === 0) {
    league.settings.leg = seasonOf(world, league)?.leg ?? 1;
    drawSchedule(world, leagueState);
  } else catchUp(world, leagueState);
  announceLeague(world, leagueState, 'league_updated');
}
