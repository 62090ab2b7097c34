/*
 * Draws the head of an open game as three columns: a section for each team and, between them, how
 * the game stands. `describeScoreItem` turns the raw game into one `ScoreItem`, and all three
 * columns read that same object, so they agree on phase and points. One component serves both
 * teams and mirrors itself for the home side, and each section looks its team up below the
 * `GameTeams` wrapper, which is given the sport. Only the status word, the game's id and its sport
 * are still taken from the raw game.
 */
import { StyleSheet, View } from 'react-native';
import { describeScoreItem, type ScoreItem, type ScoreItemSide, type Side } from '@/rules/games';
import type { Game } from '@/state/score';
import { SidewaysGradient } from '@/ui/decoration';
import { Icon } from '@/ui/icons';
import { ChangeGlow } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted, upperFirst } from '@/utils/text';
import { GameTeams, useGameTeam } from './game_teams';
import { formatStart } from './start_time';
import { TeamMark } from './team_mark';
import { TeamNameText } from './team_name_text';

/** The head of an open game: guests at the left, hosts at the right, and between them how it stands. */
export function ScoreItemDetailBanner({ score }: { score: Game }) {
  const styles = themed.useThemedStyles();
  const item = describeScoreItem(score);
  return (
    <GameTeams sport={score.sport}>
      <View style={styles.banner}>
        <TeamSection item={item} score={score} side="away" />
        <Standing item={item} status={score.status} />
        <TeamSection item={item} score={score} side="home" />
      </View>
    </GameTeams>
  );
}

interface TeamSectionProps {
  item: ScoreItem;
  score: Game;
  side: Side;
}

/**
 * Laid out for the guests and turned round for the hosts: the rows reverse, the gradient's colours
 * swap and the paddings trade places. The points thus stay at the outer edge, and the winner's
 * caret, nearer the middle, points outwards at them on both sides. The name gets a copy of the
 * side with `isHot` off, while the points use the real flag, whose colour comes last and so beats
 * the loser's. Keying the glow by game makes it start afresh for another game.
 */
