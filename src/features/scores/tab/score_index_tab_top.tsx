/*
 * Shows the days around today as pages that mix the sports: favorite teams, then top games, then a
 * row for each sport. The outer component settles which days there are and where to open, and each
 * page loads its own games. From a row, "see all" stores the day or week in the score index
 * context and then jumps to the sport's tab. That jump comes down through `SportTabs`, since a
 * page's own `jumpTo` belongs to the bar of days.
 */
import { useScrollToTop } from '@react-navigation/native';
import { createContext, use, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScheduleService, ScoreService, TeamService } from '@/core/services';
import { getWeekKey, listDaysAround, SEASON_WEEKS } from '@/rules/games';
import { EmptyView, FailedView, RetryNotice } from '@/ui/feedback';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import type { TabSceneProps } from '@/ui/tabs';
import { FavoriteTeamsScores } from '../favorites/favorite_teams_scores';
import { HorizontalScoreList } from '../lists/horizontal_score_list';
import { FeaturedTodayScores } from './featured_today_scores';
import { useIsFirstLoad } from './first_load';
import { DAY_ITEMS, GamePages, GamesPlaceholder, toDayPages } from './game_pages';
import { useOpeningDay } from './opening_day';
import { useOrderedSportInfo } from './ordered_sports';
import { DaysPlaceholder } from './score_explorer_by_date';
import { useScoreIndex } from './score_index_context';

const { useScheduleDatesOfSports } = ScheduleService.Hooks;
const { useScoresOfSports } = ScoreService.Hooks;
const { useFavoriteTeams } = TeamService.Hooks;

type JumpToSport = TabSceneProps['jumpTo'];

/** The days have tabs of their own; this is the way to those of the sports. */
const SportTabs = createContext<JumpToSport>(() => undefined);

/** The days around today, each with the games that matter, whatever their sport. */
export function ScoreIndexTabTop({ jumpTo }: Pick<TabSceneProps, 'jumpTo'>) {
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  const sports = useOrderedSportInfo();
  const schedule = useScheduleDatesOfSports(sports, { enabled });
  const names = sports.map(({ sport }) => sport);
  const { today, openingDay, isPending } = useOpeningDay(names, { enabled });
  if (schedule.isPending || isPending) return <DaysPlaceholder />;

  const days = listDaysAround(new Set(schedule.dates), today);
  if (days.length === 0) {
    // The failure is told only when no day is left to show. If just some of the schedules failed,
    // the days of the others still appear.
    return schedule.hasFailed ? (
      <FailedView onRetry={schedule.retry} />
    ) : (
      <EmptyView icon="calendar-outline" title="No games around these days" />
    );
  }
  // With games on the 5th and 8th and an opening day of the 6th, it opens on the 8th. If no day is
  // that late, `firstKey` is undefined and `GamePages` falls back to its first page.
  return (
    <SportTabs value={jumpTo}>
      <GamePages
        {...DAY_ITEMS}
        firstKey={days.find((day) => day >= openingDay)}
        // Each day opens anew: the others have moved on by one.
        key={today}
        Page={TopDayPage}
        pages={toDayPages(days, today)}
      />
    </SportTabs>
  );
}

function TopDayPage({ route: { key: date } }: TabSceneProps) {
  const list = useRef<ScrollView>(null);
  useScrollToTop(list);
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  const sports = useOrderedSportInfo().map(({ sport }) => sport);
  const { games, isPending, hasFailed, retry } = useScoresOfSports(sports, date, { enabled });
  const favorites = useFavoriteTeams({ enabled });
  // What came one after the other would push down what somebody is about to press.
  const isFirstLoad = useIsFirstLoad(isPending || favorites.isPending, { enabled });
  const jumpToSport = use(SportTabs);
  const { setDeepLinkRouteKey } = useScoreIndex();
  // This doesn't wait for the favorites: without games there is nothing they could add.
  if (games.length === 0 && !isPending) {
    return hasFailed ? (
      <FailedView onRetry={retry} />
    ) : (
      <EmptyView icon="calendar-outline" title="No games on this day" />
    );
  }
  // `useIsFirstLoad` gives up waiting after three seconds, perhaps before any game has come. The
  // second check keeps the placeholder until there is one.
  if (isFirstLoad || games.length === 0) return <GamesPlaceholder />;

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      ref={list}
      showsVerticalScrollIndicator={false}
    >
      <FavoriteTeamsScores date={date} style={styles.banners} />
      <FeaturedTodayScores date={date} style={styles.banners} />
      {sports.map((sport) => (
        <InTurn key={sport}>
          <HorizontalScoreList
            date={date}
            enabled={enabled}
            hideDateLabel
            onPressSeeAll={([first]) => {
              // This has to match how `ScoreIndexTabSport` picks its explorer, as weeks and days
              // are keyed differently. A key of the wrong kind would match no page, and the tab
              // would open on its usual one. The row holds a single day, so its first game can
              // stand for the week.
              const isByWeek = !!SEASON_WEEKS[sport];
              setDeepLinkRouteKey(
                sport,
                isByWeek ? getWeekKey(first.season_type, first.week) : date,
              );
              jumpToSport(sport);
            }}
            sport={sport}
          />
        </InTurn>
      ))}
      {hasFailed && <RetryNotice onPress={retry} text="Some games didn’t load. Try again" />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  banners: { paddingHorizontal: 8, marginBottom: 20 },
});
