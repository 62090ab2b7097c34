import type { RootState } from '@/core/store';
import type { Player } from '@/state/player';
import { getNbaWeekKey, getPairing } from '@/state/score';

export interface OfferedGame {
  gameId: string;
  label: string;
}

/**
 * Every game of a week of a player's club, and of the clubs that he has left in it. Unlike an owner,
 * a commissioner may choose any: played or not, with the player or without him.
 */
export function getOfferedGames(
  state: RootState,
  leagueId: string,
  week: number,
  { player_id: playerId, team }: Pick<Player, 'player_id' | 'team'>,
) {
  const weekKey = getNbaWeekKey(state.league.leaguesMap[leagueId]?.season ?? '', week);
  const describe = (gameId: string): OfferedGame => {
    const { homeTeam, awayTeam, date } = getPairing(state, { sport: 'nba', gameId });
    const sides = homeTeam === team ? `${homeTeam} vs ${awayTeam}` : `${awayTeam} @ ${homeTeam}`;
    return { gameId, label: date ? `${sides} (${date.split('-').slice(1, 3).join('/')})` : sides };
  };
  const gamesOf = (club: string) =>
    (state.score.nbaScoreIdsForTeam[weekKey]?.[club] ?? [])
      .filter((gameId) => state.score.scoresMap[gameId])
      .map(describe);

  const clubsByGame = state.player.nbaPlayerStatsForPreviousTeamMap[weekKey]?.[playerId] ?? {};
  const earlierClubs = [...new Set(Object.values(clubsByGame))];
  return { current: gamesOf(team ?? ''), earlier: earlierClubs.flatMap(gamesOf) };
}
