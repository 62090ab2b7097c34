/*
 * Shows the state of one game as a pill. The props that identify the game go to the score selector
 * as one reference, and the status of the score it finds decides between a final pill, a live one
 * and nothing at all. The wording of the live pill is left to liveText, which picks it by the
 * sport in the reference, not by the score.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type GameReference, getLatestScoreSelector } from '@/state/score';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { liveText } from './live_text';

interface LiveIndicatorProps extends GameReference {
  /** What is settled is final, even while its game goes on. */
  isLegGraded?: boolean;
  /**
   * A least width for the FINAL pill alone; the live one is as wide as its text.
   */
  finalWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A tiny pill with a game's clock, or "FINAL"; nothing before the start. */
export function LiveIndicator({
  isLegGraded,
  finalWidth,
  containerStyle,
  ...reference
}: LiveIndicatorProps) {
  const game = useAppSelector((state) => getLatestScoreSelector(state, reference));

  // This is checked first, so a graded leg reads FINAL even when no score was found.
  if (isLegGraded || game?.status === 'complete') {
    return (
      <View style={[styles.pill, styles.final, { minWidth: finalWidth }, containerStyle]}>
        <AppText color={ColorsV2.APP_GREY_200} style={styles.text}>
          FINAL
        </AppText>
      </View>
    );
  }
  // Covers a game without a score as well as one in any other status.
  if (game?.status !== 'in_game') return null;
  return (
    <View style={[styles.pill, containerStyle]}>
      <View style={styles.dot} />
      <AppText color={ColorsV2.APP_NAVY} numberOfLines={1} style={styles.text}>
        {liveText(reference.sport, game)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    height: 12,
    paddingHorizontal: 5,
    borderRadius: 6,
    backgroundColor: ColorsV2.APP_GREY_200,
  },
  final: { backgroundColor: ColorsV2.APP_GREY_600 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ColorsV2.APP_RED },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 8 },
});
