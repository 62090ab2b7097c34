/*
 * Finds a player's regular-season line in the store and requests it under a key. The hook returns
 * whatever the selector finds, so it can be undefined until a line with statistics is held.
 */
import { type RootState, useAppSelector } from '@/core/store';
import type { StatMap } from '@/rules/scoring';
import { getPlayerSeasonKey, getSeasonStatsForPlayer, type PlayerStatLine } from '@/state/player';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';

export interface SeasonRowProps {
  sport: string;
  playerId: string;
  season: string;
  scoringSettings?: StatMap;
  isPicks?: boolean;
}

export function findSeasonLine({ player }: RootState, { sport, playerId, season }: SeasonRowProps) {
  // An entry without statistics counts as no line at all, so callers have one empty case to
  // handle.
  const held = player.playerSeasonStats[sport]?.[getPlayerSeasonKey(playerId, season, 'regular')];
  return held?.stats ? (held as PlayerStatLine) : undefined;
}

/** A player's totals and ranks of a regular season: what is held at once, the newest when it has come. */
export function useSeasonLine({ sport, playerId, season }: SeasonRowProps) {
  const line = useAppSelector((state) => findSeasonLine(state, { sport, playerId, season }));
  // A change of sport, player, season or the value of useReturns gives a different key.
  useLoadWhenMissing(`season line ${sport} ${playerId} ${season} ${useReturns()}`, (dispatch) =>
    dispatch(getSeasonStatsForPlayer(sport, playerId, season)),
  );
  return line;
}
