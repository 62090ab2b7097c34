import { type Change, createReducer } from '@/core/store';
import { getNbaWeekKey } from '@/state/score/keys';
import { withEntry, withEntryAt } from '@/utils/records';
import { getOwnershipKey, getPlayerSeasonKey, getWeekLinesKey } from './keys';
import { layInjuries } from './merge/injuries';
import { fileSchedule } from './merge/schedule';
import { fileGameLines, fileLines, fileLiveLines } from './merge/stat_lines';
import { fileDefenseRanks, fileDepthChart, fileTeamRankings } from './merge/teams';
import { initialState, type PlayerState } from './state';

const takeWeeklyLines: Change<PlayerState, 'player/GET_WEEKLY_STATS_BY_POSITION'> = (
  state,
  { data, isRemembered, etagsMatch, position, positions = position ? [position] : [], ...place },
) => {
  const { sport, season, week, category } = place;
  const key = getWeekLinesKey(place, category);
  const held = state.linedPositions[key] ?? [];
  const added = positions.filter((one) => !held.includes(one));
  return {
    ...fileLines(state, data, category, isRemembered || etagsMatch),
    scoreAndProjectionDataFetchMap: withEntry(
      state.scoreAndProjectionDataFetchMap,
      [sport, season, week, category].join('_'),
      true,
    ),
    linedPositions: added.length
      ? withEntry(state.linedPositions, key, [...held, ...added])
      : state.linedPositions,
  };
};

export const reducer = createReducer(initialState, {
  'player/INITIALIZE_PLAYER_INFO_BY_SPORT': ({ playerInfoMap, injuries }, { sport, players }) => ({
    playerInfoMap: withEntry(playerInfoMap, sport, layInjuries(players, injuries[sport])),
  }),
  'player/GET_INJURY_STATUSES_COMPLETED': ({ playerInfoMap, injuries }, { sport, players }) => ({
    injuries: withEntry(injuries, sport, players),
    playerInfoMap: playerInfoMap[sport]
      ? withEntry(playerInfoMap, sport, layInjuries(playerInfoMap[sport], players, injuries[sport]))
      : playerInfoMap,
  }),
  'player/GET_PLAYER_COMPLETED': ({ playersMap }, { sport, player }) => ({
    playersMap: withEntry(playersMap, player.player_id, { ...player, sport }),
  }),

  'player/GET_WEEKLY_STATS_BY_POSITION': takeWeeklyLines,
  'player/GET_WEEKLY_STATS_BY_POSITIONS': takeWeeklyLines,
  'player/GET_WEEKLY_PROJECTIONS_BY_POSITION': takeWeeklyLines,
  'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS': takeWeeklyLines,
  'player/GET_WEEKLY_STATS_COMPLETED': (state, { weeklyStats, category }) =>
    fileLines(state, weeklyStats, category),
  'score/GET_GAME_STATS_COMPLETED': fileGameLines,
  'score/GET_GAME_STATS_REST_COMPLETED': fileGameLines,
  'score/ON_STAT_UPDATED_RECEIVED': (state, { stats }) =>
    fileLiveLines(
      state,
      stats.map(({ stat }) => stat),
    ),

  'player/GET_PLAYER_STATS_COMPLETED': (state, { playerId, season, category, stats }) => {
    const name = category === 'stat' ? 'playerStats' : 'playerProjections';
    return { [name]: withEntry(state[name], getPlayerSeasonKey(playerId, season), stats) };
  },
  'player/GET_PLAYER_AVG_STATS_COMPLETED': ({ playerAvgStats }, { playerId, season, stats }) =>
    stats && {
      playerAvgStats: withEntry(playerAvgStats, getPlayerSeasonKey(playerId, season), stats),
    },
  'player/GET_SEASON_STATS_FOR_PLAYER_COMPLETED': ({ playerSeasonStats }, action) => {
    const { sport, playerId, season, seasonType, data } = action;
    const key = getPlayerSeasonKey(playerId, season, seasonType);
    return data && { playerSeasonStats: withEntryAt(playerSeasonStats, [sport, key], data) };
  },
  'player/GET_RECENT_PLAYER_STATS_COMPLETED': (state, { sport, playerId, season, stats }) => ({
    recentPlayerStatsMap: withEntryAt(state.recentPlayerStatsMap, [sport, playerId, season], stats),
  }),

  'player/GET_SEASON_STATS_FOR_TEAM_COMPLETED': (state, { sport, season, team, stats }) =>
    stats && { teamSeasonStats: withEntryAt(state.teamSeasonStats, [sport, season, team], stats) },
  'player/GET_SCHEDULE_BY_SEASON_COMPLETED': fileSchedule,
  'player/GET_DEF_STATS_COMPLETED': fileDefenseRanks,
  'draft/GET_SEASON_STATS_TEAMS_COMPLETED': fileTeamRankings,
  'player/GET_DEPTH_CHART_COMPLETED': fileDepthChart,

  'player/GET_ALL_AUCTION_VALUES_COMPLETED': ({ playerAuctionValues }, action) => {
    const path = [action.sport, action.seasonType, action.season, action.scoringType] as const;
    return { playerAuctionValues: withEntryAt(playerAuctionValues, path, action.auctionValues) };
  },
  'player/GET_PLAYERS_OWNERSHIP_COMPLETED': ({ ownership }, action) => {
    const key = getOwnershipKey(action.season, action.seasonType, action.week, action.leagueType);
    return { ownership: withEntryAt(ownership, [action.sport, key], action.playersMap) };
  },
  'player/GET_MATCHUP_PICKS_COMPLETED': (
    { playerMatchupPicks },
    { sport, season, week, data },
  ) => ({
    playerMatchupPicks: withEntryAt(playerMatchupPicks, [sport, getNbaWeekKey(season, week)], data),
  }),

  'player/GET_PLAYER_NEWS_COMPLETED': ({ playerNews }, { sport, playerId, news }) => ({
    playerNews: withEntryAt(playerNews, [sport, playerId], news),
  }),
  'player/GET_PLAYER_OUTLOOK_COMPLETED': ({ playerOutlook }, { sport, playerId, data }) => ({
    playerOutlook: withEntryAt(playerOutlook, [sport, playerId], data),
  }),
  'player/GET_PLAYER_HIGHLIGHTS_COMPLETED': (state, { sport, playerId, highlights }) => ({
    playerHighlights: withEntryAt(state.playerHighlights, [sport, playerId], highlights),
  }),
  'player/GET_PLAYER_NEWS_UPDATED_COMPLETED': ({ playerNewsUpdated }, { sport, data }) => ({
    playerNewsUpdated: withEntry(playerNewsUpdated, sport, data),
  }),
});
