import { LEAGUE_TYPE } from '@/constants/league';
import { countRosterPositions, getSlotKey } from '@/rules/draft/roster_slots';
import { checkIsDynastyLeague, getReceptionTypeForLeague } from '@/rules/league';
import { type Happenings, type Person, Refusal, refuseIf, type World } from '../domain';
import { announceLeague, announceRoster } from '../leagues/announcements';
import { isPool, joinLeague } from '../leagues/create';
import { emptyLineup } from '../leagues/slots';
import type { League, LeagueState } from '../leagues/types';
import { picksIn } from '../transactions/moves';
import { finish, removePick } from './course';
import {
  addDraft,
  announce,
  announceDraft,
  type DraftPlan,
  followLeague,
  holderOf,
  participantRecord,
  rostersBySlot,
  setOrder,
  tradesOf,
  usersBySlot,
} from './state';
import type { DraftState } from './types';

const USUAL_PICK_TIMER = 120;
const USUAL_EXTRA_ROUNDS = 3;
const ROOKIES_ONLY = 1;

/** The settings of a draft that fills these places. */
const countPlaces = (positions: readonly string[]): Record<string, number> => ({
  rounds: Math.max(1, positions.length),
  ...Object.fromEntries(
    Object.entries(countRosterPositions(positions)).map(([slot, count]) => [
      getSlotKey(slot),
      count,
    ]),
  ),
});

const presentDraftOf = (world: World, { league }: LeagueState) => {
  const state = world.drafts.get(league.draft_id ?? '');
  return state?.draft.league_id === league.league_id ? followLeague(world, state) : undefined;
};

/** A snake draft that fills the league's rosters. */
export function planFor(league: League, settings: Record<string, number> = {}): DraftPlan {
  const { league_id, sport, season, season_type, roster_positions: positions } = league;
  const scoring = getReceptionTypeForLeague(league.scoring_settings);
  return {
    league_id,
    sport,
    season,
    season_type,
    settings: {
      teams: league.total_rosters,
      pick_timer: USUAL_PICK_TIMER,
      cpu_autopick: 1,
      ...countPlaces(positions),
      ...settings,
    },
    metadata: {
      name: league.name,
      description: '',
      scoring_type: league.settings.type === LEAGUE_TYPE.DYNASTY ? 'dynasty' : scoring,
    },
  };
}

function giveDraft(world: World, { league }: LeagueState, plan: DraftPlan) {
  const state = addDraft(world, { ...plan, league_id: league.league_id });
  league.draft_id = state.draft.draft_id;
  return announceDraft(world, state);
}

/** A short draft for teams that keep their players. */
const planExtraDraft = (league: League, settings?: Record<string, number>): DraftPlan => ({
  ...planFor(league, { rounds: league.settings.draft_rounds || USUAL_EXTRA_ROUNDS, ...settings }),
  type: 'linear',
});

/** Sets a league's draft up anew. It keeps its id, order and start time: open rooms follow it. */
export function setUpLeagueDraft(
  world: World,
  leagueState: LeagueState,
  plan: DraftPlan,
  isReset: boolean | undefined,
) {
  const { league } = leagueState;
  const state = presentDraftOf(world, leagueState);
  refuseIf(isPool(league) && 'A pool has no draft.');
  if (state && state.draft.status !== 'pre_draft') {
    refuseIf(!isReset && 'The draft has already started.');
    takeBack(world, leagueState, state);
  }
  for (const pick of state?.picks.values() ?? []) removePick(world, state!, pick);
  const { draft_id, draft_order, start_time } = state?.draft ?? {};
  const kept = state && { draft_id, draft_order, start_time };
  const draft = giveDraft(world, leagueState, { ...plan, ...kept });
  announceLeague(world, leagueState, 'league_updated');
  return draft;
}

function takeBack(world: World, leagueState: LeagueState, state: DraftState): void {
  const { league, rosters, legs } = leagueState;
  if (state.draft.status === 'complete') {
    refuseIf(league.settings.last_scored_leg && 'The season has already begun.');
    const drafted = [...state.picks.values()].map(({ player_id }) => player_id);
    for (const roster of rosters.values()) {
      for (const list of ['players', 'reserve', 'taxi'] as const) {
        roster[list] = roster[list].filter(
          (id) => !drafted.includes(id) || roster.keepers.includes(id),
        );
      }
      roster.starters = emptyLineup(league);
      announceRoster(world, roster);
    }
    legs.clear();
  }
  league.status = 'pre_draft';
  state.draft.start_time = null;
}

/** In a mock draft the creator sits where he does in the league, and trades are between slots. */
export function copyLeagueSeats(
  world: World,
  league: LeagueState,
  mock: DraftState,
  { user_id: userId }: Person,
): void {
  const real = presentDraftOf(world, league);
  if (!real) return;
  const rosterIds = rostersBySlot(world, real).map(({ roster_id }) => roster_id);
  const slot = real.draft.draft_order?.[userId];
  if (slot) mock.draft.draft_order = { [userId]: slot };
  mock.trades = tradesOf(world, real).map((trade) => ({
    ...trade,
    roster_id: rosterIds.indexOf(trade.roster_id) + 1,
    owner_id: rosterIds.indexOf(trade.owner_id) + 1,
  }));
}

