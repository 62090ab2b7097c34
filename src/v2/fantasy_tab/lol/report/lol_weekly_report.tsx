/*
 * Draws a pressable card that sums up a weekly report and opens the full screen with the same
 * report, sport and league. The second and third place stand on either side of a picture for the
 * winner, if the report has enough scorers and a roster map. The podium and the press are guarded
 * separately, so an empty report still shows the card with its texts, but pressing it does
 * nothing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type GestureResponderEvent, View } from 'react-native';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { LolWeeklyReport as LolReport } from '@/rules/reports';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ReportAvatar, ReportText } from '../../reports/report_parts';
import { describeTeam, formatScore, isFilled } from '../../reports/report_record';

interface LolWeeklyReportProps {
  report: LolReport;
  sport: string;
  leagueId: string;
  showReactionsOnLongPress?: (press: GestureResponderEvent) => void;
}

/**
 * Places count from 1 and the list from 0, so place 2 reads top_scorers[1]. Nothing is checked
 * here: the caller must have made sure that the list reaches that far, as hasPodium does.
 */
function Place({ report, place }: Pick<LolWeeklyReportProps, 'report'> & { place: number }) {
  const styles = themed.useThemedStyles();
  const entry = report.top_scorers![place - 1];
  const team = describeTeam(report, entry.roster_id);
  return (
    <View style={styles.place}>
      <ReportText isQuiet look="title">
        {place}
      </ReportText>
      <ReportAvatar isPersonal team={team} width={48} />
      <ReportText look="strong">{team.displayName ?? ''}</ReportText>
      <ReportText isQuiet>{formatScore(entry.points)}</ReportText>
    </View>
  );
}

/** Teases a League of Legends week's podium, without its winner, and leads to the report. */
export function LolWeeklyReport({ report, sport, leagueId, ...props }: LolWeeklyReportProps) {
  const styles = themed.useThemedStyles();
  const { aqua, salmon } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Three scorers are needed because the third is read by its index. The roster map can be read
  // without a question mark, since that side is reached only when a report with at least three
  // scorers exists.
  const hasPodium = (report?.top_scorers?.length ?? 0) >= 3 && isFilled(report.roster_user_map);
  // The long-press handler isn't passed on. The screen gets these three values alone, and the test
  // compares them exactly.
  const open = () =>
    isFilled(report) && navigateMain('LolWeeklyReportScreen', { report, sport, leagueId });
  return (
    <Touchable onLongPress={props.showReactionsOnLongPress} onPress={open} style={styles.report}>
      <View style={styles.label}>
        <AppText style={styles.labelText}>
          {localize(KEYS.weeklyReport.header).toUpperCase()}
        </AppText>
      </View>
      <LinearGradient
        colors={[aqua, salmon]}
        end={{ x: 1, y: 0.5 }}
        start={{ x: 0, y: 0.5 }}
        style={styles.frame}
      >
        <View style={styles.card}>
          {hasPodium && (
            <Row style={[styles.podium, { gap: isSmallScreen ? 4 : 16 }]}>
              <Place place={2} report={report} />
              <Picture size={64} source={weeklyReportImages.podium_winner} />
              <Place place={3} report={report} />
            </Row>
          )}
          <View>
            <AppText style={styles.title}>BEST OF THE LEAGUE THIS WEEK</AppText>
            <AppText style={styles.text}>Picks and bans, matchups, and updated standings.</AppText>
          </View>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * Half of it, 13, is both the label's corner radius, which makes its ends round, and the negative
 * margin that pulls the frame up under it.
 */
const LABEL_HEIGHT = 26;

/**
 * The label straddles the frame's top edge, and its zIndex keeps it above the frame, which is
 * drawn later. The frame's padding of 1 leaves a thin line of the gradient visible around the
 * opaque card, whose radius of 15 is the frame's 16 less that 1, so that the line stays even at
 * the corners. The card's top padding of 20 keeps its content clear of the label, which reaches 13
 * into the frame.
 */
const themed = createThemedStyleSheet((theme) => ({
  report: { alignSelf: 'stretch', maxWidth: 480, marginTop: 10, marginLeft: 5 },
  label: {
    zIndex: 1,
    height: LABEL_HEIGHT,
    alignSelf: 'center',
    justifyContent: 'center',
    marginBottom: -LABEL_HEIGHT / 2,
    paddingHorizontal: 14,
    borderRadius: LABEL_HEIGHT / 2,
    backgroundColor: theme.backgroundBase,
  },
  labelText: { ...Fonts.Styles.Menu, color: theme.primaryText },
  frame: { minHeight: 240, padding: 1, borderRadius: 16 },
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 20,
    padding: 12,
    paddingTop: 20,
    borderRadius: 15,
    backgroundColor: theme.backgroundDark,
  },
  podium: { justifyContent: 'center' },
  place: { flex: 1, minWidth: 0, alignItems: 'center', gap: 3 },
  title: { ...Fonts.Styles.TextCtaLarge, textAlign: 'center', color: theme.primaryText },
  text: { ...Fonts.Styles.Body3, marginTop: 4, textAlign: 'center', color: theme.secondaryText },
}));
