/*
 * Lays out a team's score and projection, one above the other or on one line. It works nothing
 * out: the texts come in formatted, and the caller's styles are put after its own, so they win.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export interface TotalsLook {
  /** For the team on the right: the texts begin at the left, towards the middle. */
  flip?: boolean;
  isHorizontal?: boolean;
  statTotalColor?: string;
  scoreStyles?: StyleProp<TextStyle>;
  projStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
}

interface RosterScoreAndProjectionProps extends TotalsLook {
  /**
   * Text, not a number: "0" is truthy and gets shown, while a plain 0 would count as missing.
   */
  score?: string;
  projection?: string;
}

/** A team's score with its projection; either may be missing. */
export function RosterScoreAndProjection({
  score,
  projection,
  flip,
  isHorizontal,
  ...look
}: RosterScoreAndProjectionProps) {
  const styles = themed.useThemedStyles();
  // On one line the score comes first and both sit at the right edge. With `flip`, `row-reverse`
  // puts the projection first and also turns `flex-end` round, so that both sit at the left.
  const layout = isHorizontal
    ? [styles.line, flip && styles.reversed]
    : [flip ? styles.start : styles.end];
  return (
    <View style={[layout, look.containerStyles]}>
      {score && (
        <AppText
          color={look.statTotalColor}
          style={[styles.score, look.scoreStyles]}
          testID="team-score"
        >
          {score}
        </AppText>
      )}
      {projection && (
        <AppText style={[styles.projection, look.projStyles]} testID="team-projection">
          {projection}
        </AppText>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 6 },
  reversed: { flexDirection: 'row-reverse' },
  score: { ...Fonts.Styles.Body1Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  projection: {
    ...Fonts.Styles.Caption1,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
}));
