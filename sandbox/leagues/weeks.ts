import type { World } from '../domain';
import type { SeasonChange } from '../sport/live';
import { pairingsOfRound } from '../sport/round_robin';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import { announceLeague, announceLeg, announceRoster } from './announcements';
import { countRightChoices } from './champions';
import { isPool } from './create';
import { crownChampion, lastWeekOf, playoffPairs, seedTeams } from './playoffs';
import { scoreLeg } from './scoring';
import { EMPTY } from './slots';
import { updateTable } from './standings';
import type { League, LeagueState, MatchupLeg, Roster } from './types';

declare module '../domain' {
  interface Happenings {
    /** A league's week has been scored and its table follows; it is in the next week, or complete. */
    league_week_ended: { state: LeagueState; week: number };
  }
}

/** Pools go by their tournament, and have no matchups. */
const isPlaying = ({ league }: LeagueState) =>
  ['in_season', 'post_season'].includes(league.status) && !isPool(league);

export const leaguesPlaying = (world: World, season: Season) =>
  [...world.leagues.values()].filter(
    (state) => isPlaying(state) && seasonOf(world, state.league) === season,
  );

const weeksOf = (world: World, league: League) => seasonOf(world, league)?.sport.weeks ?? 0;

const lastRegularWeekOf = (world: World, { league }: LeagueState) =>
  (league.settings.playoff_week_start || weeksOf(world, league) + 1) - 1;

const drawWeek = (state: LeagueState, week: number) =>
  addWeek(state, week, pairingsOfRound([...state.rosters.values()], week));

/** Draws the matchups of the regular season, from the league's present week on. */
export function drawSchedule(world: World, state: LeagueState): void {
  const { leg: first } = state.league.settings;
  const last = lastRegularWeekOf(world, state);
  for (let week = first; week <= last; week += 1) drawWeek(state, week);
  for (const leg of state.legs.get(first)?.values() ?? []) {
    openLeg(world, state, leg);
    announceLeg(world, leg);
  }
}

/** The playoffs will begin later or earlier than planned: the weeks between get matchups, or lose them. */
export function followPlayoffStart(world: World, state: LeagueState): void {
  const { league, legs } = state;
  if (legs.size === 0) return;
  const last = lastRegularWeekOf(world, state);
  for (let week = league.settings.leg + 1; week <= weeksOf(world, league); week += 1) {
    const held = legs.get(week);
    if (week > last) {
      legs.delete(week);
      for (const leg of held?.values() ?? []) announceLeg(world, leg, 'matchup_leg_deleted');
    } else if (!held) {
      drawWeek(state, week);
      for (const leg of legsOf(world, state, week)) announceLeg(world, leg);
    }
  }
}

function addWeek({ league, legs }: LeagueState, week: number, pairs: Roster[][]): void {
  const weekLegs = pairs.flatMap((pair, index) =>
    pair.map(
      (roster): MatchupLeg => ({
        league_id: league.league_id,
        round: week,
        leg: week,
        matchup_id: index + 1,
        roster_id: roster.roster_id,
        starters: [],
        players: [],
        inactive: [],
        points: 0,
        proj_points: 0,
        max_points: 0,
        custom_points: null,
        starters_games: {},
      }),
    ),
  );
  legs.set(week, new Map(weekLegs.map((leg) => [leg.roster_id, leg])));
}

/** Gives a leg the team as it is now, and its lineup unless one was set ahead. */
function openLeg(world: World, state: LeagueState, leg: MatchupLeg): void {
  const { players, starters, reserve, taxi } = state.rosters.get(leg.roster_id)!;
  const isActive = (id: string) => players.includes(id) && ![...reserve, ...taxi].includes(id);
  const planned = state.plannedLegs.has(leg) ? leg.starters : starters;
  // Only the place of somebody who can't play any more goes to its present starter, if he is free.
  const standIn = (index: number) => (planned.includes(starters[index]) ? EMPTY : starters[index]);
  leg.players = [...players];
  leg.starters = planned.map((id, index) => (id === EMPTY || isActive(id) ? id : standIn(index)));
  scoreLeg(world, state, leg);
}

/** A leg of a week to come follows its team until that week begins. */
export function upToDate(world: World, state: LeagueState, leg: MatchupLeg): MatchupLeg {
  if (leg.round > state.league.settings.leg) openLeg(world, state, leg);
  return leg;
}

export const legsOf = (world: World, state: LeagueState, week: number): MatchupLeg[] =>
  [...(state.legs.get(week)?.values() ?? [])].map((leg) => upToDate(world, state, leg));

