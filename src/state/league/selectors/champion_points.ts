import type { RootState } from '@/core/store';
import { getLolStatKey, getPointsForBestTwoGames } from '@/rules/lol';
import type { Player, PlayerStatLine } from '@/state/player';
import { lolGetGamesDataFromMatches } from '@/state/score/selectors/lol_player_points';
import type { Game } from '@/state/score/types';
import { createTimedSelector } from '@/utils/selectors';
import { selectLeague } from './inputs';
import { getPickAndBanForUserMatchup } from './matchups';

interface PlayerOfWeek {
  leagueId: string;
  week: number;
  matches: readonly Game[];
  player: Pick<Player, 'player_id' | 'position'>;
  /** Whose matchup is meant, and whether the player is that manager's own or his opponent's. */
  userId: string | undefined;
  forUser: boolean;
}

/**
 * A League of Legends player's lines of a week's games, each with `adjustedPts` after pick and ban.
 * These add up to his week: a game that is not among a match's best two, where that counts, has 0.
 */
export const getWeeklyAdjustedScores = createTimedSelector(
  (state: RootState, { userId, forUser, ...wanted }: PlayerOfWeek): PlayerStatLine[] => {
    const { leagueId, week, player } = wanted;
    const league = selectLeague(state, leagueId);
    if (!league) return [];
    const { depthCharts, scoreAndProjectionMap } = state.player;
    const { newMatches, playerGamesMap } = lolGetGamesDataFromMatches(state, {
      ...wanted,
      ...getPickAndBanForUserMatchup(state, leagueId, week, userId, forUser, player.position ?? ''),
      subPlayerIds: depthCharts[league.sport]?.subMap?.[player.player_id],
    });
    const counted =
      league.settings.match_balance_type === 1
        ? getPointsForBestTwoGames(playerGamesMap).keepGameHash
        : playerGamesMap;

    return newMatches.flatMap(({ game_id: matchId, games }) =>
      games.flatMap(({ game_id: gameId, status, playingId, adjustedScore }) => {
        const line = scoreAndProjectionMap[getLolStatKey(league, gameId, playingId)];
        const adjustedPts = status !== 'complete' || counted[matchId][gameId] ? adjustedScore : 0;
        return line ? { ...line, game_id: gameId, stats: { ...line.stats, adjustedPts } } : [];
      }),
    );
  },
);
