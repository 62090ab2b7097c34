/*
 * Maps a sport to the card that shows its weekly report. The nfl and nba cards are one cover with
 * a different sport filled in, showing a podium where the report lists top scorers and the named
 * managers otherwise; a tap opens the full report in a modal. The other competitions pass their
 * reports on to a component that reads another shape.
 */
import type { ComponentType } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { forEachCompetition } from '@/constants/sports';
import { openGlobalFullModal } from '@/core/message_bus';
import type { LolWeeklyReport as LolReport, WeeklyReport } from '@/rules/reports';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { getMainColorForSport } from '@/ui/theme';
import { LolWeeklyReport } from '../../lol/report/lol_weekly_report';
import { GOLD, ReportAvatar, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, formatScore, isFilled, MANAGERS, type ReportProps } from '../report_record';

interface WeeklyReportViewProps extends ReportProps {
  /** Without the line that invites a tap. */
  minMode?: boolean;
  /**
   * Passed on by every card here; the cover hangs it on its touchable area.
   */
  showReactionsOnLongPress?: (press: GestureResponderEvent) => void;
}

/**
 * The sport is written after the spread props, so nothing passed in can replace it.
 */
const NflWeeklyReportView = (props: WeeklyReportViewProps) => (
  <ReportCover {...props} sport="nfl" />
);
const NbaWeeklyReportView = (props: WeeklyReportViewProps) => (
  <ReportCover {...props} sport="nba" />
);

/**
 * Makes a component for one sport. It is called while the table below is built, once when the
 * module loads, so each component keeps its identity; made anew during a render, it would be
 * mounted again each time and lose its state. As a const it also has to stand above that table.
 */
const LolReportCard =
  (sport: string) =>
  ({ report, ...props }: WeeklyReportViewProps) => (
    // The server writes these leagues' reports in a form of their own.
    <LolWeeklyReport {...props} report={report as object as LolReport} sport={sport} />
  );

/** The sports whose reports have a card of their own. */
export const REPORT_CARDS: Partial<Record<string, ComponentType<WeeklyReportViewProps>>> = {
  nfl: NflWeeklyReportView,
  nba: NbaWeeklyReportView,
  ...forEachCompetition(LolReportCard),
};

/**
 * Takes out the sport, league and report that the modal needs and leaves the display options in
 * props. Without minMode it adds the inviting line, and also the maximum width and outer margin.
 */
function ReportCover({
  sport,
  leagueId,
  report,
  ...props
}: WeeklyReportViewProps & { sport: string }) {
  const { theme, grounds } = useReportTheme();
  const borderColor = getMainColorForSport(sport, theme.name);
  const open = () => {
    // A report that is not filled has nothing to open, so the tap does nothing although the cover
    // is still drawn.
    if (!isFilled(report)) return;
    const modalParams = { sport, report, leagueId };
    openGlobalFullModal({ modal: 'weekly_report', modalParams, animation: 'none' });
  };
  return (
    <Touchable
      onLongPress={props.showReactionsOnLongPress}
      onPress={open}
      style={[styles.cover, !props.minMode && styles.inChat]}
    >
      <View style={[styles.badge, { borderColor, backgroundColor: grounds.badge }]}>
        <ReportText look="title">
          {report.week ? `WEEK ${report.week} REPORT` : 'WEEKLY REPORT'}
        </ReportText>
      </View>
      <View style={[styles.card, { borderColor, backgroundColor: grounds.cover }]}>
        <Icon color={theme.secondaryTextColor} name="expand" size={16} style={styles.corner} />
        {report.top_scorers?.length ? <Podium report={report} /> : <Managers report={report} />}
        {!props.minMode && (
          <ReportText isQuiet style={styles.invitation}>
            Tap to view this week's report
          </ReportText>
        )}
      </View>
    </Touchable>
  );
}

/** From left to right. A place that nobody holds stays free, so that the winner keeps the middle. */
const PLACES = [2, 1, 3];

/**
 * The list of top scorers is in order of place, while the columns run 2, 1, 3. The winner in the
 * middle gets a crown, a gold number and a wider avatar, 56 against 48.
 */
function Podium({ report }: { report: WeeklyReport }) {
  const { secondaryTextColor } = useReportTheme().theme;
  return (
    <Row style={styles.columns}>
      {PLACES.map((place) => {
        // Place 1 is at index 0, so the left column, place 2, reads index 1.
        const entry = report.top_scorers?.[place - 1];
        // The empty view takes an equal share of the row. With a single scorer, both outer columns
        // are empty and the winner is still centred.
        if (!entry) return <View key={place} style={styles.column} />;
        const team = describeTeam(report, entry.roster_id);
        const isWinner = place === 1;
        return (
          <View key={place} style={styles.column}>
            {isWinner && (
              <Picture size={40} source={weeklyReportImages.podium_winner} style={styles.crown} />
            )}
            <ReportText color={isWinner ? GOLD : secondaryTextColor} look="title">
              {place}
            </ReportText>
            <ReportAvatar team={team} width={isWinner ? 56 : 48} />
            <ReportText look="strong">{team.ownerName}</ReportText>
            <ReportText isQuiet>{formatScore(entry.points)}</ReportText>
          </View>
        );
      })}
    </Row>
  );
}

/**
 * Used when the report has no top scorers.
 */
const Managers = ({ report }: { report: WeeklyReport }) => (
  <Row style={styles.columns}>
    {MANAGERS.map(({ key, title }) => {
      const team = report[key] && describeTeam(report, report[key].roster_id);
      // Unlike on the podium, a manager without an entry or a name leaves no gap: the column is
      // dropped and the others share the row's width.
      if (!team?.displayName) return null;
      return (
        <View key={key} style={styles.column}>
          <ReportText isQuiet look="label">
            {title}
          </ReportText>
          <ReportAvatar isPersonal team={team} width={48} />
          <ReportText look="strong">{team.displayName}</ReportText>
        </View>
      );
    })}
  </Row>
);

/**
 * The badge overlaps the card by half its height: the bottom margin of -13 pulls the card up, so
 * its top border runs behind the badge's middle, and zIndex keeps the badge in front. The card's
 * top padding of 20 clears the 13 that are covered. Half the height as radius gives the badge
 * round ends.
 */
const BADGE_HEIGHT = 26;

const styles = StyleSheet.create({
  cover: { alignSelf: 'stretch' },
  inChat: { maxWidth: 480, marginVertical: 6 },
  badge: {
    zIndex: 1,
    height: BADGE_HEIGHT,
    alignSelf: 'center',
    justifyContent: 'center',
    marginBottom: -BADGE_HEIGHT / 2,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: BADGE_HEIGHT / 2,
  },
  card: { gap: 10, padding: 12, paddingTop: 20, borderWidth: 1, borderRadius: 16 },
  corner: { position: 'absolute', top: 10, right: 10 },
  columns: { alignItems: 'flex-end', gap: 6 },
  column: { flex: 1, minWidth: 0, alignItems: 'center', gap: 2 },
  crown: { marginBottom: -6 },
  invitation: { textAlign: 'center' },
});
