import type { RootState } from '@/core/store';
import { getLolStatKey } from '@/rules/lol';
import type { PlayerStatLine } from '@/state/player';
import { getLolSide } from '@/state/score/selectors/lol_sides';
import { createTimedSelector } from '@/utils/selectors';
import { selectLeague } from './inputs';

interface PlayerOfWeek {
  leagueId: string;
  week: number;
  playerId: string;
  /** The team that he starts for. */
  rosterId: number | undefined;
}

/**
 * A League of Legends player's lines of a week's games, each with `adjustedPts` after pick and ban.
 * These add up to his week: a game that is not among a match's best two, where that counts, has 0.
 */
export const getWeeklyAdjustedScores = createTimedSelector(
  (state: RootState, { leagueId, week, playerId, rosterId }: PlayerOfWeek): PlayerStatLine[] => {
    const league = selectLeague(state, leagueId);
    const { cards } = getLolSide(state, leagueId, week, rosterId);
    const card = Object.values(cards).find(({ player }) => player?.player_id === playerId);
    if (!league || !card) return [];
    return card.matches.flatMap(({ game_id: matchId, games }) =>
      games.flatMap(({ game_id: gameId, playingId }) => {
        const line = state.player.scoreAndProjectionMap[getLolStatKey(league, gameId, playingId)];
        const adjustedPts = card.counted[matchId]?.[gameId]?.adjustedPoints ?? 0;
        return line ? { ...line, game_id: gameId, stats: { ...line.stats, adjustedPts } } : [];
      }),
    );
  },
);
