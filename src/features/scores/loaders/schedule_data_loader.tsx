import { useAppSelector } from '@/core/store';
import { getScheduleBySeason } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Asks for a season's schedule, and with it the bye weeks, if the store lacks it. */
export function useSchedule(sport: string, season: string, seasonType = 'regular') {
  const isHeld = useAppSelector(
    ({ player }) => !!player.scheduleByTeam[sport]?.[season]?.[seasonType],
  );
  return useLoadWhenMissing(
    `schedule ${sport} ${season} ${seasonType}`,
    (dispatch) => dispatch(getScheduleBySeason(season, sport, seasonType)),
    !isHeld && !!season,
  );
}

interface ScheduleDataLoaderProps {
  sport: string;
  season: string;
  seasonType: string;
}

/** Draws nothing: for a view that shows what is held meanwhile. */
export function ScheduleDataLoader({ sport, season, seasonType }: ScheduleDataLoaderProps) {
  useSchedule(sport, season, seasonType);
  return null;
}
