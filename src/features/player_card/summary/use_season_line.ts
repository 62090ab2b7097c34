import { useAppSelector } from '@/core/store';
import type { StatMap } from '@/rules/scoring';
import { getPlayerSeasonKey, getSeasonStatsForPlayer, type PlayerStatLine } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

export interface SeasonRowProps {
  sport: string;
  playerId: string;
  season: string;
  scoringSettings?: StatMap;
  isPicks?: boolean;
}

/** A player's totals and ranks of a regular season, asked for if the store lacks them. */
export function useSeasonLine({ sport, playerId, season }: SeasonRowProps) {
  const key = getPlayerSeasonKey(playerId, season, 'regular');
  const held = useAppSelector(({ player }) => player.playerSeasonStats[sport]?.[key]);
  const line = held?.stats ? (held as PlayerStatLine) : undefined;
  useLoadWhenMissing(
    `season line ${sport} ${key}`,
    (dispatch) => dispatch(getSeasonStatsForPlayer(sport, playerId, season)),
    !line,
  );
  return line;
}
