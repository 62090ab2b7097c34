/*
 * Draws a game as a low pill for a sideways strip, its width depending on status, sport and
 * whether it is the open game. `ScoreItemPill` skips a missing score and wraps the rest in
 * `GameTeams`; `Pill` makes the frame and settles what a press does; `Content` puts the teams at
 * both ends and picks the middle by phase. A sport without a layout of its own gets an empty frame
 * with a spoken label.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isBasketball, isFootball } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { describeScoreItem, type ScoreItem, type ScoreItemSide } from '@/rules/games';
import type { Game } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs, getNow } from '@/utils/dates';
import { useGamePress } from '../open_game';
import { GameTeams, useGameTeam } from './game_teams';
import { SideLogo } from './side_logo';
import { formatStart, formatStartDay } from './start_time';

interface ScoreItemPillProps {
  score?: Game;
  /** Stands for the game that is open. */
  active?: boolean;
  disabled?: boolean;
  /** In place of opening the game. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface PillState {
  active?: boolean;
}

/**
 * Decides whether `Content` is drawn. Other sports get a bare pill 120 wide, labelled with the two
 * team codes, as in "A @ B".
 */
const hasPill = (sport: string) => isFootball(sport) || isBasketball(sport) || sport === 'mlb';

/** Known before it is drawn, so that a strip can be scrolled to any pill. */
export function getItemWidth(score: Game | undefined, { active = false }: PillState = {}): number {
  // `ScoreItemPill` draws nothing without a score, so such an entry must add nothing to a sum of
  // widths.
  if (!score) return 0;
  const { sport, status } = score;
  if (status === 'pre_game') return 120;
  if (status !== 'in_game') return 144;
  // From here on the game is in progress, the one status in which `active` matters. An open
  // football game shows just its period and manages with 120; a closed one needs 164 for clock,
  // down and distance. A change to what `LiveLines` shows has to be matched here.
  if (active) return isFootball(sport) || !hasPill(sport) ? 120 : 144;
  return isFootball(sport) ? 164 : 144;
}

/** A game on a strip, for the row of games above an open one. */
export const ScoreItemPill = memo(({ score, ...props }: ScoreItemPillProps) => {
  return (
    score && (
      <GameTeams sport={score.sport}>
        <Pill {...props} score={score} />
      </GameTeams>
    )
  );
});

function Pill({
  score,
  active = false,
  disabled,
  onPress,
  style,
}: ScoreItemPillProps & { score: Game }) {
  const styles = themed.useThemedStyles();
  // Called even when `onPress` replaces it, since hooks must run in the same order on every
  // render.
  const openGame = useGamePress(score);
  const { sport } = score;
  const isKnown = hasPill(sport);
  const { away, home } = describeScoreItem(score).sides;
  return (
    <Touchable
      accessibilityLabel={isKnown ? undefined : [away.team, home.team].join(' @ ')}
      activeOpacity={isKnown ? 0.9 : 0.85}
      aria-current={active || undefined}
      disabled={disabled}
      onPress={onPress ?? openGame}
      style={[styles.pill, { width: isKnown ? getItemWidth(score, { active }) : 120 }, style]}
    >
      {isKnown && <Content active={active} score={score} />}
    </Touchable>
  );
}

/**
 * Reads from left to right: guests, their points, the middle, the hosts' points, hosts. The middle
 * takes the room the others leave.
 */
function Content({ score, active }: { score: Game; active: boolean }) {
  const item = describeScoreItem(score);
  const { away, home } = item.sides;
  const isOff = item.phase === 'off';
  // For football the word stands alone, without the teams, so this return has to come before the
  // shared layout.
  if (isOff && isFootball(score.sport)) return <CanceledText status={score.status} />;
  // A game that is off shows no points even if it has some, and one that hasn't begun would
  // otherwise show 0 on both sides through the fallback in `ScoreText`.
  const hasPoints = !isOff && score.status !== 'pre_game';
  return (
    <>
      <TeamAvatar side={away} sport={score.sport} />
      {hasPoints && <ScoreText side={away} />}
      {isOff ? (
        <CanceledText status={score.status} />
      ) : item.phase === 'over' ? (
        <FinalText ending={item.ending} />
      ) : item.phase === 'ahead' ? (
        <StartDateAndTime item={item} />
      ) : (
        <LiveLines active={active} item={item} score={score} />
      )}
      {hasPoints && <ScoreText side={home} />}
      <TeamAvatar side={home} sport={score.sport} />
    </>
  );
}

/**
 * The logo carries no text, so the label names the team, or says TBD while there is no name.
 */
