/**
 * Labels a week: in the post-season 1 gives 'Wildcard Round', 5 gives 'Super Bowl'.
 */
const PLAYOFF_ROUNDS = [
  'Wildcard Round',
  'Divisional Round',
  'Conference Championship',
  'Pro Bowl',
];

export function getWeekLabel(week: number, seasonType?: string): string {
  return seasonType === 'post' ? (PLAYOFF_ROUNDS[week - 1] ?? 'Super Bowl') : `Week ${week}`;
}
