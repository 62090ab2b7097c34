import type { Demo, TourSamples } from '@/navigation';
import { getWeeklyStatsByPositions, loadPlayerDatabase } from '@/state/player';
import { getAllScores } from '@/state/score';
import type { scoreScreens } from './screens';

/** Last week's best line at a position. */
const bestOf =
  (position: string, leagueName?: string) =>
  async ({ loadLeague, dispatch }: Demo) => {
    const { league, leagueId } = await loadLeague(leagueName);
    const { sport, season } = league;
    const week = (league.settings.leg ?? 2) - 1;
    const [answer] = await Promise.all([
      dispatch(getWeeklyStatsByPositions(sport, season, week, 'regular', [position])),
      dispatch(getAllScores(sport, 'regular', season, week)),
      dispatch(loadPlayerDatabase(sport)),
    ]);
    const [line] = answer.data ?? [];
    const gameId = line.game_id ?? undefined;
    return { sport, leagueId, week, gameId, playerId: line.player_id, stat: line.stats };
  };

export const scoreSamples = {
  score_breakdown: {
    football: bestOf('RB'),
    defense: bestOf('DEF'),
    basketball: async (demo) => ({
      ...(await bestOf('C', 'Paint Job')(demo)),
      isIneligibleForLockIn: true,
    }),
    unplayed: async (demo) => ({ ...(await bestOf('QB')(demo)), stat: undefined }),
  },
} satisfies TourSamples<typeof scoreScreens>;
