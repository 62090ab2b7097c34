/*
 * Goes through stat lines and keeps two records in step: by week and player, a map from game to
 * former team, and a list of the same game ids. Both start as the held objects and are returned as
 * they are when no line adds anything.
 */
import { getNbaWeekKey } from '@/state/score/keys';
import { withEntryAt } from '@/utils/records';
import type { PlayerState } from '../state';
import type { PlayerStatLine } from '../types';

/** Notes the basketball games that players have played for another team than their present one. */
export function filePreviousTeams(state: PlayerState, lines: readonly PlayerStatLine[]) {
  let { nbaPlayerStatsForPreviousTeam: gameIds, nbaPlayerStatsForPreviousTeamMap: teams } = state;
  for (const line of lines) {
    if (line.sport !== 'nba' || line.season_type !== 'regular') continue;
    const { season, week, player_id: playerId, game_id: gameId, team } = line;
    // The player on the line comes first; the stored database only fills in when there is none.
    const player = line.player ?? state.playerInfoMap.nba?.[playerId];
    if (!player || !week || !gameId || !team || team === player.team) continue;
    const weekKey = getNbaWeekKey(season, week);
    if (teams[weekKey]?.[playerId]?.[gameId] === team) continue;
    teams = withEntryAt(teams, [weekKey, playerId, gameId], team);
    // Has to follow the map's update, since the ids are read from it.
    gameIds = withEntryAt(gameIds, [weekKey, playerId], Object.keys(teams[weekKey][playerId]));
  }
  return {
    nbaPlayerStatsForPreviousTeam: gameIds,
    nbaPlayerStatsForPreviousTeamMap: teams,
  };
}
