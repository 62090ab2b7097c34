/*
 * Shows a sport's season as a bar of days, each a page that loads its own games. The schedule
 * gives the days, and `useOpeningDay` the one to start from, unless the score index context holds
 * a day that was asked for. Placeholders stand in until both have answered, because the first page
 * is worked out from the two together.
 */
import { StyleSheet, View } from 'react-native';
import { ScheduleService, ScoreService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { EmptyView, FailedView } from '@/ui/feedback';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { ShimmerPlaceholder } from '@/ui/loading';
import type { TabSceneProps } from '@/ui/tabs';
import { useAppTheme } from '@/ui/theme';
import { DAY_ITEMS, GamePages, GamesPlaceholder, toDayPages } from './game_pages';
import { useOpeningDay } from './opening_day';
import { useScoreIndex } from './score_index_context';
import { SportGames } from './sport_games';

const { useSeasonScheduleDatesBySport } = ScheduleService.Hooks;
const { useScoresByDate } = ScoreService.Hooks;

/** Between seasons, the one that is over. */
const useSeasonOfDates = (sport: string) =>
  useAppSelector(({ sportInfo }) => {
    const { season = '', season_type: type, previous_season: previous } = sportInfo[sport] ?? {};
    // In the off-season `previous_season` wins. Where that is empty the year before is worked out,
    // so '2025' gives '2024'.
    return type === 'off' ? previous || String(Number.parseInt(season, 10) - 1) : season;
  });

/** The days on which a sport plays, each with its games. */
export function ScoreExplorerByDate({ sport }: { sport: string }) {
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  const { deepLinkRouteKeys, jumpCounts } = useScoreIndex();
  const season = useSeasonOfDates(sport);
  const schedule = useSeasonScheduleDatesBySport(sport, season, { enabled });
  const { today, openingDay, isPending } = useOpeningDay([sport], { enabled });
  const { data: dates } = schedule;

  // A failure takes the page over only while there are no dates: once some are there, they stay in
  // view even if loading them again fails.
  if (!dates && schedule.isError) return <FailedView onRetry={() => schedule.refetch()} />;
  if (!dates || isPending) return <DaysPlaceholder />;
  if (dates.length === 0) {
    return <EmptyView icon="calendar-outline" title="No games are scheduled yet" />;
  }
  const wanted = dates.find((date) => date === deepLinkRouteKeys[sport]);
  // ISO dates compare as text in the order of time. With games on 2025-09-07 and 2025-09-14 and an
  // opening day of 2025-09-10, the bar opens on the 14th; after the last day of the season, on
  // that last day. The jump count as `key` mounts the pages anew, so that asking for the same day
  // twice leads there twice.
  return (
    <GamePages
      {...DAY_ITEMS}
      firstKey={wanted ?? dates.find((date) => date >= openingDay) ?? dates.at(-1)}
      key={jumpCounts[sport]}
      Page={DayPage}
      pages={toDayPages(dates, today)}
      sport={sport}
    />
  );
}

function DayPage({ route }: TabSceneProps) {
  const sport = route.meta?.sport ?? '';
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  // The route's key is the date itself, as `toDayPages` set it.
  return (
    <SportGames
      request={useScoresByDate(sport, route.key, { enabled })}
      sport={sport}
      when="on this day"
    />
  );
}

const DAYS_IN_SIGHT = 7;

/** Stands where the days and their games will be. */
export function DaysPlaceholder() {
  const { backgroundCard } = useAppTheme();
  return (
    <View style={styles.fill}>
      <View style={styles.days}>
        {Array.from({ length: DAYS_IN_SIGHT }, (_, index) => (
          <ShimmerPlaceholder
            borderRadius={8}
            color={backgroundCard}
            height={24}
            key={index}
            width={48}
          />
        ))}
      </View>
      <GamesPlaceholder />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  days: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingVertical: 12 },
});
