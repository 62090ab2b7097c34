/*
 * Writes a game as one line of text, looked up in the store by its reference. GameScheduleScore
 * passes its own props on whole, first to the selector that finds the game and then to
 * describeGame, which makes the words. GameScheduleScoreForDfs gives just the matchup and, if
 * asked, the opponent's name, as seen from one team.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { describeGame, type GameLineOptions, hasGameLine, seeGameFrom } from '@/rules/games';
import { type GameReference, getLatestScoreSelector } from '@/state/score';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { toRowColor } from '../row_colors';
import { lineStyles } from './line_styles';
import { TeamName } from './team_name';

export interface GameScheduleScoreProps extends GameReference, GameLineOptions {
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const BASEBALL_AHEAD = '#808080';

/** One line about a game that is known by its id. It keeps its height while the game is not held. */
export function GameScheduleScore(props: GameScheduleScoreProps) {
  const { sport, flip, numberOfLines, textStyle, containerStyle } = props;
  const styles = lineStyles.useThemedStyles();
  // Read before the sport is checked, since a hook may not stand behind an early return.
  const game = useAppSelector((state) => getLatestScoreSelector(state, props));
  if (!hasGameLine(sport)) return null;

  // A baseball game still ahead gets a grey of its own; for the rest no colour is passed.
  const isDimmed = sport === 'mlb' && game?.status === 'pre_game';
  return (
    <View style={[styles.row, flip && styles.flippedRow, containerStyle]}>
      {game && (
        <AppText
          color={isDimmed ? toRowColor(BASEBALL_AHEAD) : undefined}
          numberOfLines={numberOfLines}
          style={[styles.text, flip && styles.flippedText, textStyle]}
        >
          {describeGame(sport, game, props)}
        </AppText>
      )}
    </View>
  );
}

interface ForDfsProps extends GameReference {
  team: string;
  showOpponentName?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** Only the opponent, for the rows of the picks board. */
export function GameScheduleScoreForDfs(props: ForDfsProps) {
  const { sport, team, showOpponentName = false, textStyle } = props;
  const { gray300 } = useAppTheme();
  const game = useAppSelector((state) => getLatestScoreSelector(state, props));
  // Without a game no row is left standing, unlike in GameScheduleScore.
  if (!game) return null;
  const { matchup, opponent } = seeGameFrom(game, team);
  // A given textStyle takes the place of the default one instead of adding to it. The name is
  // nested in the text, so it runs on in the same line, parted by the space of its prefix.
  return (
    <View style={dfsStyles.row}>
      <AppText color={gray300} style={textStyle ?? dfsStyles.text}>
        {matchup}
        {showOpponentName && <TeamName prefix=" " sport={sport} team={opponent} />}
      </AppText>
    </View>
  );
}

const dfsStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { ...Fonts.Styles.Body3, textAlign: 'center' },
});
