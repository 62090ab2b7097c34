/*
 * Covers a league screen with one of four sets of shapes, chosen by pickShapes from the draft
 * state and the sport. The chosen component gets all the props and is drawn inside FadingSkeleton,
 * which owns the fade. Each set is a component of its own, so it can call the hooks that it needs
 * without upsetting the order of the others. BracketPool, LegendsLobby and SetUp share their page
 * and block styles through useBlocks.
 */
import { StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { Row } from '../layout';
import { StadiumBackground } from '../onboarding/stadium_background';
import { useGetTheme } from '../theme';
import { FadingSkeleton } from './fading_skeleton';
import { ShimmerPlaceholder as Bar } from './shimmer_placeholder';
import { BOX_HEADING, MatchupShapes, PortraitRow, RoundShape, repeat } from './skeleton_parts';

interface LegacyLeagueLoadingViewProps {
  triggerFadeOut?: boolean;
  isPostDraft: boolean;
  sport?: string;
  showMascots?: boolean;
}

/** The shapes of a whole league screen, over which it fades in. */
export function LegacyLeagueLoadingView(props: LegacyLeagueLoadingViewProps) {
  const { secondaryBackgroundColor: backgroundColor } = useGetTheme();
  const Shapes = pickShapes(props);
  return (
    <FadingSkeleton style={{ backgroundColor }} triggerFadeOut={props.triggerFadeOut}>
      <Shapes {...props} />
    </FadingSkeleton>
  );
}

/**
 * The order counts: after the draft each sport gets the matchup, even 'cbb', which has a pool of
 * its own before it. It returns components defined at module level, so the same props give the
 * same type and React keeps what is mounted; one made here on each call would be mounted anew each
 * time.
 */
function pickShapes({ isPostDraft, sport }: LegacyLeagueLoadingViewProps) {
  if (isPostDraft) return Matchup;
  if (sport === 'cbb') return BracketPool;
  return isLeagueOfLegends(sport) ? LegendsLobby : SetUp;
}

/**
 * The header is shown for 'nfl' alone, so showMascots changes nothing in other sports. With a
 * status bar of 44 it is 278 high with the stadium and 130 without.
 */
function Matchup({ sport, showMascots }: LegacyLeagueLoadingViewProps) {
  const { leagueBackgroundColor: backgroundColor } = useGetTheme();
  const statusBar = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  const header = showMascots ? (
    <StadiumBackground height={234 + statusBar} isAbsolute={false} showVideo={false} />
  ) : (
    <View style={{ height: 86 + statusBar }} />
  );
  return (
    <View renderToHardwareTextureAndroid style={[styles.fill, { backgroundColor }]}>
      {sport === 'nfl' && header}
      <View style={styles.matchup}>
        <MatchupShapes borderRadius={4} height={76} markColor={backgroundColor} />
      </View>
    </View>
  );
}

/**
 * A hook, so it has to be called at the top of a component. Callers nest these arrays in their
 * own, and React Native lets the later style win: in SetUp the box turns the block's bottom margin
 * of 25 into 24 and its radius of 8 into 4.
 */
function useBlocks() {
  const theme = useGetTheme();
  return {
    page: [styles.fill, styles.page, { backgroundColor: theme.primaryBackgroundColor }],
    block: [styles.block, { backgroundColor: theme.secondaryBackgroundColor }],
  };
}

function BracketPool() {
  const { page, block } = useBlocks();
  return (
    <View style={[page, { paddingTop: 135 }]}>
      <View style={[block, { height: 135 }]} />
      <View style={[block, { height: 800 }]} />
    </View>
  );
}

/**
 * The constant tuples fit the pairs of width and height that PortraitRow takes; legendsLines(60,
 * 130) gives [60, 14] and [130, 10].
 */
const legendsLines = (title: number, text: number) =>
  [
    [title, 14],
    [text, 10],
  ] as const;

function LegendsLobby() {
  const { page, block } = useBlocks();
  return (
    <View style={page}>
      <View style={[block, { height: 146 }]}>
        <PortraitRow circle={20} lines={legendsLines(180, 140)} />
      </View>
      <View style={[block, { height: 800, gap: 36 }]}>
        <Bar borderRadius={50} height={48} />
        <PortraitRow circle={20} lines={legendsLines(60, 130)} />
      </View>
    </View>
  );
}

function SetUp() {
  const { page, block } = useBlocks();
  return (
    <View style={[page, { paddingTop: 24 }]}>
      <Row style={styles.progress}>
        {repeat(3, () => (
          <RoundShape size={32} />
        ))}
      </Row>
      {repeat(4, () => (
        <View style={[block, styles.box]}>
          <PortraitRow circle={24} lines={BOX_HEADING} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  matchup: { paddingHorizontal: 10 },
  page: { paddingHorizontal: 16 },
  block: { marginBottom: 25, paddingHorizontal: 16, paddingTop: 20, borderRadius: 8 },
  progress: { height: 94.5, justifyContent: 'space-between', marginTop: 8, marginHorizontal: 16 },
  box: { height: 159, marginBottom: 24, paddingHorizontal: 18, paddingTop: 18, borderRadius: 4 },
});
