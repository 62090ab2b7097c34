import { type Person, Refusal, refuseIf, type World } from '../domain';
import { fullName } from '../sport/players';
import { findPlayer } from '../sport/sports';
import type { Player } from '../sport/types';
import type { LeagueState, LeagueUser, MatchupLeg, Roster } from './types';

declare module '../domain' {
  interface WorldRecords {
    leagues: Map<string, LeagueState>;
  }
  interface Happenings {
    /** A demo league's earlier season is first asked for: the moment to seed what belongs to it. */
    earlier_season_wanted: { state: LeagueState };
    /** A demo league has come after the start, when the others had got all that belongs to them. */
    league_seeded_late: { state: LeagueState };
  }
}

export function findLeague(world: World, leagueId: string): LeagueState {
  const state = world.leagues.get(leagueId);
  if (!state) throw new Refusal('There is no such league.', 'not_found');
  if (state.isUnplayed) {
    state.isUnplayed = false;
    world.seedLate('earlier_season_wanted', { state });
  }
  return state;
}

/** For commands: a league by its id or its name, the newest of those that share one. */
export function findLeagueCalled(world: World, wanted?: string): LeagueState {
  const called = [...world.leagues.values()].filter(
    ({ league }) => wanted === league.league_id || wanted === league.name,
  );
  refuseIf(called.length === 0 && 'There is no such league.', 'not_found');
  return called.reduce((one, next) => (next.league.season >= one.league.season ? next : one));
}

/** What a league holds is for its members only. */
export function findOwnLeague(world: World, leagueId: string, person: Person): LeagueState {
  const state = findLeague(world, leagueId);
  if (!state.members.has(person.user_id)) {
    throw new Refusal('You are not a member of this league.', 'forbidden');
  }
  return state;
}

export function findManagedLeague(world: World, leagueId: string, person: Person): LeagueState {
  const state = findOwnLeague(world, leagueId, person);
  if (!isCommissioner(state, person)) {
    throw new Refusal('Only a commissioner may do this.', 'forbidden');
  }
  return state;
}

export function findRoster(state: LeagueState, rosterId: number): Roster {
  const roster = state.rosters.get(rosterId);
  if (!roster) throw new Refusal('There is no such team.', 'not_found');
  return roster;
}

export function findMember(state: LeagueState, userId: string): LeagueUser {
  const member = state.members.get(userId);
  if (!member) throw new Refusal('This person is not a member of the league.', 'not_found');
  return member;
}

/** The team's own leg of a week, then its opponent's; nothing where it has no matchup. */
export function matchupOf({ legs }: LeagueState, week: number, rosterId: number): MatchupLeg[] {
  const own = legs.get(week)?.get(rosterId);
  if (!own) return [];
  const isOpponent = (leg: MatchupLeg) => leg !== own && leg.matchup_id === own.matchup_id;
  return [own, ...[...legs.get(week)!.values()].filter(isOpponent)];
}

export const isCommissioner = (state: LeagueState, { user_id: userId }: Person) =>
  state.members.get(userId)?.is_owner === true;

export const isOwnedBy = (roster: Roster, userId: string) =>
  roster.owner_id === userId || roster.co_owners.includes(userId);

export const rostersOf = (state: LeagueState, userId: string) =>
  [...state.rosters.values()].filter((roster) => isOwnedBy(roster, userId));

export const leaguesOf = (world: World, userId: string) =>
  [...world.leagues.values()].filter(({ members }) => members.has(userId));

/** The season is over, and its teams play on in the next one. */
export const isRenewed = ({ leagues }: World, leagueId: string) =>
  [...leagues.values()].some(({ league }) => league.previous_league_id === leagueId);

/** A league as everybody in it sees it; with a viewer, also where it stands in that person's list. */
export function leagueRecord({ league, displayOrder }: LeagueState, viewer?: Person) {
  const place = viewer && displayOrder.get(viewer.user_id);
  return place === undefined ? league : { ...league, display_order: place };
}

export const rosterRecord = (world: World, roster: Roster) => ({
  ...roster,
  player_map: snapshotsOf(world, roster.players),
});

export const legRecord = (world: World, { inactive: _inactive, ...leg }: MatchupLeg) => ({
  ...leg,
  player_map: snapshotsOf(world, leg.players),
});

/** The players by id, with what a line-up shows of them. */
export function snapshotsOf(world: World, playerIds: string[]) {
  return Object.fromEntries(
    playerIds.flatMap((playerId) => {
      const player = findPlayer(world, playerId);
      return player ? [[playerId, snapshotOf(player)]] : [];
    }),
  );
}

function snapshotOf(player: Player) {
  const { player_id, sport, first_name, last_name, position, fantasy_positions, team } = player;
  const { number, status, injury_status, years_exp, metadata } = player;
  return {
    player_id,
    sport,
    first_name,
    last_name,
    position,
    fantasy_positions,
    team,
    number,
    status,
    injury_status,
    years_exp,
    // Players of some games go by another name.
    ...(metadata?.username && { metadata: { username: metadata.username } }),
  };
}

/** The name by which the app shows him. */
export const playerName = (world: World, playerId: string) => {
  const player = findPlayer(world, playerId);
  return player ? player.metadata.username || fullName(player) : 'This player';
};
