import type { RootState } from '@/core/store';

/** The week of the regular season in which a football team rests, once the schedule is loaded. */
export const getByeWeek = (
  { team: { schedulesMap } }: RootState,
  sport: string | undefined,
  season: string | undefined,
  team: string | null | undefined,
): number | undefined => schedulesMap[sport ?? '']?.[`${season}_regular`]?.[team ?? '']?.bye;
