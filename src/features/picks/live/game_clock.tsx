/*
 * Shows a game's clock as one line of small text, optionally with a red dot and the word LIVE. The
 * wording is worked out inside the store selector from the latest score, so the component deals
 * with a finished string.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getLatestScoreSelector } from '@/state/score';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { describeGameClock } from './game_clock_text';

interface GameClockProps {
  gameId: string;
  sport: string;
  textStyle?: StyleProp<TextStyle>;
  textColor?: string;
  showLiveIndicator?: boolean;
}

/** A running game's clock in one line; nothing before the game and after it. */
export function GameClock({
  gameId,
  sport,
  textStyle,
  textColor,
  showLiveIndicator = false,
}: GameClockProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // Selecting the text rather than the game means that a score update which leaves the clock's
  // wording unchanged causes no redraw.
  const clock = useAppSelector((state) =>
    describeGameClock(sport, getLatestScoreSelector(state, { sport, gameId })),
  );
  // An empty text also drops the dot and LIVE, so the indicator can't stand without a clock.
  if (!clock) return null;
  return (
    <View style={styles.row}>
      {showLiveIndicator && <View style={styles.dot} />}
      <AppText color={textColor ?? primaryText} numberOfLines={1} style={[styles.text, textStyle]}>
        {showLiveIndicator ? `LIVE ${clock}` : clock}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ColorsV2.APP_RED },
  text: { fontFamily: Fonts.INTER_REGULAR, fontSize: 10, textAlign: 'center' },
}));