/** A finished mock draft becomes the league's: its people are the members, its slots the teams. */
function adopt(world: World, leagueState: LeagueState, draftId: string): void {
  const { league, members, rosters } = leagueState;
  const state = world.drafts.get(draftId);
  const isFit =
    state?.draft.status === 'complete' &&
    !state.draft.league_id &&
    state.draft.sport === league.sport &&
    state.draft.settings.teams === rosters.size &&
    state.draft.creators.some((userId) => members.has(userId));
  if (!state || !isFit) {
    world.leagues.delete(league.league_id);
    throw new Refusal('A league can only be made from a finished mock draft of your own.');
  }
  const seats = usersBySlot(state.draft);
  for (const userId of seats) if (userId) joinLeague(world, leagueState, world.people.get(userId)!);
  for (const roster of rosters.values()) roster.owner_id = seats[roster.roster_id - 1] ?? null;
  const { type: _type, league_id: _leagueId, ...metadata } = state.draft.metadata;
  Object.assign(state.draft, { league_id: league.league_id, metadata });
  state.rosterIds = [...rosters.keys()];
  finish(world, followLeague(world, state));
  announceDraft(world, state);
}

export function followNewLeague(world: World, { state }: Happenings['league_created']): void {
  const { league, rosters } = state;
  if (isPool(league) || league.roster_positions.length === 0) return;
  const keepsTeams =
    checkIsDynastyLeague(league) && [...rosters.values()].some(({ players }) => players.length > 0);
  if (league.draft_id) adopt(world, state, league.draft_id);
  else if (keepsTeams)
    giveDraft(world, state, planExtraDraft(league, { player_type: ROOKIES_ONLY }));
  else giveDraft(world, state, planFor(league));
}

export function followRedraft(world: World, { state, kind }: Happenings['draft_wanted']): void {
  const { league } = state;
  const last = presentDraftOf(world, state)?.draft;
  if (last?.status === 'pre_draft') world.drafts.delete(last.draft_id);
  // What was traded of this season's picks has been used: the next draft has new ones.
  else state.draftPicks = state.draftPicks.filter(({ season }) => season !== league.season);
  giveDraft(world, state, kind === 'startup' ? planFor(league) : planExtraDraft(league));
}

/** Until it begins, a draft fills the league's places, but for those that were set in the draft itself. */
export function followSlots(world: World, { state, before }: Happenings['slots_changed']): void {
  const draftState = presentDraftOf(world, state);
  if (draftState?.draft.status !== 'pre_draft') return;
  const { draft, picks } = draftState;
  const [old, next] = [before, state.league.roster_positions].map(countPlaces);
  const settings = { ...draft.settings };
  for (const key of Object.keys({ ...old, ...next })) {
    if ((settings[key] ?? 0) !== (old[key] ?? 0)) continue;
    if (next[key]) settings[key] = next[key];
    else delete settings[key];
  }
  // Keepers stay on the board.
  const lastRound = Math.ceil(Math.max(0, ...picks.keys()) / settings.teams);
  settings.rounds = Math.max(settings.rounds, lastRound);
  draft.settings = settings;
  announceDraft(world, draftState);
}

export function followMember(world: World, { member, hasLeft }: Happenings['member_changed']) {
  const league = world.leagues.get(member.league_id);
  const state = league && presentDraftOf(world, league);
  if (!state) return;
  const event = hasLeft ? 'user_left' : 'user_joined';
  announce(world, state, event, participantRecord(world, member.user_id));
  announceDraft(world, state);
}

/** The team keeps its place in the order. */
export function followHeir(world: World, { roster, from }: Happenings['team_inherited']) {
  const { draft_id: draftId } = world.leagues.get(roster.league_id)?.league ?? {};
  const draft = world.drafts.get(draftId ?? '')?.draft;
  if (!draft) return;
  setOrder(
    draft,
    usersBySlot(draft).map((userId) => (userId === from ? roster.owner_id : userId)),
  );
}

/** Tells the draft room of the picks that a trade, or a commissioner, has moved. */
export function followPickTrades(world: World, change: Happenings['transaction_changed']): void {
  const { state: league, transaction } = change;
  const moves = transaction.status === 'complete' ? picksIn(transaction) : [];
  const state = moves.length > 0 && presentDraftOf(world, league);
  if (!state) return;
  // A pick that has been made takes its player along.
  for (const pick of state.draft.type === 'auction' ? [] : state.picks.values()) {
    pick.slot = holderOf(world, state, pick.pick_no);
  }
  for (const { roster_id, season, round, to } of moves) {
    const row = { league_id: league.league.league_id, roster_id, season, round, owner_id: to };
    announce(world, state, `roster_draft_pick_${to === roster_id ? 'removed' : 'added'}`, row);
  }
}
