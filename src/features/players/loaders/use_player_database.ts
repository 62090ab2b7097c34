import { useAppSelector } from '@/core/store';
import { loadPlayerDatabase } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

/** A sport's players by id. Asked for where nobody keeps them: the user has no league of that sport. */
export function usePlayerDatabase(sport: string) {
  const players = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `player database ${sport}`,
    (dispatch) => dispatch(loadPlayerDatabase(sport)),
    !players && !!sport,
  );
  return { players, loading, hasFailed, retry };
}
