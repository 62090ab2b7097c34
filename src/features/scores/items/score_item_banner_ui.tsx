import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoreItemSide } from '@/rules/games';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { SidewaysGradient } from '@/ui/decoration';
import { Icon } from '@/ui/icons';
import { ChangeGlow, ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useGameTeam } from './game_teams';
import { SideLogo } from './side_logo';
import { TeamMark } from './team_mark';
import { TeamNameText } from './team_name_text';

/* What the card of a game is made of, in lists that run downwards. */

const Height = 88;

interface TeamRowProps {
  /** Changes with the game, so that another game's score isn't taken for news. */
  gameId: string;
  sport: string;
  side: ScoreItemSide;
  isOff: boolean;
  isOver: boolean;
}

/** One of the two rows at a banner's left, in its team's colour. */
function TeamRow({ gameId, sport, side, isOff, isOver }: TeamRowProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const { name, color = backgroundDark } = useGameTeam(side.team);
  const isMuted = isOff || side.isLoser;
  const shade = `${color}${isMuted ? '33' : '8c'}`;
  const { points } = side;
  return (
    <View style={styles.team}>
      <SidewaysGradient
        colors={[shade, `${color}00`]}
        stops={FADE}
        style={StyleSheet.absoluteFill}
      />
      <SideLogo sport={sport} team={side.team} width={28} />
      {side.rank && <AppText style={styles.rank}>{side.rank}</AppText>}
      <TeamNameText isMuted={isMuted} numberOfLines={2} side={side} style={styles.name}>
        {name || 'TBD'}
      </TeamNameText>
      {points === undefined ? (
        <AppText style={styles.record}>{side.record}</AppText>
      ) : (
        <>
          <TeamMark side={side} />
          <View>
            <AppText style={[styles.points, isMuted && styles.muted, side.isHot && styles.hot]}>
              {points}
            </AppText>
            <ChangeGlow key={gameId} of={String(points)} />
          </View>
        </>
      )}
      {isOver && !side.isLoser && <WinIndicator />}
    </View>
  );
}

const FADE = [0, 0.72] as const;

/** After the score of a side that hasn't lost. */
const WinIndicator = () => (
  <View aria-label="Winner" role="img" style={themed.useThemedStyles().winner}>
    <Icon color={useAppTheme().mint} name="caret-back" size={10} />
  </View>
);

/** The right part: how it stands, in the middle, or above what a `LivePart` tells. */
function RightContent({ line, children }: { line: ReactNode; children?: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.right}>
      <View style={styles.status}>{line}</View>
      {children}
    </View>
  );
}

function LivePart({ children }: { children: ReactNode }) {
  return <View style={themed.useThemedStyles().live}>{children}</View>;
}

/** The whole card. */
const Container = ({ style, ...props }: TouchableProps) => (
  <Touchable activeOpacity={0.9} {...props} style={[themed.useThemedStyles().banner, style]} />
);

/** The two rows at the left. */
function LeftContent({ children }: { children: ReactNode }) {
  return <View style={themed.useThemedStyles().left}>{children}</View>;
}

/** Stands in for a banner while its game or its teams are on their way. */
function LoadingPlaceholder() {
  const styles = themed.useThemedStyles();
  const { gray600 } = useAppTheme();
  const bar = (width: number, height = 12) => (
    <ShimmerPlaceholder borderRadius={4} color={gray600} height={height} width={width} />
  );
  return (
    <View aria-hidden style={styles.banner}>
      <View style={styles.left}>
        {[112, 88].map((width) => (
          <View key={width} style={styles.team}>
            <ShimmerPlaceholder borderRadius={14} color={gray600} height={28} width={28} />
            <View style={styles.name}>{bar(width)}</View>
            {bar(28, 20)}
          </View>
        ))}
      </View>
      <RightContent line={bar(64)}>
        <LivePart>{bar(96)}</LivePart>
      </RightContent>
    </View>
  );
}

export const ScoreItemBannerUI = {
  Height,
  Container,
  LeftContent,
  RightContent,
  LivePart,
  TeamRow,
  LoadingPlaceholder,
};

const themed = createThemedStyleSheet((theme) => ({
  banner: {
    height: Height,
    flexDirection: 'row',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  left: {
    width: '64%',
    gap: 1,
    borderRightWidth: 1,
    borderRightColor: theme.gray600,
    backgroundColor: theme.gray600,
  },
  team: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 8,
    paddingRight: 12,
    backgroundColor: theme.backgroundCard,
  },
  rank: { ...Fonts.Styles.Caption1, marginRight: -4, color: theme.gray300 },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, lineHeight: 17 },
  record: { fontFamily: Fonts.OSWALD_MEDIUM, fontSize: 12, color: theme.secondaryText },
  points: { fontFamily: Fonts.OSWALD_BOLD, fontSize: 24, lineHeight: 32, color: theme.primaryText },
  muted: { color: theme.secondaryText },
  hot: { color: theme.salmon },
  winner: { position: 'absolute', right: 1 },
  right: { flex: 1, paddingHorizontal: 12 },
  // Alone it takes the whole height; beside a live part it is left with these 34.
  status: { flexGrow: 1, flexBasis: 34, flexDirection: 'row', alignItems: 'center', gap: 4 },
  live: {
    flexGrow: 10_000,
    flexBasis: 0,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: theme.gray600,
  },
}));
