import { StyleSheet, View } from 'react-native';
import type { League } from '@/state/league';
import { PlayoffsWeekTable } from '../../playoffs/playoffs_week_table';

/** What the chosen settings make of the season's last weeks. */
export function PlayoffWeeks({ subject }: { subject: League }) {
  return (
    <View style={styles.table}>
      <PlayoffsWeekTable {...subject} />
    </View>
  );
}

const styles = StyleSheet.create({ table: { marginTop: 16, paddingHorizontal: 16 } });
