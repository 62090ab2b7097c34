/*
 * Reads standings and bracket games by path, and offers actions that put bracket data into the
 * store without asking a server. Both bracket reads come from one helper and yield the same
 * actions, so the reducer treats their games alike wherever they were read.
 */
import { type Answered, pathOf, read, readAnonymously } from '@/core/api';
import { getQaApiUrl } from '@/core/config';
import { serverOperation, storeAction } from '@/core/store';
import type { CollegeTournament } from '@/rules/brackets';
import type { ScoreState } from '../state';
import type { Game, TeamStanding } from '../types';

const readStandings = (sport: string, season: string) =>
  read<TeamStanding[]>(pathOf`/teams/${sport}/regular/${season}/standings`);

export const getTeamStandings = (sport: string, season: string) =>
  serverOperation({
    request: () => readStandings(sport, season),
    // An empty answer yields no completed action, so missing standings never reach the reducer,
    // which files them as they come.
    completed: (standings) =>
      standings && { type: 'score/GET_TEAM_STANDINGS_COMPLETED', season, sport, standings },
    failed: { type: 'score/GET_TEAM_STANDINGS_ERROR' },
  });

export const getCbbTeamStandings = (season: string) =>
  serverOperation({
    request: () => readStandings('cbb', season),
    completed: (standings) =>
      standings && { type: 'score/GET_CBB_TEAM_STANDINGS_COMPLETED', season, standings },
    failed: { type: 'score/GET_CBB_TEAM_STANDINGS_ERROR' },
  });

/**
 * The reader gets nothing but the path, which lets the second use below put another host before
 * it.
 */
const bracketScoresFrom =
  (ask: (path: string) => Promise<Answered<Game[]>>) => (sport: string, season: string) =>
    serverOperation({
      request: () => ask(pathOf`/scores/${sport}/post/${season}`),
      // Anything but a list yields no action, for the reducer passes scores on as a list of games.
      completed: (scores) =>
        Array.isArray(scores)
          ? { type: 'score/GET_LOL_BRACKET_SCORES_COMPLETED', sport, season, scores }
          : undefined,
      failed: { type: 'score/GET_LOL_BRACKET_SCORES_ERROR' },
    });

export const getLolBracketScores = bracketScoresFrom(read);

/* For trying the brackets out while no tournament is played. */

export const simulateGetLolBracketScoresFromQA = bracketScoresFrom((path) =>
  readAnonymously(getQaApiUrl() + path),
);

export const simulateLolBracketMatchScoreMap = (
  sport: string,
  data: ScoreState['lolBracketMatchScoreMap'][string],
) => storeAction({ type: 'score/SIMULATE_LOL_BRACKET_MATCH_SCORE_MAP', sport, data });

/**
 * The reducer replaces firstFour alone and keeps the rest of that season's tournament.
 */
export const simulateCbbFirstFourGameTeamData = (
  season: string,
  data: CollegeTournament['firstFour'],
) => storeAction({ type: 'score/SIMULATE_CBB_FIRST_FOUR_GAME_TEAM_DATA', season, data });
