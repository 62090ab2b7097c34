/*
 * Frames a week's report as a full page: a header that reacts to scrolling, a close button, and
 * the body that belongs to the sport. The scroll view feeds its position into one animated offset,
 * and the header's fade and shift are both derived from it. The league and the report pass through
 * unchanged to the chosen body.
 */
import type { ComponentType } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIconButton } from '@/ui/buttons';
import { Wordmark } from '@/ui/decoration';
import { useCloseWithSheets, useScrollOffset } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import { NbaWeeklyReportContainer, NflWeeklyReportContainer } from './report_containers';
import { ReportText } from './report_parts';
import type { ReportProps } from './report_record';

/**
 * Partial on purpose: a sport without an entry yields no body, and the page then shows only its
 * header and close button. A new sport needs its container added here.
 */
const BODIES: Partial<Record<string, ComponentType<ReportProps>>> = {
  nfl: NflWeeklyReportContainer,
  nba: NbaWeeklyReportContainer,
};

interface WeeklyReportModalProps extends ReportProps {
  sport: string;
  onClose: () => void;
}

/** A week's whole report. Its title makes way as the reader scrolls. */
export function WeeklyReportModal({ sport, leagueId, report, onClose }: WeeklyReportModalProps) {
  const theme = useGetTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { offset, onScroll } = useScrollOffset('y');
  // Maps the scroll offset to a style value that stops changing once the offset reaches the limit.
  // The title fades over the first 30 points, so at 15 it is half transparent; the header rises
  // over the first 50, so at 25 it has moved up 8. The clamp keeps the opacity at 0 and the shift
  // at -16 from there on.
  const follow = (until: number, outputRange: number[]) =>
    offset.interpolate({ inputRange: [0, until], outputRange, extrapolate: 'clamp' });
  useCloseWithSheets(onClose);
  const Body = BODIES[sport];

  // The close button is a sibling of the moving header, so it neither fades nor shifts. The bottom
  // inset is added to the body's padding so that its end can scroll clear of the screen's edge.
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: theme.primaryBackgroundColor }]}>
      <View>
        <Animated.View
          style={[styles.header, { transform: [{ translateY: follow(50, [0, -16]) }] }]}
        >
          <Animated.View style={{ opacity: follow(30, [1, 0]) }}>
            <ReportText
              accessibilityRole="header"
              color={theme.weeklyReportTitleColor}
              look="heading"
            >
              Weekly Report
            </ReportText>
          </Animated.View>
          <Row style={styles.week}>
            <Wordmark height={16} />
            {!!report.week && <ReportText isQuiet>{`week ${report.week}`}</ReportText>}
          </Row>
        </Animated.View>
        <CloseIconButton
          color={theme.primaryTextColor}
          onPress={onClose}
          size={32}
          style={styles.close}
        />
      </View>
      <Animated.ScrollView
        bounces={false}
        contentContainerStyle={[styles.body, { paddingBottom: 90 + bottom }]}
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        {Body && <Body leagueId={leagueId} report={report} />}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  header: { alignItems: 'center', paddingTop: 10 },
  week: { gap: 6 },
  close: { position: 'absolute', top: 8, left: 8 },
  body: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    gap: 20,
    paddingTop: 30,
    paddingHorizontal: 16,
  },
});
