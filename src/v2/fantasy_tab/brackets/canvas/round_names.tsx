import { View } from 'react-native';
import { GradientBox } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { CANVAS, ROUND_NAMES_HEIGHT } from './sizes';

/** The same days in every season. */
const ROUNDS = [
  ['ROUND 1', 'March 16-17'],
  ['ROUND 2', 'March 18-19'],
  ['SWEET 16', 'March 23-24'],
  ['ELITE EIGHT', 'March 25-26'],
] as const;

/** Above each column, on both sides. */
export function RoundNames() {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const { margin, columns, game, width } = CANVAS;
  const edges = columns.map((column) => margin.side + column);
  const sides = [edges, edges.map((edge) => width - edge - game.width)];
  return (
    <GradientBox
      end={DOWN.end}
      gradient={[backgroundDark, `${backgroundDark}00`]}
      locations={FADE}
      start={DOWN.start}
      style={styles.bar}
    >
      {sides.map((side) =>
        side.map((left, index) => {
          const [name, days] = ROUNDS[index];
          return (
            <View key={left} style={[styles.round, { left, width: game.width }]}>
              <AppText style={styles.name}>{name}</AppText>
              <AppText style={styles.days}>{days}</AppText>
            </View>
          );
        }),
      )}
    </GradientBox>
  );
}

const DOWN = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };
/** Below the words: games pass beneath them. Browsers heed only these, not how far apart start and end are. */
const FADE = [0.84, 1] as const;

const themed = createThemedStyleSheet((theme) => ({
  bar: { height: ROUND_NAMES_HEIGHT, borderRadius: 0 },
  round: { position: 'absolute', top: 4, alignItems: 'center' },
  name: { ...Fonts.Styles.Menu, color: theme.primaryText },
  days: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
