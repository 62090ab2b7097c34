/*
 * Draws a weekly report as a small scoreboard above a green strip of pictures. The title and the
 * managers' names come from the report through shared helpers, and a tap hands the whole report to
 * the report screen, so that screen gets it without a lookup here. Its colours are fixed and do
 * not follow the app's theme.
 */
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { navigateMain } from '@/navigation';
import type { WeeklyReport } from '@/rules/reports';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, toLegible } from '@/ui/theme';
import { describeTeam, getReportTitle, MANAGERS } from '../report_record';

interface LeagueWeeklyReportSummaryCardProps {
  report?: WeeklyReport;
  smallMode?: boolean;
  /** For a report that names none. */
  week?: number;
  /**
   * Given by a place where a long press should offer reactions; without it a long press has no
   * handler.
   */
  showReactionsOnLongPress?: (press: GestureResponderEvent) => void;
}

/** A scoreboard on a field: the report of a sport that has no card of its own. */
export function LeagueWeeklyReportSummaryCard(props: LeagueWeeklyReportSummaryCardProps) {
  const { report, smallMode, week, showReactionsOnLongPress } = props;
  // An empty view stands in for a missing report, so everything below can rely on having one.
  if (!report) return <View />;
  // Comes last in the style lists of label and name, so its font size of 9 wins over theirs.
  // Outside small mode the value is falsy, which React Native skips.
  const small = smallMode && styles.small;
  return (
    <Touchable
      onLongPress={showReactionsOnLongPress}
      onPress={() => navigateMain('LeagueWeeklyReportScreen', { report })}
    >
      <View style={styles.panel}>
        <AppText numberOfLines={1} style={[styles.title, smallMode && styles.smallTitle]}>
          {getReportTitle(report.week ?? week)}
        </AppText>
        <Row>
          {MANAGERS.map(({ key, title, emoji }) => {
            // A report may lack an entry for a manager. The team is looked up only where there is
            // one; otherwise a dash takes the name's place and the column stays.
            const name = report[key] ? describeTeam(report, report[key].roster_id).ownerName : '–';
            return (
              <View key={key} style={styles.manager}>
                <AppText numberOfLines={1} style={[styles.label, small]}>
                  {title}
                </AppText>
                <AppText numberOfLines={1} style={[styles.name, small]}>
                  {`${emoji} ${name} ${emoji}`}
                </AppText>
              </View>
            );
          })}
        </Row>
        <AppText style={styles.more}>Read More</AppText>
      </View>
      <Row style={styles.field}>
        <Picture size={22} source={weeklyReportImages.best_winner} />
        <Picture size={22} source={weeklyReportImages.podium_winner} />
        <Picture size={22} source={weeklyReportImages.worst_manager} />
      </Row>
    </Touchable>
  );
}

/**
 * Both the panel's background and the ground against which the label colour is made legible.
 * Changing it here keeps the two in step; a colour written straight into the panel style would
 * not.
 */
const PANEL = '#3C404B';
const WHITE = '#FFFFFF';

const styles = StyleSheet.create({
  panel: {
    gap: 8,
    marginHorizontal: 8,
    padding: 8,
    borderWidth: 3,
    borderBottomWidth: 0,
    borderColor: '#252525',
    backgroundColor: PANEL,
  },
  title: {
    ...Fonts.Styles.Body2Bold,
    color: WHITE,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  smallTitle: { fontSize: 12 },
  manager: { flex: 1, minWidth: 0, alignItems: 'center', gap: 2 },
  label: { ...Fonts.Styles.Caption1Bold, color: toLegible('#84868E', PANEL) },
  name: { fontSize: 13, color: WHITE },
  small: { fontSize: 9 },
  more: { fontSize: 11, color: WHITE, textAlign: 'center' },
  field: {
    justifyContent: 'space-between',
    padding: 4,
    borderRadius: 4,
    backgroundColor: '#67BF05',
  },
});
