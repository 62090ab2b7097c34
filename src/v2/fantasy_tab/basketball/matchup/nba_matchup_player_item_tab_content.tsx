/*
 * Shows a single game in up to two lines: the pairing with its status, then the player's figures
 * or the tip-off time beside his points. While the game is being played, its record in the score
 * store supplies both teams' points, and the box is tinted if that game doesn't count. The presses
 * on both lines share one handler, which opens the game and lets the tutorial know.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { getSidePoints, hasStarted } from '@/rules/games';
import { Touchable } from '@/ui/buttons';
import { Fonts, useAppTheme } from '@/ui/theme';
import { usePlayerGamePress } from '../../rosters/use_player_game_press';
import { NbaPlayerGameStatText } from '../nba_player_game_stat_text';
import type { ShownGame } from '../use_player_games';
import { OpponentText, StatusText, TipOffText } from './game_texts';
import { finishGameScoreHint } from './score_tutorial_steps';
import { type MatchupSide, useSideStyles } from './side';

interface TabContentProps extends MatchupSide {
  game: ShownGame;
  /** The game that counts. */
  selectedGameId?: string;
  /**
   * Also decides when the pairing line appears: with lock-in once this game has started, otherwise
   * as soon as any game is selected.
   */
  isLockIn: boolean;
  isIneligibleForLockIn: boolean;
}

/** What a player did in one of his games, or when it begins. */
export function NbaMatchupPlayerItemTabContent(props: TabContentProps) {
  const { game, selectedGameId, isLockIn, isIneligibleForLockIn, ...side } = props;
  const { leagueId, week, season, flip } = side;
  const { gameId, status } = game;
  const playerId = side.player.player_id;
  const dispatch = useAppDispatch();
  const { line, texts } = useSideStyles(flip);
  const { yellow, gray200 } = useAppTheme();
  // For a game that isn't live the selector yields undefined, so changes in the score map don't
  // redraw it. A live game without a record yields undefined too, and then shows neither points
  // nor tint.
  const live = useAppSelector(({ score }) =>
    status === 'in_game' ? score.scoresMap[gameId] : undefined,
  );
  // Made a string so that a score of 0 survives the filter(Boolean) below, which would drop the
  // number. For a home team BOS at 88 against 90, the lead becomes "BOS 88" and 90 is appended
  // after the opponent.
  const pointsOf = (isHome: boolean) => live && `${getSidePoints(live, isHome ? 'home' : 'away')}`;
  const counts = gameId === selectedGameId;
  const isTinted = !!live && !counts;
  // Any colour given to the opponent text switches off its colouring by defence rank, so it stays
  // undefined unless the box is tinted.
  const onTint = isTinted ? gray200 : undefined;

  const openGame = usePlayerGamePress(side, { gameId });
  // There may be no way to open the game, hence the optional call. The dispatch is harmless at
  // other times: it moves the tutorial on only while the box score hint is the current step.
  const open = () => {
    openGame?.();
    dispatch(finishGameScoreHint());
  };
  // A plain View also gets no onPress below, so only the pairing line still opens a postponed
  // game.
  const TextArea = status === 'postponed' ? View : Touchable;

  // In the stat text flip means aligned to the right, the opposite of its meaning here, so it is
  // negated. The points stand on the inner side of the figures, and for the left half that is the
  // right.
  return (
    <View style={[styles.content, isTinted && styles.notCounting]}>
      {(isLockIn ? hasStarted(game) : !!selectedGameId) && (
        <Touchable onPress={open} style={[line, styles.pairing]}>
          <OpponentText
            {...side}
            appendedText={pointsOf(!game.isHome)}
            color={onTint}
            game={game}
            lead={[game.team, pointsOf(game.isHome)].filter(Boolean).join(' ')}
          />
          <StatusText {...side} color={onTint} game={game} />
        </Touchable>
      )}
      <View style={[line, styles.figures]}>
        {/* What is told of a postponed game may hold a link. */}
        <TextArea {...(status !== 'postponed' && { onPress: open })} style={texts}>
          {status === 'pre_game' ? (
            <TipOffText {...side} color={counts ? yellow : undefined} game={game} />
          ) : (
            <NbaPlayerGameStatText
              leagueId={leagueId}
              playerId={playerId}
              season={season}
              game={game}
              flip={!flip}
            />
          )}
        </TextArea>
        <PlayerScoreText
          leagueId={leagueId}
          playerId={playerId}
          week={week}
          gameId={gameId}
          isIneligibleForLockIn={isIneligibleForLockIn}
          enableDynamicProj
          isFluidWidth
          isHideTrend={isTinted}
          rightAligned={flip}
          scoreTextColor={gray200}
          scoreTextStyle={styles.points}
          showPickText
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 56, gap: 2, marginTop: 4, padding: 6, borderRadius: 8 },
  notCounting: { backgroundColor: '#534448' },
  pairing: { flexWrap: 'wrap' },
  figures: { alignItems: 'flex-start', columnGap: 6 },
  // Quieter than the points that count, which stand above.
  points: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 11, lineHeight: 14 },
});
