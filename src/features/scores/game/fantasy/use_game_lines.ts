/*
 * Fetches the stats and projections of one game and turns them into the maps that the players'
 * list reads. In the preseason the maps come from a separate hook that also takes both clubs'
 * depth charts.
 */
import { type PlayerStatLine, StatService, sumUpRequests, TeamService } from '@/core/services';
import { getSideTeam } from '@/rules/games';
import type { Game } from '@/state/score';
import {
  formatProjectionMap,
  type ProjectionMaps,
  useFormatPreseasonProjectionMap,
} from '@/v2/fantasy_tab/hooks';

const { useStatsByGameId } = StatService.Hooks;
const { useTeamDepthChart } = TeamService.Hooks;

const NO_CHART = {};
const NO_LINES: readonly PlayerStatLine[] = [];
const NOTHING = formatProjectionMap(NO_LINES, NO_LINES);

/** What both clubs' players do in a game, and what was expected of them. */
export function useGameLines(game: Game | undefined) {
  const {
    sport = '',
    season_type: seasonType = '',
    season = '',
    game_id: gameId = '',
  } = game ?? {};
  // Hooks can't be skipped, so without a game they run on empty strings and stay disabled.
  const asked = { enabled: !!game };
  const stats = useStatsByGameId(sport, 'stats', seasonType, season, gameId, asked);
  const projections = useStatsByGameId(sport, 'projections', seasonType, season, gameId, asked);

  const isPreseason = seasonType === 'pre';
  const home = game && getSideTeam(game, 'home');
  const away = game && getSideTeam(game, 'away');
  // Depth charts are requested in the preseason alone, and just for a side whose team is known.
  const homeChart = useTeamDepthChart(home ?? '', sport, { enabled: isPreseason && !!home });
  const awayChart = useTeamDepthChart(away ?? '', sport, { enabled: isPreseason && !!away });
  const ofPreseason = useFormatPreseasonProjectionMap(
    game,
    { data: homeChart.data?.data ?? NO_CHART },
    { data: awayChart.data?.data ?? NO_CHART },
    stats.data?.data,
    home,
    away,
    isPreseason,
  );

  const readLines = (): ProjectionMaps => {
    // One set without the other isn't shown: until both have arrived, the shared empty maps stand
    // in.
    if (!stats.data || !projections.data) return NOTHING;
    return isPreseason
      ? ofPreseason
      : formatProjectionMap(stats.data.data, projections.data.data, gameId);
  };
  // The charts aren't part of the sum, so a slow or failed one neither holds up the page nor shows
  // as a failure.
  return { lines: readLines(), ...sumUpRequests([stats, projections]) };
}
