import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getPlayerName } from '@/rules/players';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { RankedLine } from '../ranking/types';
import { ROW_HEIGHTS } from './player_stat_grid_row';

interface HeldProps {
  isRushing: boolean;
  /** It is out of sight, and stays as it is until those in sight have changed. */
  isWaiting: boolean;
  children: ReactNode;
}

/** Keeps the views that it has, for whoever they were: to build them anew would cost far more. */
const Held = memo(
  ({ isRushing, children }: HeldProps) => (isRushing ? null : children),
  (_, next) => next.isRushing || next.isWaiting,
);

interface RushingRowProps extends HeldProps {
  line: RankedLine;
  index: number;
  minMode?: boolean;
}

/** While a ranking flies past, a row says only whose place it is. The whole row waits, hidden. */
export function RushingRow({ line, index, minMode, ...held }: RushingRowProps) {
  const { isRushing } = held;
  const styles = themed.useThemedStyles();
  return (
    <>
      {isRushing && (
        <Text allowFontScaling={false} style={minMode ? styles.inTable : styles.inList}>
          {`${index + 1}    ${getPlayerName(line.player)}`}
        </Text>
      )}
      <View style={isRushing && styles.hidden}>
        <Held {...held} />
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => {
  const name = {
    ...Fonts.Styles.Body2Bold,
    paddingTop: 24,
    color: theme.primaryText,
    borderBottomColor: theme.backgroundCard,
  };
  return {
    // The border stands in for the strip of statistics.
    inList: { ...name, height: ROW_HEIGHTS.list, paddingLeft: 84, borderBottomWidth: 38 },
    inTable: { ...name, height: ROW_HEIGHTS.table, paddingLeft: 52, borderBottomWidth: 1 },
    hidden: { display: 'none' },
  };
});
