import type { HistorySeasonData, LeagueHistoryReport, ManualLeagueHistory } from './types';

type Year = string | number;

const FIRST_YEAR = 1990;

const toYear = (season: Year) => Number.parseInt(String(season), 10);

export const isSameSeason = (one: Year, other: Year) => toYear(one) === toYear(other);

export const findSeason = <Entry extends { season: string }>(
  entries: readonly Entry[] | undefined,
  year: Year,
) => entries?.find(({ season }) => isSameSeason(season, year));

export const latestFirst = <Entry extends { season: string }>(entries: readonly Entry[]) =>
  [...entries].sort((one, other) => toYear(other.season) - toYear(one.season));

/** A season that is over: played here, typed in, or played here and given notes. */
export interface PastSeason {
  season: string;
  played?: HistorySeasonData;
  typed?: ManualLeagueHistory;
}

export function listPastSeasons(
  { lineage, seasons = [] }: LeagueHistoryReport,
  records: readonly ManualLeagueHistory[],
): PastSeason[] {
  return latestFirst([
    ...seasons.map((played) => ({
      season: played.season,
      played,
      typed: findSeason(records, played.season),
    })),
    ...records
      .filter(({ season }) => !findSeason(lineage, season))
      .map((typed) => ({ season: typed.season, typed })),
  ]);
}

/** The years before `bound` that a league has no season in yet, the earliest first. */
export const listFreeYears = (taken: readonly { season: string }[], bound: Year) =>
  Array.from({ length: toYear(bound) - FIRST_YEAR }, (_, index) => `${FIRST_YEAR + index}`).filter(
    (year) => !findSeason(taken, year),
  );
