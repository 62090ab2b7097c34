import { isBasketball, isLeagueOfLegends } from '@/constants/sports';
import { formatLolSeasonText, getPreviousLolSeasons } from '@/rules/lol/seasons';
import { prefixNumberWithFillerDigits } from '@/utils/numbers';

type Season = string | number;

const twoDigits = (year: number) => prefixNumberWithFillerDigits(year % 100, 2);

/** "2023" in football, "2023-24" in basketball, "2023 (Summer)" in League of Legends. */
export function getSeasonLabel(sport: string, season: Season): string {
  if (isLeagueOfLegends(sport)) return formatLolSeasonText(String(season));
  return isBasketball(sport) ? `${season}-${twoDigits(Number(season) + 1)}` : String(season);
}

/** "‘23". */
export const getShortSeasonLabel = (season: Season) =>
  `‘${twoDigits(Number.parseInt(String(season), 10))}`;

/** Whether the season that the calendar names has yet to begin. */
const isAhead = (seasonType?: string) => seasonType === 'pre' || seasonType === 'off';

/** The latest season that has statistics: before a season begins, the one before it. */
export const getLatestPlayedSeason = (season: Season, seasonType?: string): number =>
  Number(season) - (isAhead(seasonType) ? 1 : 0);

interface Career {
  yearsExp?: number | null;
  currentSeason: Season;
  sport: string;
  seasonType?: string;
}

const SPLITS_A_YEAR = 2;

/**
 * The seasons in which he has played, the newest first: years, or splits ("2023-summer") in League
 * of Legends. A rookie has the current one, also before it begins.
 */
export function getPlayerActiveSeasons({
  yearsExp,
  currentSeason,
  sport,
  seasonType,
}: Career): Season[] {
  const years = Math.max(0, yearsExp ?? 0);
  if (isLeagueOfLegends(sport)) {
    return getPreviousLolSeasons(String(currentSeason), (years + 1) * SPLITS_A_YEAR);
  }
  const played = getLatestPlayedSeason(currentSeason, seasonType);
  // Right after a season, his years are still counted up to that one.
  const first = (seasonType === 'off' ? played : Number(currentSeason)) - years;
  const latest = Math.max(first, played);
  return Array.from({ length: latest - first + 1 }, (_, back) => latest - back);
}
