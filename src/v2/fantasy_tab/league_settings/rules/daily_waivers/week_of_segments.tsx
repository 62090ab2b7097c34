/*
 * Edits the daily waivers with one segmented control for each day. A pick goes through
 * `changeDay`, which rebuilds the whole week, and is handed to `change` at once; the new selection
 * shows when `subject` comes back with it.
 */
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { SegmentedOptionRow } from '@/ui/options';
import { getMainColorForSport } from '@/ui/theme';
import { countUpTo } from '../../form/options';
import type { SettingViewProps } from '../../form/setting_row';
import { nameWeekday } from '../weekdays';
import { ReadWeek } from './read_week';
import { changeDay, DAY_TYPES, readWeek } from './schedule';

const { common } = KEYS;
/**
 * Matched by index with `DAY_TYPES`, so both must keep the order FA, WAIVER, LOCKED, WAIVERFA; a
 * swap would put a name on the wrong value.
 */
const NAMES = [common.FA, common.Waivers, common.Locked, common.waiverfa];

/** What each day of the week allows, all on one page. */
export function WeekOfSegments({ subject, change, isEditable }: SettingViewProps<League>) {
  if (!isEditable) return <ReadWeek subject={subject} />;
  const { settings, sport } = subject;
  // Index 0 is Monday, while `nameWeekday` counts from 1; hence the `day + 1` in the titles.
  const week = readWeek(settings);
  const options = DAY_TYPES.map((value, index) => ({ value, name: localize(NAMES[index]) }));
  return (
    <View style={styles.week}>
      {countUpTo(6).map((day) => (
        <SegmentedOptionRow
          items={options}
          key={day}
          onSelected={(type) => change({ settings: changeDay(settings, day, type) })}
          selectedColor={getMainColorForSport(sport)}
          selectedValue={week[day]}
          title={nameWeekday(day + 1, true)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ week: { gap: 8, marginTop: 16, paddingHorizontal: 16 } });
