import type { RootState } from '@/core/store';
import { getSideTeam } from '@/rules/games';
import type { Pairing } from '../types';

/** A game by its id, and where to look for it in a team's schedule while its score is not held. */
export interface ScheduledGameReference {
  sport: string;
  gameId?: string;
  team?: string | null;
  season?: string;
  seasonType?: string;
  week?: number;
}

/** Who plays a game, and on which day; empty if neither the scores nor the schedule know it. */
export function getPairing(
  { score, player }: RootState,
  {
    sport,
    gameId = '',
    team,
    season = '',
    seasonType = 'regular',
    week = 0,
  }: ScheduledGameReference,
): Pairing & { date?: string } {
  const game = score.scoresMap[gameId];
  if (game?.sport === sport) {
    const { date } = game;
    return { homeTeam: getSideTeam(game, 'home'), awayTeam: getSideTeam(game, 'away'), date };
  }
  const entry = player.scheduleByTeam[sport]?.[season]?.[seasonType]?.[team ?? '']?.[week - 1];
  const planned = [entry ?? []].flat().find(({ game_id }) => !gameId || game_id === gameId);
  return { homeTeam: planned?.home.team, awayTeam: planned?.away.team, date: planned?.date };
}
