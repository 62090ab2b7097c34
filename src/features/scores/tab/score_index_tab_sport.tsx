import { SEASON_WEEKS } from '@/rules/games';
import type { TabSceneProps } from '@/ui/tabs';
import { ScoreExplorerByDate } from './score_explorer_by_date';
import { ScoreExplorerByWeek } from './score_explorer_by_week';

/** All games of the sport that the tab is named after, by the week or by the day. */
export function ScoreIndexTabSport({ route }: Pick<TabSceneProps, 'route'>) {
  const { key: sport, index } = route;
  const Explorer = SEASON_WEEKS[sport] ? ScoreExplorerByWeek : ScoreExplorerByDate;
  // Browsers forget how far a page had scrolled when it changes places with another.
  return <Explorer key={index} sport={sport} />;
}
