import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getStatSummaryChips, type StatSummary } from '@/rules/stats';
import { NavigationGestureView } from '@/ui/drag';
import { useAppTheme } from '@/ui/theme';
import { PlayerStatSummaryRowItem } from './player_stat_summary_row_item';

interface PlayerStatSummaryRowProps extends StatSummary {
  playerId: string;
  /** In a table, which scrolls as a whole. */
  disableScroll?: boolean;
  /** On a light ground. */
  lightMode?: boolean;
  /** The key is empty for the projection, by which a list is sorted anyway. */
  onPressPlayerStat?: (playerId: string, statKey: string) => void;
}

const UNREPORTED = ['FPTS', 'PROJ'];

/** A player's statistics in a list, side by side. */
export function PlayerStatSummaryRow(props: PlayerStatSummaryRowProps) {
  const { playerId, lightMode, onPressPlayerStat } = props;
  const { gray300 } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const chips = getStatSummaryChips(props).map(({ key, label, value }, place) => (
    <PlayerStatSummaryRowItem
      descColor={lightMode ? '#777' : gray300}
      isSmallScreen={isSmallScreen}
      // By place: a recycled row keeps its chips for a player of another position.
      key={place}
      onPress={UNREPORTED.includes(key) ? undefined : onPressPlayerStat}
      playerId={playerId}
      stat={value}
      statColor={lightMode ? '#333' : gray300}
      statKey={key === 'proj' ? '' : key}
      statLabel={label}
    />
  ));

  if (chips.length === 0) return <View />;
  if (props.disableScroll) {
    return <View style={[styles.row, { marginTop: props.minMode ? 8 : 4 }]}>{chips}</View>;
  }
  return (
    <NavigationGestureView allowed={[]}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        tabIndex={onPressPlayerStat ? undefined : 0}
      >
        {chips}
      </ScrollView>
    </NavigationGestureView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