/** Scores a leg again as soon as a game of one of its starters goes on, and tells the league. */
export function followGames(world: World, { season, games, players }: SeasonChange): void {
  const playerIds = new Set(players.map(({ playerId }) => playerId));
  const isConcerned = (playerId: string, week: number) =>
    playerIds.has(playerId) || season.gamesOf(playerId, week).some((game) => games.includes(game));
  for (const state of leaguesPlaying(world, season)) {
    for (const leg of legsOf(world, state, state.league.settings.leg)) {
      const counted = state.league.settings.best_ball ? leg.players : leg.starters;
      if (!counted.some((playerId) => isConcerned(playerId, leg.round))) continue;
      const { points, proj_points } = leg;
      scoreLeg(world, state, leg);
      if (leg.points !== points || leg.proj_points !== proj_points) announceLeg(world, leg);
    }
  }
}

export function followWeeks(world: World, { season }: { season: Season }): void {
  for (const state of leaguesPlaying(world, season)) catchUp(world, state, season);
}

/** Ends the weeks that are over, also those that went by in a draft. */
export function catchUp(
  world: World,
  state: LeagueState,
  season = seasonOf(world, state.league),
): void {
  while (season && isBehind(state, season)) endWeek(world, state, season);
}

export const isBehind = (state: LeagueState, season: Season) =>
  isPlaying(state) && state.league.settings.leg < season.week;

/** Scores the league's present week for good, and opens the next one if there is one. */
export function endWeek(world: World, state: LeagueState, { sport }: Season): void {
  const { league } = state;
  const { leg: week } = league.settings;
  for (const leg of legsOf(world, state, week)) {
    scoreLeg(world, state, leg);
    if (sport.countsEveryGame) leg.champion_counts = countRightChoices(world, state, leg);
  }
  league.settings.last_scored_leg = week;
  updateTable(world, state);

  if (week >= Math.min(lastWeekOf(league) ?? sport.weeks, sport.weeks)) {
    league.status = 'complete';
    crownChampion(state);
  } else {
    openWeek(world, state, week + 1);
  }
  announceLeague(world, state, 'league_updated');
  world.tell('league_week_ended', { state, week });
}

/** In League of Legends an opponent's bans weigh on a team's points, so another one changes them. */
export function followNewOpponents(world: World, state: LeagueState, week: number): void {
  if (!seasonOf(world, state.league)?.sport.countsEveryGame) return;
  for (const leg of state.legs.get(week)!.values()) scoreLeg(world, state, leg);
}

/** A corrected score may send other teams on: the later rounds are paired anew. */
export function redrawPlayoffs(world: World, state: LeagueState, corrected: number): void {
  const { league, legs } = state;
  const { playoff_week_start: start, leg: present } = league.settings;
  if (!start || corrected < start - 1) return;
  for (let week = corrected + 1; week <= present; week += 1) {
    const before = legs.get(week);
    addWeek(state, week, playoffPairs(state, week));
    for (const [rosterId, drawn] of legs.get(week)!) {
      // A team that played that week anyway keeps its lineup and its points.
      const held = before?.get(rosterId);
      const leg = held ? Object.assign(held, { matchup_id: drawn.matchup_id }) : drawn;
      if (!held) openLeg(world, state, leg);
      legs.get(week)!.set(rosterId, leg);
    }
    followNewOpponents(world, state, week);
    for (const leg of legs.get(week)!.values()) announceLeg(world, leg);
    for (const [rosterId, leg] of before ?? []) {
      if (!legs.get(week)!.has(rosterId)) announceLeg(world, leg, 'matchup_leg_deleted');
    }
  }
}

/** In the first week of the playoffs their seeds can still be set by hand. */
export function reseedPlayoffs(world: World, state: LeagueState): void {
  const { leg, playoff_week_start: start } = state.league.settings;
  if (!state.playoffSeeds || leg !== start) return;
  state.playoffSeeds = seedTeams(state);
  redrawPlayoffs(world, state, leg - 1);
}

function openWeek(world: World, state: LeagueState, week: number): void {
  const { league, rosters } = state;
  league.settings.leg = week;
  if (week === league.settings.playoff_week_start) {
    league.status = 'post_season';
    state.playoffSeeds = seedTeams(state);
  }
  if (league.status === 'post_season') addWeek(state, week, playoffPairs(state, week));
  for (const leg of legsOf(world, state, week)) {
    const roster = rosters.get(leg.roster_id)!;
    openLeg(world, state, leg);
    announceLeg(world, leg);
    if (roster.starters === leg.starters) continue;
    roster.starters = leg.starters;
    announceRoster(world, roster);
  }
}
