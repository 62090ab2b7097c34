import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getStatSummaryChips, type StatSummary } from '@/rules/stats';
import { NavigationGestureView } from '@/ui/drag';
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
  /** More cells, after the statistics. */
  children?: ReactNode;
}

const UNREPORTED = ['FPTS', 'PROJ'];

/** A player's statistics in a list, side by side. */
export function PlayerStatSummaryRow(props: PlayerStatSummaryRowProps) {
  const { playerId, lightMode, onPressPlayerStat } = props;
  const { gray300 } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const strip = useStripFromStart(playerId);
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

  if (chips.length === 0) return <View />;
  if (props.disableScroll) {
    return (
      <View style={[styles.row, { marginTop: props.minMode ? 8 : 4 }]}>
        {chips}
        {props.children}
      </View>
    );
  }
  return (
    <NavigationGestureView allowed={[]}>
      <ScrollView
        {...strip}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        tabIndex={onPressPlayerStat ? undefined : 0}
      >
        {chips}
        {props.children}
      </ScrollView>
    </NavigationGestureView>
  );
}

/** A recycled row would show its next player as far scrolled as the one before. */
function useStripFromStart(playerId: string) {
  const ref = useRef<ScrollView>(null);
  const scrolledFor = useRef<string>(undefined);
  useEffect(() => {
    // Scrolling costs a layout, and most rows never have been.
    if (!scrolledFor.current || scrolledFor.current === playerId) return;
    scrolledFor.current = undefined;
    ref.current?.scrollTo({ x: 0, animated: false });
  }, [playerId]);
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    scrolledFor.current = nativeEvent.contentOffset.x > 0 ? playerId : undefined;
  };
  return { ref, onScroll, scrollEventThrottle: 100 };
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
