import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRostersInLeague } from '@/state/league';
import { GradientButton } from '@/ui/buttons';
import { HorizontalOptionPicker } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { SheetCard } from '@/ui/sheets';
import { CheckedRow } from '../rosters/pickers/checked_row';
import { RosterPickerList } from '../rosters/pickers/roster_picker_list';
import { FILTER_TYPES, type FilterType, TRANSACTION_TYPE_NAMES } from './transaction_types';

const ALL = 'all';

const TYPE_OPTIONS = [
  { value: ALL, name: 'All Types' } as const,
  ...FILTER_TYPES.map((value) => ({ value, name: TRANSACTION_TYPE_NAMES[value] })),
];

interface TransactionFiltersModalProps {
  leagueId: string;
  selectedRosterId?: number;
  selectedType?: FilterType;
  onUpdateFilters: (rosterId?: number, type?: FilterType) => void;
  onClose: () => void;
}

/** Narrows a league's transactions to a type and a team. Only "Done" applies the choice. */
export function TransactionFiltersModal({
  leagueId,
  onClose,
  ...props
}: TransactionFiltersModalProps) {
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const [rosterId, setRosterId] = useState(props.selectedRosterId);
  const [type, setType] = useState(props.selectedType);

  const apply = () => {
    props.onUpdateFilters(rosterId, type);
    onClose();
  };

  return (
    <SheetCard
      footer={<GradientButton onPress={apply} text="Done" />}
      onClose={onClose}
      title="Transaction Filters"
    >
      <RosterPickerList
        onPress={setRosterId}
        rosters={rosters}
        selectedRosterId={rosterId}
        usersInLeagueMap={members ?? {}}
      >
        <SectionHeaderRow title="TRANSACTION TYPE" />
        <View>
          <HorizontalOptionPicker
            contentContainerStyle={styles.types}
            items={TYPE_OPTIONS}
            label="Transaction type"
            onSelected={(value) => setType(value === ALL ? undefined : value)}
            selectedValue={type ?? ALL}
          />
        </View>
        <SectionHeaderRow title="TEAMS" />
        <CheckedRow onPress={() => setRosterId(undefined)} selected={!rosterId} text="All Teams" />
      </RosterPickerList>
    </SheetCard>
  );
}

const styles = StyleSheet.create({ types: { paddingHorizontal: 16, paddingBottom: 8 } });
