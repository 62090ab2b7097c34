/*
 * Draws ten placeholder rows through SkeletonRows, each from the single pattern in LINES, with
 * padding from the local style.
 */
import { StyleSheet } from 'react-native';
import { SkeletonRows } from '@/ui/loading';

const LINES = [[[44, 30], 40, [120, 12], 'space', [32, 12]]] as const;

/** The shapes of a team's players. */
export const RosterRowsLoading = () => (
  <SkeletonRows count={10} lines={LINES} rowStyle={styles.row} />
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 12, paddingVertical: 14 } });
