/*
 * Turns the stats of one game into a tag at the edge of its row. The position selects a goal,
 * whose key tells whether this player holds the bonus and whose time_stat_key tells when he
 * reached it. The season and week in the store decide whether he is called the winner or still the
 * leader. A press flips one local flag, which both raises the tag and widens it from a stub to the
 * full line with icon, time and goal.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { useAppSelector } from '@/core/store';
import { hasFastFive, LCS_FAST_FIVE_STATS } from '@/rules/lol';
import type { StatMap } from '@/rules/scoring';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { formatGoalTime } from './goal_time';

interface LolFastFivePlayerIndicatorProps {
  leagueId: string;
  week: number;
  /**
   * Lowered before the goal is looked up, so its case doesn't matter there; the icon gets it as it
   * stands.
   */
  position: string;
  /** Those of one game. */
  stats: StatMap | null | undefined;
  /**
   * Mirrors the tag: it hangs out on the right, and the order of the row, the gradient, the
   * label's turn and the text's side follow.
   */
  flipped: boolean;
}

/**
 * Tells that a player was the first of his position to reach its goal in a game. It lies behind the
 * game's row with only its edge in sight, and comes to the front at a press.
 */
export function LolFastFivePlayerIndicator(props: LolFastFivePlayerIndicatorProps) {
  const { leagueId, week, position, stats, flipped } = props;
  const styles = themed.useThemedStyles();
  const { purple } = useAppTheme();
  const [isInFront, setIsInFront] = useState(false);
  const league = useLeagueValue(leagueId, (held) => held);
  // With a week of 3, a present week of 3 still gives a leader, and 4 gives a winner. A league of
  // another season than the present one counts as over whatever the week. The empty object keeps
  // the destructuring from throwing while the sport has no entry.
  const isOver = useAppSelector(({ sportInfo }) => {
    const { season, week: presentWeek } = sportInfo[league?.sport ?? ''] ?? {};
    return season !== league?.season || presentWeek > week;
  });
  const goal = LCS_FAST_FIVE_STATS[position.toLowerCase()];
  // A stat of 0 hides the tag just as a missing one does. The check has to follow the hooks, so
  // that their order stays the same when the stat turns up later.
  if (!goal || !league || !hasFastFive(league) || !stats?.[goal.key]) return null;

  // In a reversed row the first child, the edge with the label, lies at the right, so the children
  // keep one order for both sides.
  const line = [styles.line, flipped && styles.flipped];
  // The points come from the league's own settings under the goal's key: a setting of 2 gives
  // "Winner • +2". Below, the time goes in front, as in "5:05 • Winner • +2", and an unknown time
  // is an empty text that the filter drops along with its dot.
  const standing = isOver
    ? `Winner • +${league.scoring_settings?.[goal.key] ?? ''}`
    : 'Current Leader';
  return (
    <Touchable
      activeOpacity={1}
      aria-expanded={isInFront}
      onPress={() => setIsInFront(!isInFront)}
      style={[
        styles.tag,
        flipped ? styles.fromRight : styles.fromLeft,
        isInFront && styles.inFront,
      ]}
    >
      <LinearGradient
        colors={flipped ? ['#4c50c0', purple] : [purple, '#4c50c0']}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={[
          line,
          styles.content,
          !isInFront && styles.tucked,
          !isInFront && flipped && styles.atRight,
        ]}
      >
        <FixedTextSize>
          <View style={styles.edge}>
            <AppText style={[styles.label, flipped && styles.turned]}>FAST FIVE</AppText>
          </View>
          {isInFront && (
            <>
              <Picture size={20} source={getLolPositionIcon(position)} tintColor="#ffffff" />
              <View style={styles.texts}>
                <TightText style={[styles.time, flipped && styles.right]}>
                  {[formatGoalTime(stats[goal.time_stat_key]), standing]
                    .filter(Boolean)
                    .join(' • ')}
                </TightText>
                <TightText style={[styles.goal, flipped && styles.right]}>
                  {goal.description}
                </TightText>
              </View>
            </>
          )}
        </FixedTextSize>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * Also the width of the label, whose length runs along the tag's height once it is turned by 90
 * degrees.
 */
const HEIGHT = 40;
/**
 * How far the tag reaches out beyond the row. The edge is just as wide, so it is what stays in
 * sight; a tucked tag is 24 wide, and the other 12 lie behind the row.
 */
const OVERHANG = 12;

/**
 * Where styles are combined, a later transform replaces the earlier one as a whole, so a turned
 * label stands at 90 degrees and not at -90 plus 90.
 */
const themed = createThemedStyleSheet((theme) => ({
  tag: { position: 'absolute', top: 2, height: HEIGHT },
  fromLeft: { left: -OVERHANG, right: 0 },
  fromRight: { left: 0, right: -OVERHANG },
  inFront: { zIndex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flipped: { flexDirection: 'row-reverse' },
  content: { height: HEIGHT, borderRadius: 6, overflow: 'hidden' },
  // Through the rounded corners of what lies over it, the whole of it would show.
  tucked: { width: 2 * OVERHANG },
  atRight: { alignSelf: 'flex-end' },
  edge: { width: OVERHANG, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: {
    width: HEIGHT,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 7,
    lineHeight: 10,
    textAlign: 'center',
    color: theme.white,
    transform: [{ rotate: '-90deg' }],
  },
  turned: { transform: [{ rotate: '90deg' }] },
  texts: { flex: 1, minWidth: 0 },
  time: {
    ...Fonts.Styles.Body3Bold,
    fontSize: 11,
    lineHeight: 16,
    color: theme.white,
    fontVariant: ['tabular-nums'],
  },
  goal: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.white },
  right: { textAlign: 'right' },
}));
