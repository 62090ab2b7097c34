import { type Change, createReducer } from '@/core/store';
import { indexBy, keepEqual, withEntry, withEntryAt } from '@/utils/records';
import { indexGames } from './merge/games';
import { initialState, type ScoreState } from './state';

const takeGames: Change<ScoreState, 'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED'> = (
  state,
  { scores },
) => indexGames(state, scores);

/** The lines themselves go to the player slice. An answer without any leaves the held keys. */
const takeGameStats: Change<ScoreState, 'score/GET_GAME_STATS_COMPLETED'> = (state, action) => {
  const { gameId, stats, playerStatKeys } = action;
  const file = (map: ScoreState['gameStatMap'], category: string) => {
    const keys = playerStatKeys.filter((key) => stats[key].category === category);
    return keys.length > 0 ? withEntry(map, gameId, keepEqual(map[gameId], keys)) : map;
  };
  return {
    gameStatMap: file(state.gameStatMap, 'stat'),
    gameStatProjectionMap: file(state.gameStatProjectionMap, 'proj'),
  };
};

export const reducer = createReducer(initialState, {
  'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': takeGames,
  'score/GET_SCORES_BY_WEEK_COMPLETED': takeGames,
  'score/GET_SCORES_BY_DATE_COMPLETED': takeGames,
  'score/GET_SCORES_BY_DATE_REST_COMPLETED': takeGames,
  'score/GET_ALL_SCORES_COMPLETED': takeGames,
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
    const byTeam = indexBy(standings, ({ team, name }) => team ?? name ?? '');
    return { cbbTeamStandings: withEntry(cbbTeamStandings, season, byTeam) };
  },

  'score/SIMULATE_LOL_BRACKET_MATCH_SCORE_MAP': ({ lolBracketMatchScoreMap }, { sport, data }) => ({
    lolBracketMatchScoreMap: withEntry(lolBracketMatchScoreMap, sport, data),
  }),
  'score/SIMULATE_CBB_FIRST_FOUR_GAME_TEAM_DATA': (_state, { data }) => ({
    cbbFirstFourGameTeamData: data,
  }),
});
