import { StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import {
  GameScheduleScore,
  GameScheduleScoreForDfs,
} from '@/features/scores/game_lines/game_schedule_score';
import { CALLED_OFF } from '@/rules/games';
import { isWagerTypeWithTooltip, type LegLine, type ParlayLeg } from '@/rules/picks';
import { getShortName } from '@/rules/players';
import { BarePressable, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AnimatedProgressBar } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getLegColor, type LegNow, referToGame, useLegNow } from './leg_now';
import { LineText } from './line_text';
import { openPickedPlayer } from './open_picked';
import { ParlayAvatarPlayer } from './parlay_avatar_player';

/** What has become of a pick's line since. */
export interface PickNote {
  text: string;
  color: string;
  /** Nobody can pick it any more. */
  isGone?: boolean;
}

interface ParlayActiveLegItemContainerProps {
  leg: ParlayLeg;
  leagueId?: string | null;
  /** The entry is over: the row is lower, and has no bar. */
  isSettled?: boolean;
  /** Lower, although the entry isn't over. */
  isLow?: boolean;
  /** Without the way to what counts for its kind of line. */
  hideWagerTypeInfo?: boolean;
  note?: PickNote;
}

const HAS_BEGUN = ['in_game', 'complete'];

const formatReached = (reached: number) => `${Math.round(100 * reached) / 100}`;

/** One pick of an entry, which follows its player through his game. */
export function ParlayActiveLegItemContainer(props: ParlayActiveLegItemContainerProps) {
  const { leg, leagueId, isSettled, isLow, hideWagerTypeInfo, note } = props;
  const { line } = leg;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const now = useLegNow(leg);
  if (!line) return null;
  const isKnown = now.reached !== undefined;
  const color = isKnown || now.isVoid ? getLegColor(theme, leg, now) : theme.lilac;
  // The game comes with the entry, what the player has reached only later: the bar has its room by then.
  const hasStarted = isKnown || HAS_BEGUN.includes(now.gameStatus ?? '');
  const openPlayer = () => openPickedPlayer(line, leagueId ?? undefined);
  const faded = (now.isVoid || note?.isGone) && styles.void;

  return (
    <View style={[styles.row, (isSettled || isLow) && styles.low]}>
      <View style={faded}>
        <ParlayAvatarPlayer leg={leg} />
        {/* For the thumb only: the name beside it is the button that is read out. */}
        <BarePressable
          accessible={false}
          onPress={openPlayer}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      </View>
      <View style={[styles.content, now.isVoid && styles.void]}>
        <Row style={styles.line}>
          <View style={[styles.texts, note?.isGone && styles.void]}>
            <Touchable hitSlop={{ top: 16, bottom: 4 }} onPress={openPlayer} style={styles.player}>
              <AppText numberOfLines={1} style={styles.name}>
                {getShortName(line.subject ?? {})}
              </AppText>
            </Touchable>
            <Row style={styles.pick}>
              <LineText color={color} line={line} />
              {!hideWagerTypeInfo && <WagerInfo line={line} />}
            </Row>
            <GameText hasStarted={hasStarted} line={line} />
          </View>
          <View style={styles.end}>
            <Outcome color={color} now={now} />
            {note && (
              <AppText color={note.color} style={styles.lineNote}>
                {note.text}
              </AppText>
            )}
          </View>
        </Row>
        {!isSettled && !now.isVoid && hasStarted && (
          <ProgressToLine color={color} line={line.outcome_value} reached={now.reached ?? 0} />
        )}
      </View>
    </View>
  );
}

/** Against whom he plays; from kick-off on, also how the game stands. */
function GameText({ line, hasStarted }: { line: LegLine; hasStarted: boolean }) {
  const styles = themed.useThemedStyles();
  const game = { ...referToGame(line), team: line.subject?.team ?? '' };
  return hasStarted ? (
    <GameScheduleScore {...game} numberOfLines={1} textStyle={styles.game} />
  ) : (
    <GameScheduleScoreForDfs {...game} textStyle={styles.game} />
  );
}

/** When he plays, what he has reached, or that it doesn't count. */
function Outcome({ now, color }: { now: LegNow; color: string }) {
  const styles = themed.useThemedStyles();
  const { lilac, white } = useAppTheme();
  if (now.isVoid) return <AppText style={styles.note}>Off the entry</AppText>;
  if (now.reached !== undefined) {
    return (
      <AppText color={color === lilac ? white : color} style={styles.reached}>
        {formatReached(now.reached)}
      </AppText>
    );
  }
  const calledOff = CALLED_OFF[now.gameStatus ?? ''];
  if (calledOff) return <AppText style={styles.note}>{calledOff}</AppText>;
  return <AppText style={now.start ? styles.note : styles.reached}>{now.start ?? '-'}</AppText>;
}

/** Explains what the name of a statistic doesn't say. */
function WagerInfo({ line: { sport, wager_type: wagerType } }: { line: LegLine }) {
  const { gray300 } = useAppTheme();
  if (!isWagerTypeWithTooltip(sport, wagerType)) return null;
  return (
    <Touchable
      accessibilityLabel="What counts"
      hitSlop={14}
      onPress={() =>
        openGlobalModal({
          modal: 'wager_type_info_modal',
          modalPosition: 'bottom',
          modalParams: { sport, wagerType },
        })
      }
    >
      <Icon color={gray300} name="information-circle-outline" size={14} />
    </Touchable>
  );
}

/** A value that has passed the line by this much has the whole bar; until then the mark stands still. */
const ROOM_BEYOND_LINE = 1.3;

interface ProgressToLineProps {
  reached: number;
  line: number;
  color: string;
}

/** How far a player is on his way to the mark at which his line stands. */
function ProgressToLine({ reached, line, color }: ProgressToLineProps) {
  const styles = themed.useThemedStyles();
  const whole = Math.max(ROOM_BEYOND_LINE * line, reached, 1);
  return (
    <View style={styles.bar}>
      <AnimatedProgressBar fillGradient={[color, color]} progress={Math.max(0, reached) / whole} />
      <View style={[styles.mark, { left: `${(100 * line) / whole}%` }]} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 72,
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 16,
    borderTopWidth: 1,
    borderTopColor: theme.gray600,
  },
  low: { minHeight: 56, paddingVertical: 6 },
  void: { opacity: 0.5 },
  content: { flex: 1, gap: 8 },
  line: { gap: 12 },
  texts: { flex: 1, gap: 3 },
  player: { alignSelf: 'flex-start', maxWidth: '100%' },
  name: { ...Fonts.Styles.Body2Bold, color: theme.white },
  pick: { gap: 6 },
  game: { ...Fonts.Styles.Body3, color: theme.gray300 },
  reached: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    fontVariant: ['tabular-nums'],
    color: theme.white,
  },
  end: { alignItems: 'flex-end', gap: 2 },
  lineNote: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'] },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  bar: { justifyContent: 'center' },
  mark: {
    position: 'absolute',
    width: 2,
    height: 10,
    borderRadius: 1,
    backgroundColor: theme.white,
  },
}));
