import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getPlayerName } from '@/rules/players';
import { Held } from '@/ui/layout';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { RankedLine } from '../ranking/types';
import { ROW_HEIGHTS } from './player_stat_grid_row';

interface RushingRowProps {
  line: RankedLine;
  index: number;
  minMode?: boolean;
  isRushing: boolean;
  /** It is out of sight, and stays as it is until those in sight have changed. */
  isWaiting: boolean;
  children: ReactNode;
}

/**
 * While a ranking flies past, a row says only whose place it is. The whole row waits, hidden, with
 * the views that it has, for whoever they were: to build them anew would cost far more.
 */
export function RushingRow(props: RushingRowProps) {
  const { line, index, minMode, isRushing, isWaiting, children } = props;
  const styles = themed.useThemedStyles();
  return (
    <>
      {isRushing && (
        <Text allowFontScaling={false} style={minMode ? styles.inTable : styles.inList}>
          {`${index + 1}    ${getPlayerName(line.player)}`}
        </Text>
      )}
      <View style={isRushing && styles.hidden}>
        <Held isHolding={isRushing || isWaiting}>{!isRushing && children}</Held>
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
