/*
 * Draws a football field with the newest play as an arc or an arrow and, while the game runs, the
 * ball's line, the first-down line and the down as text. Places are yards from the left goal line
 * until placeOnField turns them into x. Field works out the play's path from the plays and the
 * scoreboard, and PlayOnField nests what follows, such as the run after a catch or the run back,
 * as a child of what came before.
 */
import { View } from 'react-native';
import { sports } from '@/assets/catalogues/general/sports';
import type { Play } from '@/core/services';
import {
  type FootballPath,
  findFootballPath,
  formatDownAndDistance,
  getFieldProgress,
  type Scoreboard,
} from '@/rules/games';
import { Picture } from '@/ui/images';
import { PlayerImage } from '@/ui/player_image';
import { Path } from '@/ui/svg';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { GameTeams } from '../../items/game_teams';
import { FIELD_DEPTH, FootballField, MIDDLE, placeOnField } from './football_field';
import { PlayArc } from './play_arc';
import { ARROW_HEADS, RushArrow } from './rush_arrow';
import { useIsMoving } from './sight';
import { STRIP_HEIGHT, Stage, StageArt, useStage } from './stage';
import { useClubs } from './use_clubs';

export interface CastViewProps {
  width: number;
  /** The newest first. */
  plays: readonly Play[];
  gameMetadata: Scoreboard;
  gameId: string;
  gameStatus: string;
}

/**
 * The zero lies at the field's far edge; this leaves 6 below the near edge, and the rest of the
 * strip for arcs overhead.
 */
const ABOVE = STRIP_HEIGHT - FIELD_DEPTH - 6;

/** The football field with its newest play; the guests attack to the right. */
export function TavolenCastFieldPlays(props: CastViewProps & { textBackdropColor?: string }) {
  return (
    <GameTeams sport="nfl">
      <Field {...props} />
    </GameTeams>
  );
}

function Field(props: CastViewProps & { textBackdropColor?: string }) {
  const { width, plays, gameMetadata: board, gameStatus, textBackdropColor } = props;
  const { away, home } = useClubs(board);
  const play = plays.at(0);
  // When the scoreboard already gives the ball to the play's opponent, the ball's present place
  // goes along to findFootballPath.
  const hasChangedHands = !!play && board.possession === play.metadata?.opponent;
  const path =
    play &&
    findFootballPath(play, away.team, hasChangedHands ? placeBall(board, away.team) : undefined);
  // PlayOnField is keyed by play_id, so a new play mounts a fresh drawing instead of changing the
  // old one in mid-flight. Down stands outside the Stage and is placed by its own style.
  return (
    <>
      <Stage above={ABOVE} width={width}>
        <FootballField away={away} home={home} width={width} />
        {gameStatus === 'in_game' && <BallLines board={board} guests={away.team} />}
        {path && <PlayOnField isLive={gameStatus === 'in_game'} key={play.play_id} path={path} />}
      </Stage>
      {gameStatus === 'in_game' && <Down backdropColor={textBackdropColor} board={board} />}
    </>
  );
}

/** In yards from the left goal line. */
function placeBall(board: Scoreboard, guests?: string, ahead = 0): number | undefined {
  const progress = getFieldProgress(board);
  if (progress === undefined) return undefined;
  // Progress counts along the attack of whoever has the ball, so that of the hosts is mirrored. At
  // 30 with 10 to go, the guests' line is at 30 + 10 = 40, the hosts' at 100 - 30 - 10 = 60.
  return board.possession === guests ? progress + ahead : 100 - progress - ahead;
}

/** Where the ball lies, and how far it must go for a new first down. */
function BallLines({ board, guests }: { board: Scoreboard; guests?: string }) {
  const { aqua, yellow } = useAppTheme();
  const { width } = useStage();
  const ball = placeBall(board, guests);
  const toGain = placeBall(board, guests, board.distance);
  if (ball === undefined || toGain === undefined) return null;
  const draw = (place: number, color: string) => {
    const [far, near] = [0, FIELD_DEPTH].map((y) => placeOnField(width, place, y));
    return <Path d={`M${far} 0L${near} ${FIELD_DEPTH}`} stroke={color} strokeWidth={3} />;
  };
  // There is no first-down line at or past a goal line: guests at 95 with 10 to go would need 105.
  // The ball's line comes last and so lies on top where both meet.
  return (
    <StageArt>
      {!!board.distance && toGain > 0 && toGain < 100 && draw(toGain, yellow)}
      {draw(ball, aqua)}
    </StageArt>
  );
}

