import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getStatSummaryChips, type StatSummary } from '@/rules/stats';
import { SidewaysStrip } from '@/ui/drag';
import { getMainColorForSport, useAppTheme } from '@/ui/theme';
import { PlayerStatSummaryRowItem } from './player_stat_summary_row_item';

interface PlayerStatSummaryRowProps extends StatSummary {
  playerId: string;
  /** In a table, which scrolls as a whole. */
  disableScroll?: boolean;
  /** On a light ground. */
  lightMode?: boolean;
  /** The key is empty for the projection, by which a list is sorted anyway. */
  onPressPlayerStat?: (playerId: string, statKey: string) => void;
  /** The statistic by which the list is sorted, which stands out. */
  sortKey?: string;
  style?: StyleProp<ViewStyle>;
  /** More cells, after the statistics. */
  children?: ReactNode;
}

const UNREPORTED = ['FPTS', 'PROJ'];

/** A player's statistics in a list, side by side. */
export function PlayerStatSummaryRow(props: PlayerStatSummaryRowProps) {
  const { playerId, lightMode, onPressPlayerStat } = props;
  const { gray300 } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const sortColor = getMainColorForSport(props.sport);
  const colorOf = (key: string, onLight: string) => {
    if (lightMode) return onLight;
    return key === props.sortKey ? sortColor : gray300;
  };
  const chips = getStatSummaryChips(props).map(({ key, label, value }, place) => (
    <PlayerStatSummaryRowItem
      descColor={colorOf(key, '#777')}
      isSmallScreen={isSmallScreen}
      // By place: a recycled row keeps its chips for a player of another position.
      key={place}
      onPress={UNREPORTED.includes(key) ? undefined : onPressPlayerStat}
      playerId={playerId}
      stat={value}
      statColor={colorOf(key, '#333')}
      statKey={key === 'proj' ? '' : key}
      statLabel={label}
    />
  ));

  if (chips.length === 0) return <View style={props.style} />;
  if (props.disableScroll) {
    return (
      <View style={[styles.row, props.style]}>
        {chips}
        {props.children}
      </View>
    );
  }
  return (
    <SidewaysStrip
      subject={playerId}
      style={props.style}
      tabIndex={onPressPlayerStat ? undefined : 0}
    >
      {chips}
      {props.children}
    </SidewaysStrip>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