function TeamSection({ item, score, side: key }: TeamSectionProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, mint } = useAppTheme();
  const side: ScoreItemSide = item.sides[key];
  // The fallback keeps the strings built from `color` below valid when a team has no colour;
  // otherwise they would begin with "undefined".
  const { shortName, abbreviation, color = backgroundCard } = useGameTeam(side.team);
  const isMuted = item.phase === 'off' || side.isLoser;
  const isRight = key === 'home';
  const flow = isRight && styles.flipped;
  // Two hex digits of alpha are appended, so the team's colour has to be in the six-digit form:
  // `#112233` becomes `#112233b3`, about 70 percent opaque, and `#11223300`, fully clear.
  const [shade, clear] = [`${color}b3`, `${color}00`];
  return (
    <View style={styles.section}>
      <SidewaysGradient
        colors={isRight ? [clear, shade] : [shade, clear]}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={[styles.backdrop, isRight ? styles.atLeft : styles.atRight]}>
        <AppText color={color} numberOfLines={1} style={styles.letters}>
          {abbreviation}
        </AppText>
      </View>
      <View style={[styles.content, isRight ? styles.rightContent : styles.leftContent]}>
        <View style={[styles.line, styles.nameLine, flow]}>
          {side.rank && <AppText style={styles.quiet}>{side.rank}</AppText>}
          <TeamNameText
            isMuted={isMuted}
            numberOfLines={2}
            side={{ ...side, isHot: false }}
            style={[styles.name, isRight && styles.rightName]}
          >
            {shortName || 'TBD'}
          </TeamNameText>
        </View>
        <View style={[styles.line, flow]}>
          {side.points === undefined ? (
            <AppText style={styles.record}>{side.record}</AppText>
          ) : (
            <View>
              <AppText style={[styles.points, isMuted && styles.loser, side.isHot && styles.hot]}>
                {side.points}
              </AppText>
              <ChangeGlow key={score.game_id} of={String(side.points)} />
            </View>
          )}
          {(side.mark || side.timeouts !== undefined) && (
            <View style={styles.extras}>
              <TeamMark side={side} size={16} />
              {side.timeouts !== undefined && <Timeouts left={side.timeouts} />}
            </View>
          )}
          {item.phase === 'over' && !side.isLoser && (
            <View aria-label="Winner" role="img">
              <Icon color={mint} name={isRight ? 'caret-forward' : 'caret-back'} size={16} />
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Each number is both a dot's key and the count it is compared with.
 */
const TIMEOUTS = [1, 2, 3];

/**
 * With 2 left, dots 1 and 2 stay white and dot 3 turns grey, because 3 > 2. At 0 all are grey. A
 * count above 3 still draws three dots, though the label is built from the real number.
 */
function Timeouts({ left }: { left: number }) {
  const styles = themed.useThemedStyles();
  return (
    <View aria-label={`${counted(left, 'timeout')} left`} role="img" style={styles.timeouts}>
      {TIMEOUTS.map((number) => (
        <View key={number} style={[styles.timeout, number > left && styles.taken]} />
      ))}
    </View>
  );
}

/**
 * The first line shrinks once it has more than five characters: "12:00" and "FINAL" keep size 16,
 * "10:30 PM" drops to 12. When the game is off, that style comes last and its 11 wins over both.
 * An empty or absent second line draws nothing.
 */
function Standing({ item, status }: { item: ScoreItem; status: string }) {
  const styles = themed.useThemedStyles();
  const [first, second] = describeStanding(item, status);
  return (
    <View style={styles.standing}>
      <AppText
        numberOfLines={1}
        style={[styles.time, first.length > 5 && styles.long, item.phase === 'off' && styles.off]}
      >
        {first}
      </AppText>
      {!!second && <AppText style={styles.period}>{second}</AppText>}
      {item.channel && <AppText style={styles.channel}>{item.channel}</AppText>}
    </View>
  );
}

/**
 * The checks for the other phases come first, so the last line deals with a live game. With
 * `bases` the situation takes the clock's place; with a time, "4:12" goes above "3rd"; with
 * neither, the period stands alone.
 */
function describeStanding(item: ScoreItem, status: string): [string, string?] {
  const { phase, period, time, ending, bases, situation } = item;
  if (phase === 'ahead') return [formatStart(item, 'h:mm A')];
  if (phase === 'over') return ['FINAL', ending];
  if (phase === 'off') return [upperFirst(status), period];
  return bases ? [period, situation] : time ? [time, period] : [period];
}

/**
 * Paddings of a section towards the middle column and towards the screen's edge; the left and
 * right content use them in opposite order.
 */
const INNER = 28;
const OUTER = 16;

/**
 * Two sections of 42 percent leave 16 for the middle, about 60 of a width of 375, which is why its
 * text must be small. `record` and `points` share a line height of 52, so the row is equally tall
 * whether it shows a record or a score.
 */
const themed = createThemedStyleSheet((theme) => ({
  banner: { height: 92, flexDirection: 'row', overflow: 'hidden' },
  section: { width: '42%', overflow: 'hidden' },
  content: { flex: 1, justifyContent: 'center' },
  leftContent: { paddingLeft: OUTER, paddingRight: INNER },
  rightContent: { paddingLeft: INNER, paddingRight: OUTER },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flipped: { flexDirection: 'row-reverse' },
  backdrop: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', opacity: 0.3 },
  atLeft: { left: 0 },
  atRight: { right: 0 },
  letters: {
    fontFamily: Fonts.DRUK_SUPERITALIC,
    fontSize: 88,
    // In a lower line, iPhones cut their tops off.
    lineHeight: 97,
    transform: [{ skewX: '-12deg' }],
  },
  // A long name's second line stands out of it evenly, so that both scores keep their height.
  nameLine: { height: 15 },
  name: { ...Fonts.Styles.Body3Bold, lineHeight: 13, flexShrink: 1 },
  rightName: { textAlign: 'right' },
  quiet: { ...Fonts.Styles.Caption1, color: theme.gray300 },
  points: { fontFamily: Fonts.OSWALD_BOLD, fontSize: 44, lineHeight: 52, color: theme.white },
  loser: { color: theme.secondaryText },
  hot: { color: theme.salmon },
  record: {
    fontFamily: Fonts.OSWALD_MEDIUM,
    fontSize: 20,
    lineHeight: 52,
    color: theme.secondaryText,
  },
  extras: { alignItems: 'center', justifyContent: 'center', gap: 6, minWidth: 20 },
  timeouts: { flexDirection: 'row', justifyContent: 'space-between', width: 20 },
  timeout: { width: 4, height: 4, borderRadius: 2, backgroundColor: theme.white },
  taken: { backgroundColor: theme.gray500 },
  standing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  time: { fontFamily: Fonts.INTER_BOLD, fontSize: 16, color: theme.primaryText },
  long: { fontSize: 12 },
  off: { fontSize: 11, color: theme.salmon },
  period: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  channel: { ...Fonts.Styles.Overline, color: theme.secondaryText },
}));
