import { type Change, createReducer } from '@/core/store';
import { type ById, indexBy, withEntry } from '@/utils/records';
import { fileSchedule } from './schedule';
import { fileLines } from './stat_lines';
import { initialState, type PlayerState } from './state';
import type { Player } from './types';

const takeWeeklyLines: Change<PlayerState, 'player/GET_WEEKLY_STATS_BY_POSITION'> = (
  state,
  action,
) => {
  const { sport, season, week, category, data, isRemembered } = action;
  const { scoreAndProjectionDataFetchMap } = state;
  return {
    ...fileLines(state, data, category, isRemembered),
    scoreAndProjectionDataFetchMap: withEntry(
      scoreAndProjectionDataFetchMap,
      [sport, season, week, category].join('_'),
      true,
    ),
  };
};

/** Lays the reports over the players, and takes back those that no longer stand. */
function layInjuries(
  players: ById<Player>,
  reports: ById<Partial<Player>>,
  earlier: ById<Partial<Player>> = {},
): ById<Player> {
  const changed: Record<string, Player> = {};
  for (const id of Object.keys({ ...earlier, ...reports })) {
    const { injury_status, injury_start_date, injury_notes, injury_body_part } = reports[id] ?? {};
    const report = { injury_status, injury_start_date, injury_notes, injury_body_part };
    if (players[id]) changed[id] = { ...players[id], ...report };
  }
  return { ...players, ...changed };
}

export const reducer = createReducer(initialState, {
  'player/INITIALIZE_PLAYER_INFO_BY_SPORT': ({ playerInfoMap, injuries }, { sport, players }) => {
    const byId = indexBy<Player>(players, (player) => player.player_id);
    return {
      playerInfoMap: withEntry(playerInfoMap, sport, layInjuries(byId, injuries[sport] ?? {})),
    };
  },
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
  'player/ON_STATS_UPDATED': (state, { stats }) => fileLines(state, stats, 'stat'),

  'player/GET_SCHEDULE_BY_SEASON_COMPLETED': fileSchedule,
});
