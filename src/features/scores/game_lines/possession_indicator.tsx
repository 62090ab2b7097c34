/*
 * Shows how far a football team's drive has come, as a coloured arrow laid over a track, with the
 * team's logo at its tip and a status text below. The game is read from the store through
 * useClubGame and turned into plain fields by getGameData; the offset, the colours and the text
 * are all worked out from those on each render. A team without the ball keeps its logo at the
 * start of the bar. The whole thing becomes touchable only when a press handler is given.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { type GameData, getGameData } from '@/rules/games';
import { Touchable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { TriangleArrow } from '@/ui/indicators';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { useClubGame } from './use_club_game';

interface PossessionIndicatorProps {
  sport?: string;
  team: string;
  season: string;
  week: number;
  /** The way that the team attacks. */
  progressDirection?: 'right' | 'left';
  /** Of the bar, which is otherwise as long as a half of the window allows. */
  width?: number;
  /**
   * Thickness of the arrows; the height of the field follows avatarWidth instead.
   */
  height?: number;
  /** While the team has the ball outside the red zone. */
  fillColor?: string;
  /**
   * Diameter of the circle behind the logo, and also the height of the field that it has to fit
   * in.
   */
  avatarWidth?: number;
  statusTextAlign?: TextStyle['textAlign'];
  onPress?: (team: string) => void;
}

const END_ZONE = '#01C852';
const RED_ZONE = '#EA6767';
/**
 * Values of the quarter that are shown unchanged, in place of any down or possession.
 */
const TOLD_AS_THEY_ARE = ['HALF', 'OT', 'FINAL', 'F/OT'];

/**
 * The order of the checks matters: a complete game reads 'Final' even if its quarter is 'F/OT',
 * and 'HALF' is told before possession, so that no team is said to be on defence during the break.
 */
function describePossession(game: Partial<GameData>, team: string): string {
  const { quarter = '', downAndDistance, territoryAndYardLine } = game;
  if (game.status === 'complete') return 'Final';
  if (!game.hasStarted) return 'Not Yet Started';
  if (TOLD_AS_THEY_ARE.includes(quarter)) return quarter;
  // Also the answer when no possession is known, since anything but this team's own code counts as
  // not having the ball.
  if (game.possession !== team) return `${team} on Defense`;
  const hasScored = downAndDistance === '4th & 0' || game.percentToEndZone === 100;
  const down = hasScored ? 'End zone' : downAndDistance;
  // Missing parts drop out together with the separator: '3rd & 4' and 'KC 42' give '3rd & 4 @ KC
  // 42', the down alone gives '3rd & 4', and neither gives an empty string, for which no text is
  // rendered.
  return [down, territoryAndYardLine].filter(Boolean).join(' @ ');
}

function getDriveColor({ percentToEndZone, isTeamWithPossessionInRedzone }: Partial<GameData>) {
  // Checked first, so that a ball in the end zone gets its own colour even while the red zone flag
  // is still set. Undefined leaves the choice to the caller's fillColor.
  if (percentToEndZone === 100) return END_ZONE;
  return isTeamWithPossessionInRedzone ? RED_ZONE : undefined;
}

/** A football team's drive as a bar across half the window, with its logo where the ball is. */
export function PossessionIndicator({
  sport = 'nfl',
  team,
  season,
  week,
  progressDirection = 'right',
  width,
  height = 4,
  fillColor = '#555',
  avatarWidth = 30,
  statusTextAlign,
  onPress,
}: PossessionIndicatorProps) {
  const { selectedBackgroundColor: track, placeholderTextColor: idle } = useGetTheme();
  const { secondaryText } = useAppTheme();
  const halfWindow = useAppWindowDimensions().width / 2;
  // A window 390 wide gives 195 - 32 = 163. The floor of 0 keeps a very narrow window from
  // yielding a negative width.
  const length = width ?? Math.max(0, halfWindow - 32);
  // This hook only reads the store and requests nothing, unlike useLoadedClubGame, so the game has
  // to be loaded elsewhere.
  const { game: score, isBye } = useClubGame({ sport, season, seasonType: 'regular', week }, team);
  const game = getGameData(sport, score);

  const hasBall = game.possession === team;
  // In the same unit as length: at 50 percent of a bar of 160 the arrow is 80 wide. Unknown
  // progress counts as 0.
  const offset = hasBall ? ((game.percentToEndZone ?? 0) / 100) * length : 0;
  const fill = hasBall ? (getDriveColor(game) ?? fillColor) : idle;
  // The edge is the side that the drive starts from. It serves as a style key for both the fill
  // and the circle, so a change of direction moves them together.
  const [edge, lean] =
    progressDirection === 'right'
      ? (['left', 'forward'] as const)
      : (['right', 'backward'] as const);
  const status = isBye ? 'BYE' : describePossession(game, team);
  // Centres the circle on the arrow's tip: with an offset of 80 and a width of 30 it starts at 65.
  // Near the start it is held at 0 so as not to stick out of the bar; at full length half of it
  // reaches past the end.
  const circle = {
    [edge]: Math.max(0, offset - avatarWidth / 2),
    width: avatarWidth,
    height: avatarWidth,
    borderRadius: avatarWidth / 2,
    backgroundColor: game.hasStarted ? fill : track,
  };
  // The caller's handler runs before the event is tracked.
  const press = () => {
    onPress?.(team);
    AnalyticsTracker.trackEventName('possession_indicator_press');
  };

  const Frame = onPress ? Touchable : View;
  // Undefined without a handler, and spreading that adds no props to the plain View. The label
  // carries the status, because it is read out in place of the texts inside.
  const pressing = onPress && {
    accessibilityLabel: `${team}: ${status}`,
    activeOpacity: 1,
    onPress: press,
  };

  return (
    <Frame {...pressing} style={{ width: length }}>
      <View style={[styles.field, { height: avatarWidth }]}>
        <TriangleArrow color={track} height={height} lean={lean} />
        <View style={[styles.over, { [edge]: 0 }]}>
          <TriangleArrow color={fill} height={height} lean={lean} width={offset} />
        </View>
        <View style={[styles.over, circle]} testID="ball">
          <PlayerImage sport={sport} team={team} width={avatarWidth - 1} />
        </View>
      </View>
      {!!status && (
        <AppText
          color={secondaryText}
          style={[Fonts.Styles.Caption1, { textAlign: statusTextAlign }]}
        >
          {status}
        </AppText>
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  field: { justifyContent: 'center', marginBottom: 2 },
  over: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
});
