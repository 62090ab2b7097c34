/*
 * Lets the user pick how many divisions a league has, and says how many teams each will hold. The
 * choices come from listDivisionCounts, which offers even splits only, while the note also copes
 * with a count that no longer fits. The selected count belongs to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalOptionPicker } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';

interface DivisionCountSelectorProps {
  numOfTeamsInLeague: number;
  /** 0 for none. */
  selectedNum?: number;
  /**
   * Gets 0 when None is picked, never 1.
   */
  onSelect?: (count: number) => void;
}

/** Into how many divisions of equal size so many teams can be split. */
export function listDivisionCounts(teams: number) {
  // Half the teams is the limit, as a division needs at least two. For 12 teams, 1 to 6 are tried
  // and 5 drops out; the 1 then turns into None with value 0, since a single division is no
  // division.
  const counts = Array.from({ length: Math.ceil(teams / 2) }, (_, index) => index + 1);
  return counts
    .filter((count) => teams % count === 0)
    .map((count) =>
      count === 1 ? { name: 'None', value: 0 } : { name: `${count}`, value: count },
    );
}

export function DivisionCountSelector({
  numOfTeamsInLeague: teams,
  selectedNum = 0,
  onSelect,
}: DivisionCountSelectorProps) {
  const { secondaryText } = useAppTheme();
  // 14 teams in 4 divisions make 3 each with 2 left over, hence "3 or 4 teams"; 12 teams make "3
  // teams". With 0 selected the division gives Infinity, which does no harm as the note isn't
  // rendered then.
  const least = Math.floor(teams / selectedNum);
  // The league may have got more teams, or fewer, since it was divided.
  const size = teams % selectedNum ? `${least} or ${least + 1} teams` : counted(least, 'team');
  return (
    <View>
      <SectionHeaderRow title="Num of Divisions" />
      <HorizontalOptionPicker
        contentContainerStyle={styles.options}
        items={listDivisionCounts(teams)}
        label="Num of Divisions"
        onSelected={onSelect}
        selectedValue={selectedNum}
      />
      {selectedNum !== 0 && (
        <AppText color={secondaryText} style={styles.note}>
          {`(Each division will have ${size})`}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: 16, paddingVertical: 6 },
  note: { ...Fonts.Styles.Body3, marginTop: 6, marginHorizontal: 16 },
});
