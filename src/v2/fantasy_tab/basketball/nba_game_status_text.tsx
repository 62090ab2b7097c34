/*
 * Tells the state of one game in a single line, from one team's side. The game is read from the
 * score store, and if it is missing the whole week is loaded; describeGameStatus then turns it
 * into pieces of text, some with a tone. Toned pieces get their own colour inside the line, the
 * others take the line's colour.
 */
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { toRowColor } from '@/features/scores/row_colors';
import { describeGameStatus, type StatusTone } from '@/rules/basketball/game_status';
import { batchGetScoresByWeek, type Game } from '@/state/score';
import { useLoadWhenMissing, useOnReturn } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, useAppTheme } from '@/ui/theme';
import { SPORT } from './use_player_games';

interface NbaGameStatusTextProps {
  gameId: string;
  /** From whose side it is told. */
  team: string;
  week: number;
  season: string;
  seasonType?: string;
  /** Aligns it to the right. */
  flip?: boolean;
  /** Without the opponent, the time and the running score. */
  minimalMode?: boolean;
  textColor?: string;
}

/**
 * Partial on purpose: a tone without an entry, such as liveScore, passes undefined to toRowColor
 * but can still be styled by its name.
 */
const TONES: Partial<Record<StatusTone, string>> = {
  won: ColorsV2.APP_MINT,
  today: ColorsV2.APP_MINT,
  lost: ColorsV2.ERROR_RED,
  postponed: ColorsV2.APP_REDDISH_PINK,
};

/** "SAT 7:30PM @BOS", "Q3 5:32 / 88-90 vs BOS", "Final W 110-98 @BOS". */
export function NbaGameStatusText(props: NbaGameStatusTextProps) {
  const { gameId, team, week, season, seasonType = REGULAR_SEASON, minimalMode } = props;
  const dispatch = useAppDispatch();
  const { secondaryText } = useAppTheme();
  // Undefined until the week has been loaded; the description below is asked for even then.
  const game = useAppSelector(({ score }): Game | undefined => score.scoresMap[gameId]);

  // Fetches by week, not by game, which is why the key below names the season and the week but no
  // gameId.
  const load = () => dispatch(batchGetScoresByWeek(SPORT, seasonType, season, week));
  useLoadWhenMissing(`basketball games ${season} ${week}`, load, !game);
  // Loads again even if the game is already there, since its score may have changed while the app
  // was in the background. Other kinds of return are ignored.
  useOnReturn((kind) => kind === 'foreground' && load());

  const parts = describeGameStatus(game, team, minimalMode);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (parts.length === 0) return null;
  // A given textColor replaces only the colour of the line, so a won or lost piece keeps its own.
  // The tone serves as the key, so each tone may occur only once among the parts.
  return (
    <AppText
      color={props.textColor ?? secondaryText}
      numberOfLines={1}
      style={[styles.line, minimalMode && styles.minimal, props.flip && styles.flipped]}
    >
      {parts.map(([text, tone]) =>
        tone ? (
          <AppText
            color={toRowColor(TONES[tone])}
            inheritStyles
            key={tone}
            style={tone === 'liveScore' && styles.heavy}
          >
            {text}
          </AppText>
        ) : (
          text
        ),
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({
  line: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 10, lineHeight: 14 },
  minimal: { fontSize: 9, lineHeight: 13 },
  flipped: { textAlign: 'right' },
  heavy: { fontFamily: Fonts.INTER_BLACK },
});
