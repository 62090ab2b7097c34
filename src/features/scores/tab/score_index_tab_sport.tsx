import { SEASON_WEEKS } from '@/rules/games';
import type { TabSceneProps } from '@/ui/tabs';
import { ScoreExplorerByDate } from './score_explorer_by_date';
import { ScoreExplorerByWeek } from './score_explorer_by_week';

/** All games of the sport that the tab is named after, by the week or by the day. */
export function ScoreIndexTabSport({ route: { key: sport } }: Pick<TabSceneProps, 'route'>) {
  const Explorer = SEASON_WEEKS[sport] ? ScoreExplorerByWeek : ScoreExplorerByDate;
  return <Explorer sport={sport} />;
}
