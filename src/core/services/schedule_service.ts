import { pathOf } from '@/core/api';
import {
  type DataOptions,
  describeRead,
  inMinutes,
  useServiceData,
  wholeAnswer,
} from './service_query';

const getSeasonScheduleDatesBySportKey = (sport: string, season: string) => [
  'schedule',
  sport,
  season,
  'dates',
];

const getSeasonScheduleDatesBySport = (sport: string, season: string) =>
  describeRead<string[]>(
    getSeasonScheduleDatesBySportKey(sport, season),
    pathOf`/schedule/${sport}/${season}/dates`,
    inMinutes(60, 65),
  );

function useSeasonScheduleDatesBySport(
  sport: string,
  season: string,
  options?: DataOptions<string[]>,
) {
  return useServiceData(getSeasonScheduleDatesBySport(sport, season), wholeAnswer, options);
}

/** The days of a season that have games, as YYYY-MM-DD. */
export const ScheduleService = {
  Cache: { Keys: { getSeasonScheduleDatesBySportKey } },
  QueryGenerators: { getSeasonScheduleDatesBySport },
  Hooks: { useSeasonScheduleDatesBySport },
};
