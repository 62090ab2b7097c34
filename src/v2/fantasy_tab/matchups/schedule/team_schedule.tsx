/*
 * Frames a team's schedule with a header and chooses what stands below it: matchups, loading,
 * failure or an empty note. The schedule comes from useRosterSchedule, is cut off at the playoffs
 * and goes to the `children` function, which draws it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { type ScheduledMatchup, useRosterSchedule } from '../weeks/use_roster_schedule';

interface TeamScheduleProps {
  leagueId: string;
  rosterId: number;
  /**
   * Called only with at least one matchup, so it needs no empty state.
   */
  children: (matchups: readonly ScheduledMatchup[]) => ReactNode;
}

/** The screen of a team's regular season, in all its states. How its matchups look is up to the sport. */
export function TeamSchedule({ leagueId, rosterId, children }: TeamScheduleProps) {
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const { schedule = [], loading, hasFailed, retry } = useRosterSchedule(leagueId, rosterId);
  const playoffs = useLeagueValue(leagueId, (league) => league?.settings.playoff_week_start);
  // With playoffs from week 15, rounds 1 to 14 stay. If the start is missing or 0, every round
  // stays.
  const matchups = schedule.filter(({ leg }) => !playoffs || leg.round < playoffs);

  // The order matters: matchups already there stay on screen while more are loading or after a
  // failure. The empty note comes last, when neither applies.
  function renderContent() {
    if (matchups.length > 0) return children(matchups);
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    return (
      <EmptyView
        icon="calendar-outline"
        message="The schedule is drawn after the draft."
        title="No matchups yet"
      />
    );
  }

  return (
    <View style={{ flex: 1, paddingBottom: bottom, backgroundColor: backgroundDark }}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title={localize(KEYS.leagueSchedule.header)}
      />
      {renderContent()}
    </View>
  );
}
