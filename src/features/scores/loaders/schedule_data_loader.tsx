import { useAppSelector } from '@/core/store';
import { getScheduleBySeason } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

interface ScheduleDataLoaderProps {
  sport: string;
  season: string;
  seasonType: string;
}

/** Draws nothing. Loads a season's schedule, and with it the bye weeks, if the store lacks it. */
export function ScheduleDataLoader({ sport, season, seasonType }: ScheduleDataLoaderProps) {
  const isHeld = useAppSelector(
    ({ player }) => !!player.scheduleByTeam[sport]?.[season]?.[seasonType],
  );
  useLoadWhenMissing(
    `schedule ${sport} ${season} ${seasonType}`,
    (dispatch) => dispatch(getScheduleBySeason(season, sport, seasonType)),
    !isHeld,
  );
  return null;
}
