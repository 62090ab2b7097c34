import { sumBy } from '@/utils/numbers';
import { hasStarted } from '../games/game_data';
import { isOff, keepPick, type PlayerGame } from './counted_game';

/** A choice whose game has begun with him in it: it can't change, and he stays in his place. */
export const isChoiceFixed = (picked?: PlayerGame) => hasStarted(keepPick(picked));

/** Game Pick: a game that is still to come, for as long as the present choice is not fixed. */
export const canPickGame = (game: PlayerGame, picked?: PlayerGame) =>
  !hasStarted(game) && !isOff(game) && !isChoiceFixed(picked);

export interface LockInData {
  /** The finished game whose points may still be kept; empty when there is none. */
  canLockInGameId: string;
  canLockInGameIdIndex?: number;
  /** Games that began before the player was put into the lineup. */
  gamesIneligibleForLockIn: readonly string[];
  inProgressGameId: string;
}

/** Lock-In: which of a player's games can be locked, if he has been a starter since that time. */
export function scanForLockIn(
  games: readonly Omit<PlayerGame, 'hasPlayed'>[],
  startsSince = 0,
): LockInData {
  const data: LockInData = {
    canLockInGameId: '',
    gamesIneligibleForLockIn: [],
    inProgressGameId: '',
  };
  if (games[0]?.status === 'pre_game') return data;
  games.forEach(({ gameId, status, startTime = 0 }, index) => {
    if (!hasStarted({ status })) return;
    // Once his next game runs, the one before can no longer be kept.
    if (status === 'in_game')
      Object.assign(data, { canLockInGameId: '', canLockInGameIdIndex: undefined });
    if (startTime < startsSince)
      data.gamesIneligibleForLockIn = [...data.gamesIneligibleForLockIn, gameId];
    else if (status === 'in_game') data.inProgressGameId = gameId;
    else Object.assign(data, { canLockInGameId: gameId, canLockInGameIdIndex: index });
  });
  return data;
}

/** Game id → the percentage of managers who have picked it; nothing while nobody has picked. */
export function getPickShares(counts: Readonly<Record<string, number>> = {}) {
  const picked = Object.entries(counts).filter(([, count]) => count > 0);
  const total = sumBy(picked, ([, count]) => count);
  if (total === 0) return undefined;
  const shares: Partial<Record<string, number>> = Object.fromEntries(
    picked.map(([gameId, count]) => [gameId, Math.round((100 * count) / total)]),
  );
  return shares;
}
