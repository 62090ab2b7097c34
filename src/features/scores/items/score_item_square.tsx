/*
 * Draws a game as a small tile: two team rows above a strip of two status lines. `ScoreItemSquare`
 * looks the sport up in `KINDS` and draws nothing without a score or an entry there. `Tile` then
 * settles whether it can be pressed, `TeamRow` estimates how much width is left for a name and
 * sizes it to that, and `BottomContent` shares time, situation, channel and special states between
 * its lines. `isNarrow` runs through all of them, changing width, press and wording together.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BySport } from '@/constants/sports';
import { isCollege } from '@/constants/sports';
import { describeScoreItem, type ScoreItem, type ScoreItemSide } from '@/rules/games';
import type { Game } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { upperFirst } from '@/utils/text';
import { useGamePress } from '../open_game';
import { FieldVisualization } from './field_visualization';
import { GameTeams, useGameTeam } from './game_teams';
import { SideLogo } from './side_logo';
import { formatStart } from './start_time';
import { TeamMark } from './team_mark';
import { fitTextSize, TeamNameText } from './team_name_text';

interface ScoreItemSquareProps {
  score?: Game;
  /** College teams then have none, others show their letters. */
  hideTeamLogo?: boolean;
  /** In place of opening the game. */
  onPress?: () => void;
  /** For a strip of the picks, where it stands in a button: narrower, with room over its lower edge. */
  isNarrow?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface TileKind {
  /** Whether a press opens the game by itself. */
  opens: boolean;
  /** Whether teams are called by their codes, and not by the letters that are usual for them. */
  usesCodes?: boolean;
}

/**
 * A sport with `opens: false` still gets a tile, but it reacts to presses only if the caller hands
 * in `onPress`.
 */
const KINDS: BySport<TileKind> = {
  nfl: { opens: true },
  cfb: { opens: true },
  nba: { opens: true },
  cbb: { opens: true },
  mlb: { opens: true, usesCodes: true },
  nhl: { opens: false },
};

/**
 * The widths serve both the styles and the name's size in `TeamRow`, so changing one here keeps
 * the two in step.
 */
export const TILE_WIDTH = 104;
export const NARROW_TILE_WIDTH = 88;
export const TILE_HEIGHT = 96;

/**
 * Padding at each side of a team row; `TeamRow` subtracts it twice when it works out the room for
 * a name.
 */
const SIDES = 8;
const NAME_SIZES = { least: 9, most: 12, letterWidth: 0.8 };

/** A game as a small tile, for lists that run sideways. */
export const ScoreItemSquare = memo(({ score, ...props }: ScoreItemSquareProps) => {
  const kind = score && KINDS[score.sport];
  return (
    kind && (
      <GameTeams sport={score.sport}>
        <Tile {...props} kind={kind} score={score} />
      </GameTeams>
    )
  );
});

interface TileProps extends ScoreItemSquareProps {
  score: Game;
  kind: TileKind;
}

/**
 * The rows are keyed by position, which stays unique even when both teams are still undecided.
 */
function Tile({ score, kind, hideTeamLogo = false, onPress, isNarrow, style }: TileProps) {
  const styles = themed.useThemedStyles();
  const openGame = useGamePress(score);
  const item = describeScoreItem(score);
  const isOff = item.phase === 'off';
  // The caller's handler always wins. Without one, a narrow tile gets no press of its own, so that
  // the button around it receives the touch.
  const press = onPress ?? (kind.opens && !isNarrow ? openGame : undefined);
  // Without a handler the frame is a plain `View`, which is why the press props below are spread
  // in only when there is one.
  const Frame = press ? Touchable : View;
  return (
    <Frame
      {...(press && { activeOpacity: 0.9, onPress: press })}
      style={[styles.tile, isNarrow && styles.narrow, style]}
    >
      <View style={styles.teams}>
        {([item.sides.away, item.sides.home] as const).map((side, index) => (
          <TeamRow
            hideTeamLogo={hideTeamLogo}
            isNarrow={isNarrow}
            isOff={isOff}
            key={index}
            side={side}
            sport={score.sport}
            usesCode={kind.usesCodes}
          />
        ))}
      </View>
      <BottomContent isNarrow={isNarrow} item={item} status={score.status} />
    </Frame>
  );
}

interface TeamRowProps {
  sport: string;
  side: ScoreItemSide;
  isOff: boolean;
  usesCode?: boolean;
  hideTeamLogo: boolean;
  isNarrow?: boolean;
}

/**
 * The name's size is set from estimated widths, not from measured ones, so the numbers below have
 * to follow the styles: a wider logo, gap or font needs a new estimate.
 */
