import { appStore } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { navigateMain } from '@/navigation';
import type { LegLine } from '@/rules/picks';
import { getGameOfLine } from './leg_now';

/** Shows an entry by itself, with all its picks. */
export const openEntry = (parlayId: string): void =>
  navigateMain('ContestEntryDetailScreen', { parlayId });

/**
 * The card of a picked player: with his place in the league where he can be on a roster, anywhere
 * else that of the picks, at the picked line as long as it can be played.
 */
export function openPickedPlayer(line: LegLine, leagueId = ''): void {
  const { sport, subject_id: playerId, subject, game_id: gameId, wager_type: wagerType } = line;
  const state = appStore.getState();
  const isInLeague = state.league.leaguesMap[leagueId]?.sport === sport;
  const place = isInLeague
    ? { leagueId }
    : {
        isPicks: true,
        usePicksPlayerCard: true,
        hidePicksPlayerCardPicksContent: getGameOfLine(state, line)?.status !== 'pre_game',
        ...{ gameId, wagerType },
      };
  openPlayerCard({ playerId, sport, team: subject?.team, ...place });
}
