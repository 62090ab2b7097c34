/*
 * A full screen for one matchup, with a header that can be closed and a scrolling body. The team
 * and week may come from separate props or from a leg, and the week falls back to the league's
 * present one. The schedule loader sits beside the matchup in the body, so both are mounted only
 * when the league's sport is known.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getWeeksOfMatchup } from '@/rules/playoffs';
import type { Matchup } from '@/state/league';
import { READING_COLUMN } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueRound, useLeagueSeason, useLeagueSport, useLeagueValue } from '../hooks';
import { LeagueGoneView } from '../league_detail/league_gone_view';
import { RosterMatchup } from './roster_matchup';

interface Props {
  leagueId: string;
  title?: string;
  /** Either a leg, or its team and its week. */
  matchup?: Pick<Matchup, 'roster_id' | 'round'>;
  rosterId1?: number;
  week?: number;
}

/** Any matchup of a league, opened from a list of them. */
export function LeagueMatchupScreen({ leagueId, title, matchup, ...props }: Props) {
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const sport = useLeagueSport(leagueId);
  const season = useLeagueSeason(leagueId) ?? '';
  const presentWeek = useLeagueRound(leagueId);
  // A separate prop wins over the leg. With neither, the id stays undefined and is passed on like
  // that.
  const rosterId1 = props.rosterId1 ?? matchup?.roster_id;
  const week = props.week ?? matchup?.round ?? presentWeek;
  // A matchup can span several weeks: for weeks 15 and 16 the title reads "Week 15+16 Matchup".
  // Joining inside the selector gives a string, which compares by value, where a new array would
  // differ on each run. Without a league the single week is used.
  const weeks =
    useLeagueValue(leagueId, (league) => getWeeksOfMatchup(league, week).join('+')) ?? week;
  // The header stays outside the condition, so the screen can still be closed when the league is
  // gone.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        style={styles.header}
        title={title ?? `Week ${weeks} Matchup`}
      />
      {sport ? (
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
          keyboardShouldPersistTaps="handled"
        >
          <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />
          <RosterMatchup hideTooltips leagueId={leagueId} rosterId1={rosterId1} week={week} />
        </ScrollView>
      ) : (
        <LeagueGoneView />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  header: { backgroundColor: theme.backgroundDark },
  content: { flexGrow: 1, ...READING_COLUMN },
}));