function TeamRow({ sport, side, isOff, usesCode, hideTeamLogo, isNarrow }: TeamRowProps) {
  const styles = themed.useThemedStyles();
  const { abbreviation } = useGameTeam(side.team);
  const isMuted = isOff || side.isLoser;
  // `||` also passes over an empty string, so an undecided team reads TBD.
  const name = (usesCode ? side.team : abbreviation) || 'TBD';
  const hasLogo = !(hideTeamLogo && isCollege(sport));
  const { points, record = '' } = side;
  // Estimates what stands at the right end: 5 for each character of a record, 7 for each digit of
  // the points. "10-2" takes 20, a score of 24 takes 14.
  const end = points === undefined ? 5 * record.length : 7 * `${points}`.length;
  // The logo's 20 are its width of 16, its margin of 2 and the row's gap of 2. With a logo, no
  // rank, no mark and 24 points, this comes to 20 + 14 + 2 = 36.
  const taken = (hasLogo ? 20 : 0) + (side.rank ? 13 : 0) + (side.mark ? 16 : 0) + end + 2;
  const width = isNarrow ? NARROW_TILE_WIDTH : TILE_WIDTH;
  // Continuing with 36 taken, a normal tile leaves 104 - 16 - 36 = 52 for the name, a narrow one
  // 88 - 16 - 36 = 36.
  const fontSize = fitTextSize(name, width - 2 * SIDES - taken, NAME_SIZES);
  return (
    <View style={styles.team}>
      {hasLogo && (
        <View style={styles.logo}>
          <SideLogo hideTeamLogo={hideTeamLogo} sport={sport} team={side.team} width={16} />
        </View>
      )}
      {side.rank && <AppText style={styles.rank}>{side.rank}</AppText>}
      <TeamNameText isMuted={isMuted} side={side} style={[styles.name, { fontSize }]}>
        {name}
      </TeamNameText>
      {points === undefined ? (
        <AppText numberOfLines={1} style={styles.record}>
          {record}
        </AppText>
      ) : (
        <>
          <View style={styles.mark}>
            <TeamMark side={side} />
          </View>
          <AppText style={[styles.points, isMuted && styles.muted, side.isHot && styles.hot]}>
            {points}
          </AppText>
        </>
      )}
    </View>
  );
}

interface BottomContentProps {
  item: ScoreItem;
  status: string;
  isNarrow?: boolean;
}

/** The lower part: two lines, of which the first has something at its right too. */
function BottomContent({ item, status, isNarrow }: BottomContentProps) {
  const styles = themed.useThemedStyles();
  const { phase, period, bases } = item;
  // Where the ball lies has no room in a narrow one: "1st & 10".
  const situation = isNarrow ? item.situation?.split(' @ ')[0] : item.situation;
  // One hot side is enough. It colours the situation only where that stands in the second line.
  const isHot = item.sides.away.isHot || item.sides.home.isHot;
  // "1st & 10 @ HOU 31" still fits; a college's four letters don't.
  const isLong = / [A-Z]{4,}/.test(situation ?? '');
  // Beside the hour, a narrow one has no room for it.
  const channel = <AppText style={styles.channel}>{item.channel}</AppText>;
  // Either false or the word itself, which goes where there is room: into the first line if the
  // game has no period, otherwise into the second, so that the first can still tell when play
  // stopped.
  const offWord = phase === 'off' && <AppText style={styles.off}>{upperFirst(status)}</AppText>;
  // In the second line the first match wins: the off word, a delay, the bases, a narrow tile's
  // channel before the start, and last the situation. With `bases`, the drawing takes that place
  // and the situation moves up to the first line, where it displaces the channel.
  return (
    <View style={[styles.status, isNarrow && styles.raised]}>
      <View style={styles.line}>
        {offWord && !period ? (
          offWord
        ) : (
          <AppText numberOfLines={1} style={styles.detail}>
            {describeTime(item)}
          </AppText>
        )}
        {bases ? <AppText style={styles.detail}>{situation}</AppText> : !isNarrow && channel}
      </View>
      <View style={styles.line}>
        {offWord && period ? (
          offWord
        ) : item.isDelayed ? (
          <AppText style={styles.delayed}>Delayed</AppText>
        ) : bases ? (
          <FieldVisualization bases={bases} size={18} />
        ) : isNarrow && phase === 'ahead' ? (
          channel
        ) : (
          <AppText
            numberOfLines={1}
            style={[styles.detail, isHot && styles.hot, isLong && styles.longSituation]}
          >
            {situation}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * What is neither ahead nor over ends at the last line, including a game that was called off after
 * it had a period. "3rd" and "4:12" give "3rd 4:12"; if the time is empty, `trim` removes the
 * space left behind.
 */
function describeTime(item: ScoreItem): string {
  const { phase, ending, period, time } = item;
  if (phase === 'ahead') return formatStart(item, 'h:mm a');
  if (phase === 'over') return ending ? `Final/${ending}` : 'Final';
  return `${period} ${time}`.trim();
}

/**
 * The status strip takes 44 of the tile's 96, leaving 52 for the two team rows, 26 each. `raised`
 * replaces the strip's paddings of 4 and 4 by 0 and 9, which lifts both lines while their shared
 * height hardly changes, from 36 to 35.
 */
const themed = createThemedStyleSheet((theme) => ({
  tile: {
    width: TILE_WIDTH,
    height: TILE_HEIGHT,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  narrow: { width: NARROW_TILE_WIDTH },
  raised: { paddingTop: 0, paddingBottom: 9 },
  teams: { flex: 1, justifyContent: 'center' },
  team: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: SIDES,
    paddingVertical: 4,
  },
  logo: { width: 16, height: 16, borderRadius: 8, marginRight: 2 },
  rank: { alignSelf: 'flex-start', fontSize: 9, color: theme.gray300 },
  name: { ...Fonts.Styles.Body3Bold, flex: 1 },
  record: {
    fontFamily: Fonts.OSWALD_MEDIUM,
    fontSize: 10,
    letterSpacing: -0.25,
    color: theme.secondaryText,
  },
  points: { fontFamily: Fonts.OSWALD_BOLD, fontSize: 12, color: theme.primaryText },
  mark: { marginRight: 2 },
  muted: { color: theme.secondaryText },
  hot: { color: theme.salmon },
  // The theme's lavender, at 3 percent.
  status: { height: 44, paddingVertical: 4, backgroundColor: `${theme.lavender}08` },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 8,
  },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  longSituation: { fontSize: 9 },
  channel: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  delayed: { ...Fonts.Styles.Caption1, color: theme.yellow },
  off: { ...Fonts.Styles.Caption1, color: theme.salmon },
}));
