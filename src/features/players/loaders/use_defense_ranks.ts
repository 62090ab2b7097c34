import { useAppSelector } from '@/core/store';
import { getDefensePointsAgainstStats } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Team → position, "overall" or "pace" → the rank of its defence in a season. */
export function useDefenseRanks(sport: string, season: string) {
  const ranks = useAppSelector(({ player }) => player.defenseRankMap[sport]?.[season]);
  useLoadWhenMissing(
    `defense ranks ${sport} ${season}`,
    (dispatch) => dispatch(getDefensePointsAgainstStats(sport, season, false)),
    !ranks,
  );
  return ranks;
}
