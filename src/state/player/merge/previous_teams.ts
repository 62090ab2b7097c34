import { withEntryAt } from '@/utils/records';
import type { PlayerState } from '../state';
import type { PlayerStatLine } from '../types';

/** Notes the basketball games that players have played for another team than their present one. */
export function filePreviousTeams(state: PlayerState, lines: readonly PlayerStatLine[]) {
  let {
    nbaPreviousTeamSeason: latestSeason,
    nbaPlayerStatsForPreviousTeam: gameIds,
    nbaPlayerStatsForPreviousTeamMap: teams,
  } = state;
  for (const line of lines) {
    if (line.sport !== 'nba' || line.season_type !== 'regular') continue;
    const { season, week, player_id: playerId, game_id: gameId, team } = line;
    // They are filed by week alone, so a look at an earlier season must not get among them.
    if (season < latestSeason) continue;
    if (season > latestSeason) [latestSeason, gameIds, teams] = [season, {}, {}];

    const player = line.player ?? state.playerInfoMap.nba?.[playerId];
    if (!player || !week || !gameId || !team || team === player.team) continue;
    if (teams[week]?.[playerId]?.[gameId] === team) continue;
    teams = withEntryAt(teams, [week, playerId, gameId], team);
    gameIds = withEntryAt(gameIds, [week, playerId], Object.keys(teams[week][playerId]));
  }
  return {
    nbaPreviousTeamSeason: latestSeason,
    nbaPlayerStatsForPreviousTeam: gameIds,
    nbaPlayerStatsForPreviousTeamMap: teams,
  };
}
