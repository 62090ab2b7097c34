import { upperFirst } from '@/utils/text';

/** "2021-summer" reads "2021 (Summer)". */
export function formatLolSeasonText(season: unknown): string {
  if (typeof season !== 'string') return '';
  const [year, split] = season.split('-');
  return split ? `${year} (${upperFirst(split)})` : season;
}

const SPLIT_BEFORE: Partial<Record<string, [split: string, yearsBack: number]>> = {
  spring: ['summer', 1],
  summer: ['spring', 0],
  winter: ['summer', 0],
};

/** The season and those before it, the latest first. The list ends at a split that is not known. */
export function getPreviousLolSeasons(season: string | undefined, count: number): string[] {
  if (!season) return [];
  const [year, split] = season.split('-');
  const before = count > 1 && SPLIT_BEFORE[split];
  if (!before) return [season];
  return [season, ...getPreviousLolSeasons(`${Number(year) - before[1]}-${before[0]}`, count - 1)];
}