function Down({ board, backdropColor }: { board: Scoreboard; backdropColor?: string }) {
  const styles = themed.useThemedStyles();
  // Text without ' @ ' leaves place undefined and shows the down alone; an empty text splits into
  // one empty string and draws nothing.
  const [down, place] = formatDownAndDistance(board).split(' @ ');
  if (down.length < 2) return null;
  return (
    <View style={[styles.text, { backgroundColor: backdropColor }]}>
      <AppText style={[styles.down, board.red_zone && styles.hot]}>{down}</AppText>
      {!!place && <AppText style={styles.place}>{place}</AppText>}
    </View>
  );
}

const BALL = <Picture size={12} source={sports.nfl_filled} />;

/** A kick, a throw or a run, and the way that the other team then brought the ball back. */
function PlayOnField({ path, isLive }: { path: FootballPath; isLive: boolean }) {
  const { lilac, red, mint, lavender } = useAppTheme();
  const { width } = useStage();
  const animate = useIsMoving(isLive);
  const { isLeftToRight, from, thrownTo, kickedTo, to, returnedTo } = path;
  const x = (yards: number) => placeOnField(width, yards);
  const logoOf = (team?: string) => <PlayerImage sport="nfl" team={team} width={16} />;
  const own = { animate, teamLogo: logoOf(path.team) };
  const arc = { ...own, arcStartX: x(from), arcStartY: MIDDLE, arcEndY: MIDDLE };
  const run = (start: number, end: number, isToRight: boolean) => ({
    leftToRight: isToRight,
    svgArrowPath: ARROW_HEADS[isToRight ? 'right' : 'left'],
    rushStartX: x(start),
    rushStartY: MIDDLE,
    rushEndX: x(end),
    rushEndY: MIDDLE,
  });
  // Equal places count as forward, so a run without gain points the way the team attacks.
  const isForward = (start: number, end: number) => (isLeftToRight ? end >= start : end <= start);

  const runBack = returnedTo !== undefined && (
    <RushArrow
      {...run(to, returnedTo, !isLeftToRight)}
      animate={animate}
      svgPrimaryColor={red}
      teamLogo={logoOf(path.opponent)}
    />
  );
  // Comparing isForward with isLeftToRight gives the way really moved: for a team attacking left
  // from 60, a loss to 65 isn't forward, false equals false, and the arrow points right.
  const renderRun = (start: number) => (
    <RushArrow
      {...own}
      {...run(start, to, isForward(start, to) === isLeftToRight)}
      svgPrimaryColor={lilac}
    >
      {runBack}
    </RushArrow>
  );

  // Kicks are tested first, so a path with kickedTo is drawn as a kick even if thrownTo is set.
  if (kickedTo !== undefined) {
    return (
      <PlayArc
        {...arc}
        airYards={Math.abs(kickedTo - from)}
        arcEndX={x(kickedTo)}
        customTip={BALL}
        customTipSize={12}
        dash
        svgPrimaryColor={path.hasScored ? mint : lavender}
        throwHeightMultiplier={2}
      >
        {runBack}
      </PlayArc>
    );
  }
  // A throw that ends where it began has no length for an arc, and is drawn as a run.
  if (thrownTo !== undefined && thrownTo !== from) {
    // The run after the catch must gain more than one yard: caught at 40 and stopped at 41, it
    // gets no arrow, and a run back then hangs on the arc directly.
    const hasRun = Math.abs(to - thrownTo) > 1 && isForward(thrownTo, to);
    return (
      <PlayArc
        {...arc}
        airYards={Math.abs(x(thrownTo) - x(from))}
        arcEndX={x(thrownTo)}
        showTip
        svgPrimaryColor={lilac}
        throwHeightMultiplier={2}
      >
        {hasRun ? renderRun(thrownTo) : runBack}
      </PlayArc>
    );
  }
  return renderRun(from);
}

const themed = createThemedStyleSheet((theme) => ({
  text: { position: 'absolute', top: 4, left: 12, padding: 4, borderRadius: 8 },
  down: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  place: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  hot: { color: theme.salmon },
}));
