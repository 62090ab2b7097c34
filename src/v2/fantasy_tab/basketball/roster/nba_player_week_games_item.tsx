/*
 * Draws one day of the week strip: a bordered box with a marker or the day's letter, the points
 * and the opponent. Colours and tappability come from cell_look, and the same colour goes to the
 * icon and the texts so that they change together. The content is built once and put either in a
 * button, which hands the game's id to onSelectGame, or in a plain group. RestDay draws the
 * matching box for a day without a game.
 */
import { View } from 'react-native';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { toRowColor } from '@/features/scores/row_colors';
import { isOff } from '@/rules/basketball/counted_game';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { describeOpponent } from '../use_player_games';
import { type CellState, canTapCell, getCellLook, hasBegun } from './cell_look';

/**
 * Exported because the lock confirmation takes the cells' place and must be exactly as tall.
 */
export const CELL_HEIGHT = 42;

interface NbaPlayerWeekGamesItemProps extends CellState {
  day: string;
  leagueId: string;
  week: number;
  playerId: string;
  enableDynamicProj?: boolean;
  /**
   * What follows is up to the parent: it either saves the pick directly or first asks to confirm
   * the lock.
   */
  onSelectGame: (gameId: string) => void;
}

/**
 * A selected game is never tappable, so the closed and the open lock cannot compete. The ban comes
 * last and therefore never hides a lock. Pick leagues get no lock, and their cells keep the day's
 * letter.
 */
function getMarker(cell: NbaPlayerWeekGamesItemProps) {
  if (cell.isLockIn && cell.isSelected) return 'lock-closed';
  if (cell.isLockIn && canTapCell(cell)) return 'lock-open';
  return cell.isIneligibleForLockIn ? 'ban' : undefined;
}

/** One day with a game: the projection until it begins, then the points, over the opponent. */
export function NbaPlayerWeekGamesItem(props: NbaPlayerWeekGamesItemProps) {
  const { game, day, leagueId, week, playerId, isLockIn, enableDynamicProj } = props;
  const styles = themed.useThemedStyles();
  const { text, border, fill } = getCellLook(props, useAppTheme());
  const marker = getMarker(props);
  // Exactly one number shows: the projection until the game is settled, the score after. A game
  // that is off counts as settled, so its projection goes away too.
  const isSettled = hasBegun(game) || isOff(game);
  const box = [styles.box, { borderColor: border, backgroundColor: fill }];

  // Fading applies to the content alone; the box around it keeps its full border and fill.
  const content = (
    <View style={props.isIneligibleForLockIn && styles.ineligible}>
      <Row style={styles.top}>
        {marker ? (
          <Icon color={text} name={marker} size={9} />
        ) : (
          <AppText color={text} style={Fonts.Styles.Footnote}>
            {day[0]}
          </AppText>
        )}
        <PlayerScoreText
          leagueId={leagueId}
          playerId={playerId}
          week={week}
          enableDynamicProj={enableDynamicProj}
          gameId={game.gameId}
          interactable={false}
          isFluidWidth
          isHideProjection={isSettled}
          isHideScore={!isSettled}
          projTextColor={text}
          projTextStyle={styles.points}
          rightAligned
          scoreTextColor={text}
          scoreTextStyle={styles.points}
          showPickText
        />
      </Row>
      <AppText color={text} numberOfLines={1} style={styles.opponent}>
        {describeOpponent(game)}
      </AppText>
    </View>
  );
  // The same test gives the cell its yellow look in getCellLook, so a cell that looks tappable is
  // a button.
  if (canTapCell(props)) {
    return (
      <Touchable
        accessibilityHint={isLockIn ? 'Locks in this game' : 'Picks this game'}
        onPress={() => props.onSelectGame(game.gameId)}
        style={box}
        testID="open-game"
      >
        {content}
      </Touchable>
    );
  }
  // Read out only for the selected game. In a pick league a benched player's choice gets this
  // label too, although its colours stay quiet.
  const label = isLockIn ? 'Locked game' : 'Chosen game';
  return (
    <View aria-label={props.isSelected ? label : undefined} role="group" style={box}>
      {content}
    </View>
  );
}

/**
 * Uses the same box as a game's cell but hides the border by giving it the card's own colour,
 * leaving just the day's first letter.
 */
export function RestDay({ day }: { day: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.box, styles.rest]}>
      <AppText color={toRowColor(useAppTheme().gray400)} style={Fonts.Styles.Footnote}>
        {day[0]}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: { height: CELL_HEIGHT, paddingHorizontal: 2, borderRadius: 8, borderWidth: 1 },
  rest: { alignItems: 'center', justifyContent: 'center', borderColor: theme.backgroundCard },
  ineligible: { opacity: 0.8 },
  top: { justifyContent: 'space-between', paddingLeft: 1 },
  points: { ...Fonts.Styles.Caption1Bold, fontSize: 9.5, letterSpacing: -0.4 },
  opponent: { ...Fonts.Styles.Footnote, marginTop: -2, textAlign: 'center' },
}));
