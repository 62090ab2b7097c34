/*
 * Shows a football season as a bar of weeks, each a page that loads its own games. The weeks come
 * from a fixed list and the present one from the sport's calendar in the store, so the bar waits
 * for no query. Each page reads its season type and week back out of its route's key.
 */
import { ScoreService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getSeasonToShow, readWeekKey, SEASON_WEEKS } from '@/rules/games';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import type { TabSceneProps } from '@/ui/tabs';
import { GamePages } from './game_pages';
import { useScoreIndex } from './score_index_context';
import { SportGames } from './sport_games';

const { useScoresByWeek } = ScoreService.Hooks;

/** The weeks of a football season, each with its games. */
export function ScoreExplorerByWeek({ sport }: { sport: string }) {
  const { deepLinkRouteKeys, jumpCounts } = useScoreIndex();
  const calendar = useAppSelector(({ sportInfo }) => sportInfo[sport]);
  const weeks = SEASON_WEEKS[sport];
  if (!calendar || !weeks) return null;

  const { weekKey } = getSeasonToShow(sport, calendar);
  // A key that none of the weeks has is passed over, and the bar opens on the present week.
  const wanted = weeks.find(({ key }) => key === deepLinkRouteKeys[sport]);
  return (
    <GamePages
      firstKey={wanted?.key ?? weekKey}
      gutter={8}
      itemWidth={72}
      key={jumpCounts[sport]}
      Page={WeekPage}
      pages={weeks.map(({ key, title }) => {
        const isCurrent = key === weekKey;
        return { key, title, isCurrent, label: isCurrent ? 'CURRENT' : undefined };
      })}
      sport={sport}
    />
  );
}

function WeekPage({ route }: TabSceneProps) {
  const sport = route.meta?.sport ?? '';
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  // This has to come from the same `getSeasonToShow` as the week marked in the bar, or the pages
  // would load games of another season.
  const season = useAppSelector(({ sportInfo }) =>
    sportInfo[sport] ? getSeasonToShow(sport, sportInfo[sport]).season : '',
  );
  const { seasonType, week } = readWeekKey(route.key);
  return (
    <SportGames
      action={
        sport === 'nfl'
          ? {
              label: 'STANDINGS',
              onPress: () => navigateMain('ScoreStandingsModal', { sport, season }),
            }
          : undefined
      }
      request={useScoresByWeek(sport, seasonType, season, week, { enabled })}
      sport={sport}
      when="this week"
    />
  );
}