const TeamAvatar = ({ sport, side }: { sport: string; side: ScoreItemSide }) => {
  const { name } = useGameTeam(side.team);
  return (
    <View aria-label={name || 'TBD'} role="img" style={layout.avatar}>
      <SideLogo sport={sport} team={side.team} width={20} />
    </View>
  );
};

/**
 * A game under way may not have points yet, and then shows 0. The hot colour comes last and wins
 * over the loser's.
 */
function ScoreText({ side }: { side: ScoreItemSide }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText style={[styles.points, side.isLoser && styles.quiet, side.isHot && styles.hot]}>
      {side.points ?? 0}
    </AppText>
  );
}

/**
 * An ending of "OT" gives "F/OT"; without one the full word is used.
 */
function FinalText({ ending }: Pick<ScoreItem, 'ending'>) {
  const styles = themed.useThemedStyles();
  return <AppText style={styles.middle}>{ending ? `F/${ending}` : 'FINAL'}</AppText>;
}

function CanceledText({ status }: { status: string }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText numberOfLines={1} style={[styles.middle, styles.hot]}>
      {status.toUpperCase()}
    </AppText>
  );
}

/**
 * Compares calendar days, not hours: at 23:00 on October 10, a game at 13:00 the next day is 14
 * hours off and still reads "OCT 11".
 */
const formatShortDay = (start: dayjs.ConfigType) =>
  dayjs(start).isSame(getNow(), 'day') ? 'TODAY' : dayjs(start).format('MMM D').toUpperCase();

/**
 * The day's selector ignores the state and looks at the clock. It returns a string, so store
 * changes that leave the label as it was cause no new render.
 */
function StartDateAndTime({ item }: { item: ScoreItem }) {
  const styles = themed.useThemedStyles();
  // Read here, the first change after midnight brings the new day.
  const day = useAppSelector(() => formatStartDay(item, formatShortDay));
  return (
    <View style={layout.lines}>
      <AppText numberOfLines={1} style={styles.day}>
        {day}
      </AppText>
      <AppText ellipsizeMode="clip" numberOfLines={1} style={styles.second}>
        {formatStart(item, 'h:mm a')}
      </AppText>
    </View>
  );
}

interface LiveLinesProps {
  score: Game;
  item: ScoreItem;
  active: boolean;
}

function LiveLines({ score, item, active }: LiveLinesProps) {
  const styles = themed.useThemedStyles();
  const { down, distance } = score.metadata ?? {};
  const isOfFootball = isFootball(score.sport);
  const period = item.period === 'Halftime' ? 'HALF' : item.period;
  // Returns early so that the text fits the narrower width `getItemWidth` gives this case.
  if (active && isOfFootball) {
    return <AppText style={[styles.middle, styles.quiet]}>{period}</AppText>;
  }
  const isHot = item.sides.away.isHot || item.sides.home.isHot;
  // "3rd" and "4:12" become "3rd - 4:12"; filtering out empty parts avoids a dangling dash. A
  // distance of 0 still counts, since only null and undefined are ruled out, while a missing down
  // drops the second line. In other sports `bases` decides between situation and clock.
  const [first, second] = isOfFootball
    ? [
        [period, item.time].filter(Boolean).join(' - '),
        down && distance != null && `${down} & ${distance}`,
      ]
    : [period, item.bases ? item.situation : item.time];
  return (
    <View style={layout.lines}>
      <AppText numberOfLines={1} style={styles.first}>
        {first}
      </AppText>
      {!!second && (
        <AppText
          numberOfLines={1}
          style={[styles.second, item.bases && styles.outs, isHot && styles.hot]}
        >
          {second}
        </AppText>
      )}
    </View>
  );
}

const layout = StyleSheet.create({
  avatar: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lines: { flex: 1, alignItems: 'center', marginHorizontal: 2 },
});

/**
 * A coming game's pill of 120 loses 8 to padding and 48 to the avatars, which leaves 64 for day
 * and hour. Points don't shrink and take at least 20 each with their margins, so a long middle
 * text is cut before a score is.
 */
const themed = createThemedStyleSheet((theme) => ({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  points: {
    fontFamily: Fonts.OSWALD_MEDIUM,
    fontSize: 14,
    minWidth: 12,
    flexShrink: 0,
    marginHorizontal: 4,
    textAlign: 'center',
    color: theme.primaryText,
  },
  quiet: { color: theme.secondaryText },
  hot: { color: theme.salmon },
  middle: { ...Fonts.Styles.Caption1Bold, flex: 1, textAlign: 'center', color: theme.gray200 },
  first: { ...Fonts.Styles.Caption1Bold, color: theme.gray200 },
  second: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  outs: { color: theme.gray200 },
  day: { ...Fonts.Styles.Overline, color: theme.gray200 },
}));
