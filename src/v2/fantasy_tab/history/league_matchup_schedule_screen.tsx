import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../hooks';
import { MatchupScheduleList } from '../matchups/schedule/matchup_schedule_list';
import { useRosterSchedule } from '../matchups/weeks/use_roster_schedule';

/** A team's matchups of the regular season. */
export function LeagueMatchupScheduleScreen(props: { leagueId: string; rosterId: number }) {
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const {
    schedule = [],
    loading,
    hasFailed,
    retry,
  } = useRosterSchedule(props.leagueId, props.rosterId);
  const playoffs = useLeagueValue(props.leagueId, (league) => league?.settings.playoff_week_start);
  const matchups = schedule.filter(({ leg }) => !playoffs || leg.round < playoffs);

  function renderList() {
    if (matchups.length > 0) return <MatchupScheduleList matchups={matchups} />;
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
      {renderList()}
    </View>
  );
}
