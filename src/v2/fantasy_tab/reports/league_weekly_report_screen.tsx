/*
 * Shows a full-screen list of the teams that won something in a weekly report, with the awards
 * written under each team's name. The report arrives as a prop, and nothing is fetched or stored
 * here. The awards grouped by roster are turned into teams and headings before rendering, so the
 * markup only has to choose between the empty view and the rows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import {
  getWeeklyReportAwardsByRoster,
  getWeeklyReportHeaderFromKey,
  type WeeklyReport,
} from '@/rules/reports';
import { EmptyView } from '@/ui/feedback';
import { FlexFill, Row } from '@/ui/layout';
import { ReportAvatar, ReportText, useReportTheme } from './report_parts';
import { describeTeam, getReportTitle } from './report_record';

/** The report of a sport without sections of its own: each team with the awards it has won. */
export function LeagueWeeklyReportScreen({ report }: { report: WeeklyReport }) {
  const navigation = useAppNavigation();
  const { theme, grounds } = useReportTheme();
  const { bottom } = useSafeAreaInsets();
  // Object keys are strings, so the roster id is turned back into a number for the team lookup.
  // Award keys without a heading are dropped first; a team left with no headings then goes too, so
  // that it can't stand as a bare name.
  const winners = Object.entries(getWeeklyReportAwardsByRoster(report))
    .map(([rosterId, keys]) => ({
      rosterId,
      team: describeTeam(report, Number(rosterId)),
      awards: keys.map(getWeeklyReportHeaderFromKey).filter(Boolean),
    }))
    .filter(({ awards }) => awards.length > 0);

  // The heading text serves as the React key, so it has to be unique within a team.
  return (
    <FlexFill style={{ backgroundColor: theme.primaryBackgroundColor }}>
      <DefaultHeader.Component
        backgroundColor={theme.primaryBackgroundColor}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title={getReportTitle(report.week)}
      />
      <ScrollView
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
      >
        {winners.length === 0 && <EmptyView icon="ribbon" title="No awards this week" />}
        {winners.map(({ rosterId, team, awards }) => (
          <Row key={rosterId} style={[styles.team, { backgroundColor: grounds.card }]}>
            <ReportAvatar team={team} width={44} />
            <View style={styles.texts}>
              <ReportText look="name">{team.teamName}</ReportText>
              {awards.map((award) => (
                <ReportText isQuiet key={award} look="label">
                  {award}
                </ReportText>
              ))}
            </View>
          </Row>
        ))}
      </ScrollView>
    </FlexFill>
  );
}

/**
 * The list grows to the height of the scroll view even when it has little in it.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', gap: 8, padding: 16 },
  team: { gap: 12, padding: 12, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
});
