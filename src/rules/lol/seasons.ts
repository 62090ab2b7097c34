import { upperFirst } from '@/utils/text';
import { seasonsAYear, shiftSeason } from '../league/season_names';

/** "2021-summer" reads "2021 (Summer)". */
export function formatLolSeasonText(season: unknown): string {
  if (typeof season !== 'string') return '';
  const [year, split] = season.split('-');
  return split ? `${year} (${upperFirst(split)})` : season;
}

/** The season and those before it, the latest first. The list ends at a split that is not known. */
export function getPreviousLolSeasons(season: string | undefined, count: number): string[] {
  if (!season) return [];
  // A winter follows the summer of its year.
  const before = season.endsWith('winter')
    ? season.replace('winter', 'summer')
    : shiftSeason(season, -1);
  if (count <= 1 || seasonsAYear(before) === 1) return [season];
  return [season, ...getPreviousLolSeasons(before, count - 1)];
}
