import { formatLolSeasonText } from '@/rules/lol';

/** A split as a whole, by the game, or one of its weeks. */
export type LolViewType = 'total' | 'avg' | 'weekly';

/** Which lines a list of League of Legends players shows. */
export interface LolView {
  type: LolViewType;
  season: string;
  /** Kept while a split as a whole is shown. */
  week: number;
}

export const VIEW_NAMES: Record<LolViewType, string> = {
  total: 'Season Total',
  avg: 'Game Average',
  weekly: 'Weekly',
};

/** "Game Average, 2026 (Spring)", "Week 3, 2026 (Spring)". */
export const describeView = ({ type, season, week }: LolView) =>
  [type === 'weekly' ? `Week ${week}` : VIEW_NAMES[type], formatLolSeasonText(season)].join(', ');
