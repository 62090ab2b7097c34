import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Row } from '../layout';
import { useAppTheme } from '../theme';
import { ShimmerPlaceholder as Bar } from './shimmer_placeholder';
import {
  BOX_HEADING,
  MatchupShapes,
  PlainSkeleton,
  PortraitRow,
  RoundShape,
  repeat,
} from './skeleton_parts';

interface LeagueLoadingViewProps {
  sport?: string;
  isPostDraft?: boolean;
  /** It stands below a header already. */
  hideExtraTopPadding?: boolean;
}

/** The shapes of a league's first tab: its matchup, or before the draft its boxes. */
export function LeagueLoadingView({ sport, isPostDraft, ...props }: LeagueLoadingViewProps) {
  const theme = useAppTheme();
  // Read before the branch although just the boxes use it, since hooks must run in the same order
  // on every render.
  const statusBar = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);

  if (isPostDraft) {
    return (
      <PlainSkeleton style={[styles.matchup, { backgroundColor: theme.backgroundDark }]}>
        <MatchupShapes
          borderRadius={16}
          height={sport === 'nfl' ? 150 : 76}
          markColor={theme.backgroundCard}
        />
      </PlainSkeleton>
    );
  }
  // The boxes start below the status bar and 60 more: with a bar of 44 the margin is 104. Below a
  // header that margin falls away and the padding of 16 is what remains. The matchup above ignores
  // this flag.
  return (
    <PlainSkeleton
      style={[styles.boxes, !props.hideExtraTopPadding && { marginTop: statusBar + 60 }]}
    >
      {repeat(4, () => (
        <View style={styles.box}>
          <PortraitRow circle={24} lines={BOX_HEADING} />
        </View>
      ))}
    </PlainSkeleton>
  );
}

interface LeagueRosterLoadingViewProps {
  isBestball?: boolean;
  backgroundColor?: string;
  /** A spinner in place of the players. */
  showloader?: boolean;
  hideRows?: boolean;
}

/** The shapes of a team: its card and its players. */
export function LeagueRosterLoadingView(props: LeagueRosterLoadingViewProps) {
  // A spinner wins over hideRows, as the rows or the blank are built first and then left out. With
  // neither flag there are 13 players; the tallest shape in a row is the circle of 32, so a row
  // takes 52 with a padding of 10, and 64 in a best ball league.
  const { backgroundCard, backgroundDark, mint } = useAppTheme();
  const { isBestball, backgroundColor = backgroundDark, showloader, hideRows } = props;
  const players = hideRows ? (
    <View style={styles.blank} />
  ) : (
    repeat(13, () => (
      <Row style={[styles.player, { paddingVertical: isBestball ? 16 : 10 }]}>
        <Bar borderRadius={6} height={30} width={44} />
        <RoundShape size={32} />
        <Bar borderRadius={16} height={12} width={100} />
        <Bar borderRadius={12} height={12} style={styles.points} width={20} />
      </Row>
    ))
  );
  // The spinner is hidden from screen readers because PlainSkeleton already announces the whole as
  // loading.
  return (
    <PlainSkeleton style={styles.roster}>
      <Bar borderRadius={16} color={backgroundCard} height={132} />
      <Bar borderRadius={8} height={20} style={styles.label} width={80} />
      <View style={[styles.section, { backgroundColor }]}>
        {showloader ? (
          <ActivityIndicator aria-hidden color={mint} style={styles.spinner} />
        ) : (
          players
        )}
      </View>
    </PlainSkeleton>
  );
}

const styles = StyleSheet.create({
  matchup: { marginHorizontal: 4, paddingHorizontal: 4, paddingTop: 16 },
  boxes: { gap: 24, padding: 16 },
  box: {
    height: 260,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#172130',
    boxShadow: '2px 9px 10px rgba(2, 32, 71, 0.1)',
  },
  roster: { paddingTop: 16, paddingHorizontal: 12 },
  label: { margin: 16 },
  section: { borderRadius: 16 },
  spinner: { marginVertical: 40 },
  blank: { height: 800 },
  player: { gap: 12, paddingHorizontal: 12 },
  points: { marginLeft: 'auto' },
});
