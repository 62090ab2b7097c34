/** Some competitions play two seasons a year. */
const SPLITS = ['spring', 'summer'];

export const seasonsAYear = (season: string) =>
  SPLITS.some((one) => season.endsWith(one)) ? 2 : 1;

/** Of a season or a date. */
export const shiftYear = (text: string, years: number) =>
  text.replace(/\d{4}/, (year) => String(Number(year) + years));

/** The name of the season that lies so many after one, or before it. */
export function shiftSeason(season: string, count: number): string {
  const [year, split] = season.split('-');
  if (!SPLITS.includes(split)) return shiftYear(season, count);
  const place = SPLITS.length * Number(year) + SPLITS.indexOf(split) + count;
  return `${Math.floor(place / SPLITS.length)}-${SPLITS[place % SPLITS.length]}`;
}
