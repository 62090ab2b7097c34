/*
 * Draws one side of a game: seed, logo, name and share, over a tint when this side is picked. The
 * pick at the first render is kept in state and compared with the current one, which decides
 * whether the tint fades in or is simply there. All props are plain values, so memo skips the
 * lines that a new pick elsewhere doesn't change.
 */
import { memo, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getImageUrl, TinyPicture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { SidePick } from './describe_side';

const TEAM_ROW_HEIGHT = 23;
const FADE = 150;

interface BracketMatchupTeamProps {
  /**
   * Missing while two teams still play for the place; the name then holds the letters of both, in
   * smaller type and clipped to one line.
   */
  team?: string;
  seed?: number;
  name: string;
  /** In per cent, how many chose this side. */
  share?: number;
  pick: SidePick;
}

/** One of a game's two lines. Without a name it stays empty. */
export const BracketMatchupTeam = memo(
  ({ team, seed, name, share, pick }: BracketMatchupTeamProps) => {
    const styles = themed.useThemedStyles();
    // Never updated, as it has no setter. A line that opens with 'none' and turns to 'this' fades
    // in; one that opens with 'this' shows its tint at once, even when it is deselected and chosen
    // again.
    const [firstPick] = useState(pick);
    return (
      <Row style={styles.row}>
        {pick === 'this' && <Chosen isNew={firstPick !== 'this'} />}
        {!!name && (
          <>
            <AppText style={styles.seed}>{seed}</AppText>
            {team && <TinyPicture size={14} uri={getImageUrl('school', { team })} />}
            <AppText
              // Each clipped text would make every step of a drag dearer.
              numberOfLines={team ? undefined : 1}
              style={[styles.name, !team && styles.twoNames, pick === 'other' && styles.quiet]}
            >
              {name}
            </AppText>
            {share !== undefined && <AppText style={styles.share}>{`${share}%`}</AppText>}
          </>
        )}
      </Row>
    );
  },
);

/** What is chosen while one looks fades in; a whole bracket that opens doesn't. */
function Chosen({ isNew }: { isNew: boolean }) {
  const styles = themed.useThemedStyles();
  const tint = (
    <View style={[StyleSheet.absoluteFill, styles.chosen]}>
      <View style={styles.strip} />
    </View>
  );
  return isNew ? <FadesIn>{tint}</FadesIn> : tint;
}

/**
 * A component of its own, so that the animation's hook runs only for a tint that fades and starts
 * anew each time one is mounted.
 */
function FadesIn({ children }: { children: ReactNode }) {
  const opacity = useAnimatedFromZero(1, FADE);
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>;
}

/**
 * The tint appends 24 as alpha, 36 of 255 or about 14%, so the theme's orange must be a six-digit
 * hex colour. The seed's fixed width lines up the names of both rows.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { height: TEAM_ROW_HEIGHT, gap: 5, paddingLeft: 6, paddingRight: 6 },
  chosen: { borderRadius: 3, backgroundColor: `${theme.orange}24` },
  strip: {
    width: 3,
    height: '100%',
    borderTopLeftRadius: 3,
    borderBottomLeftRadius: 3,
    backgroundColor: theme.orange,
  },
  seed: {
    ...Fonts.Styles.Caption1,
    width: 13,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  name: { ...Fonts.Styles.Body3Bold, flex: 1, minWidth: 0, color: theme.primaryText },
  twoNames: { fontSize: 9, letterSpacing: -0.4 },
  quiet: { color: theme.secondaryText },
  share: {
    ...Fonts.Styles.Caption1,
    fontVariant: ['tabular-nums'],
    color: theme.gray200,
  },
}));
