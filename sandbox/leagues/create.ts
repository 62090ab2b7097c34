import type { LeagueSettings } from '@/constants/league_defaults';
import { isBracketLeague } from '@/constants/sports';
import type { Person, World } from '../domain';
import { LEAGUE_SPORTS } from '../sport/sports';
import { announceMember, announceRoster, announceToUser } from './announcements';
import { emptyLineup } from './slots';
import type { League, LeagueState, LeagueUser, Roster } from './types';

declare module '../domain' {
  interface Happenings {
    /** Somebody has founded or renewed a league. It has a `draft_id` only if it is made from a draft. */
    league_created: { state: LeagueState };
    /** A league is before a draft again: one more for its teams as they are, or one from scratch. */
    draft_wanted: { state: LeagueState; kind: 'supplemental' | 'startup' };
  }
}

/** A bracket pool has no teams to fill: its members' entries come and go. */
export const isPool = ({ sport, season_type }: Partial<League>) =>
  isBracketLeague(sport, season_type);

/** Nor do the friends of a squad have any. */
export const hasTeams = (league: Partial<League>) => !isPool(league) && league.sport !== 'lounge';

/** A squad has no draft to wait for, and never ends. */
const SQUAD = { season: 'lounge', season_type: 'lounge', status: 'in_season' } as const;

type NewLeague = Partial<Omit<League, 'settings'>> &
  Pick<League, 'name' | 'roster_positions'> & { settings: LeagueSettings };

/** A league before its draft, with its empty teams and without members. */
export function createLeague(world: World, { settings: given, ...named }: NewLeague): LeagueState {
  // A missing setting reads as off.
  const details = { ...named, settings: given as League['settings'] };
  const leagueId = world.nextId();
  const sport = LEAGUE_SPORTS.find(({ key }) => key === details.sport) ?? LEAGUE_SPORTS[0];
  const teamCount = hasTeams(details) ? details.settings.num_teams : 0;
  const league: League = {
    league_id: leagueId,
    avatar: null,
    sport: sport.key,
    season: sport.season,
    season_type: sport.seasonType,
    status: 'pre_draft',
    draft_id: null,
    previous_league_id: null,
    company_id: null,
    scoring_settings: {},
    metadata: {},
    ...(details.sport === 'lounge' && SQUAD),
    ...details,
    total_rosters: teamCount,
  };
  const rosterIds = Array.from({ length: teamCount }, (_, index) => index + 1);
  const state: LeagueState = {
    league,
    members: new Map(),
    rosters: new Map(rosterIds.map((id) => [id, createRoster(league, id)])),
    legs: new Map(),
    plannedLegs: new Set(),
    inTransit: new Map(),
    transactions: [],
    draftPicks: [],
    players: [],
    history: [],
    displayOrder: new Map(),
    optedIn: new Set(),
  };
  world.leagues.set(leagueId, state);
  return state;
}

/** The teams are dealt out to the league's divisions in turn. */
export function createRoster(league: League, rosterId: number): Roster {
  const { divisions = 0 } = league.settings;
  return {
    roster_id: rosterId,
    league_id: league.league_id,
    owner_id: null,
    co_owners: [],
    players: [],
    starters: emptyLineup(league),
    reserve: [],
    taxi: [],
    keepers: [],
    settings: {
      ...{ wins: 0, losses: 0, ties: 0, fpts: 0, waiver_position: rosterId, total_moves: 0 },
      ...(divisions > 0 && { division: ((rosterId - 1) % divisions) + 1 }),
    },
    metadata: {},
  };
}

/** One more team, for a pool one more entry. */
export function addRoster(world: World, state: LeagueState, ownerId: string | null = null): Roster {
  const rosterId = Math.max(0, ...state.rosters.keys()) + 1;
  const roster = { ...createRoster(state.league, rosterId), owner_id: ownerId };
  state.rosters.set(rosterId, roster);
  state.league.total_rosters = state.rosters.size;
  announceRoster(world, roster, 'roster_created');
  return roster;
}

export function removeRoster(world: World, state: LeagueState, roster: Roster): void {
  state.rosters.delete(roster.roster_id);
  state.league.total_rosters = state.rosters.size;
  announceRoster(world, roster, 'roster_deleted');
}

/** Gives a member a team that is free, or in a pool his first entry. */
export function seatMember(world: World, state: LeagueState, userId: string): void {
  if (isPool(state.league)) {
    addRoster(world, state, userId);
    return;
  }
  const free = [...state.rosters.values()].find((roster) => !roster.owner_id);
  if (!free) return;
  free.owner_id = userId;
  announceRoster(world, free);
}

/** Somebody joins while the league runs: with a team of his own, where one is free. */
export function joinLeague(world: World, state: LeagueState, person: Person): void {
  if (state.members.has(person.user_id)) return;
  const member = addMember(state, person);
  announceMember(world, member, 'user_joined');
  announceToUser(world, person.user_id, state, 'league_joined');
  world.tell('member_joined', { state, member });
  seatMember(world, state, person.user_id);
}

export function addMember(
  { league, members }: LeagueState,
  person: Person,
  details: Partial<LeagueUser> = {},
): LeagueUser {
  const member: LeagueUser = {
    user_id: person.user_id,
    league_id: league.league_id,
    display_name: person.display_name,
    avatar: person.avatar,
    is_owner: false,
    is_bot: false,
    settings: {},
    metadata: {},
    ...details,
  };
  members.set(person.user_id, member);
  return member;
}
