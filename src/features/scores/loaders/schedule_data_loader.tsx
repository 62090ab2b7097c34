import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getScheduleBySeason } from '@/state/player';

interface ScheduleDataLoaderProps {
  sport: string;
  season: string;
  seasonType: string;
}

/** Draws nothing. Loads a season's schedule, and with it the bye weeks, if the store lacks it. */
export function ScheduleDataLoader({ sport, season, seasonType }: ScheduleDataLoaderProps) {
  const dispatch = useAppDispatch();
  const isHeld = useAppSelector(
    ({ player }) => !!player.scheduleByTeam[sport]?.[season]?.[seasonType],
  );
  useEffect(() => {
    if (!isHeld) dispatch(getScheduleBySeason(season, sport, seasonType));
  }, [dispatch, isHeld, season, seasonType, sport]);
  return null;
}
