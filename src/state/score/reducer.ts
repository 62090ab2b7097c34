/*
 * Files answered, live and simulated data into the score slice. Games from every source pass
 * through indexGames, so they are merged by the same rules whether a request or a live update
 * brought them; reads by week also mark their weeks as held. Of game statistics only the keys are
 * kept, by game, while standings and simulated data are set under their season or sport. Several
 * handlers return just the fields they change.
 */
import { type Change, createReducer } from '@/core/store';
import { NO_TOURNAMENT } from '@/rules/brackets';
import { indexBy, keepEqual, withEntry, withEntryAt } from '@/utils/records';
import { getHeldWeekKey, getWeekOfGame } from './keys';
import { indexGames } from './merge/games';
import { initialState, type ScoreState } from './state';
import type { Game, GameWeek } from './types';

/**
 * Marks no week as held, since a day's games or a bracket's do not show that a week is complete.
 */
const takeGames = (state: ScoreState, { scores }: { scores: readonly Game[] }) =>
  indexGames(state, scores);

/** A week without games is held too. */
const takeWeeks = (state: ScoreState, scores: readonly Game[], weeks: readonly GameWeek[] = []) => {
  // An action may come without weeks; the list of keys is then empty and nothing is marked.
  const keys = weeks.map((week) => getHeldWeekKey(week));
  const next = indexGames(state, scores);
  // Without a new week to mark, the result of indexGames is returned as it is, so an answer that
  // changes nothing can leave the state the same object. With no keys the test holds as well.
  if (keys.every((key) => next.heldWeeks[key])) return next;
  return {
    ...next,
    heldWeeks: {
      ...next.heldWeeks,
      ...Object.fromEntries(keys.map((key) => [key, true as const])),
    },
  };
};

/** The lines themselves go to the player slice. An answer without any leaves the held keys. */
const takeGameStats: Change<ScoreState, 'score/GET_GAME_STATS_COMPLETED'> = (state, action) => {
  const { gameId, stats, playerStatKeys } = action;
  const file = (map: ScoreState['gameStatMap'], category: string) => {
    // Every key in playerStatKeys must have its line in stats, or reading the category throws. A
    // line of category 'stat' goes to gameStatMap and one of 'proj' to gameStatProjectionMap;
    // without a matching line that map is returned untouched.
    const keys = playerStatKeys.filter((key) => stats[key].category === category);
    return keys.length > 0 ? withEntry(map, gameId, keepEqual(map[gameId], keys)) : map;
  };
  return {
    gameStatMap: file(state.gameStatMap, 'stat'),
    gameStatProjectionMap: file(state.gameStatProjectionMap, 'proj'),
  };
};

/**
 * Where a week was asked for, that week is marked even if no game came. For a whole season the
 * weeks are taken from the games: games in weeks 1 and 3 mark these two, and week 2 stays
 * unmarked.
 */
export const reducer = createReducer(initialState, {
  'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': (state, { scores, weeks }) =>
    takeWeeks(state, scores, weeks),
  'score/GET_SCORES_BY_WEEK_COMPLETED': (state, { scores, options: { week }, ...season }) =>
    takeWeeks(
      state,
      scores,
      week === undefined ? scores.map(getWeekOfGame) : [{ ...season, week }],
    ),
  'score/GET_SCORES_BY_DATE_COMPLETED': takeGames,
  'score/GET_SCORES_BY_DATE_REST_COMPLETED': takeGames,
  'score/GET_ALL_SCORES_COMPLETED': (state, { scores, week, ...season }) =>
    takeWeeks(
      state,
      scores,
      week === undefined ? scores.map(getWeekOfGame) : [{ ...season, week }],
    ),
  'score/GET_LOL_BRACKET_SCORES_COMPLETED': takeGames,
  'score/ON_SCORES_UPDATED': (state, { scores }) =>
    indexGames(
      state,
      scores.map(({ score }) => score),
    ),

  'score/GET_GAME_STATS_COMPLETED': takeGameStats,
  'score/GET_GAME_STATS_REST_COMPLETED': takeGameStats,

  'score/GET_TEAM_STANDINGS_COMPLETED': ({ teamStandings }, { sport, season, standings }) => ({
    teamStandings: withEntryAt(teamStandings, [sport, season], standings),
  }),
  'score/GET_CBB_TEAM_STANDINGS_COMPLETED': ({ cbbTeamStandings }, { season, standings }) => {
    // A standing is keyed by its team, or by its name where the team is null or undefined.
    const byTeam = indexBy(standings, ({ team, name }) => team ?? name ?? '');
    return { cbbTeamStandings: withEntry(cbbTeamStandings, season, byTeam) };
  },

  'score/SIMULATE_LOL_BRACKET_MATCH_SCORE_MAP': ({ lolBracketMatchScoreMap }, { sport, data }) => ({
    lolBracketMatchScoreMap: withEntry(lolBracketMatchScoreMap, sport, data),
  }),
  'score/SIMULATE_CBB_FIRST_FOUR_GAME_TEAM_DATA': ({ collegeTournaments }, { season, data }) => ({
    collegeTournaments: withEntry(collegeTournaments, season, {
      ...(collegeTournaments[season] ?? NO_TOURNAMENT),
      firstFour: data,
    }),
  }),
});
