import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRostersInLeague } from '@/state/league';
import { CloseIconButton, FlatButton } from '@/ui/buttons';
import { HorizontalOptionPicker } from '@/ui/options';
import { SHEET_HEADER_HEIGHT, SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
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
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const [rosterId, setRosterId] = useState(props.selectedRosterId);
  const [type, setType] = useState(props.selectedType);

  const apply = () => {
    props.onUpdateFilters(rosterId, type);
    onClose();
  };

  return (
    <SheetCard style={styles.sheet} title="Transaction Filters">
      <CloseIconButton color={theme.secondaryText} onPress={onClose} style={styles.close} />
      <AppText style={styles.heading}>TRANSACTION TYPE</AppText>
      <View>
        <HorizontalOptionPicker
          contentContainerStyle={styles.types}
          items={TYPE_OPTIONS}
          onSelected={(value) => setType(value === ALL ? undefined : value)}
          selectedValue={type ?? ALL}
        />
      </View>
      <AppText style={styles.heading}>TEAMS</AppText>
      <CheckedRow onPress={() => setRosterId(undefined)} selected={!rosterId} text="All Teams" />
      <RosterPickerList
        onPress={setRosterId}
        rosters={rosters}
        selectedRosterId={rosterId}
        usersInLeagueMap={members ?? {}}
      />
      <View style={styles.footer}>
        <FlatButton
          backgroundColor={theme.mint}
          borderRadius={23}
          height={46}
          onPress={apply}
          text="Done"
          textColor={theme.dark}
        />
      </View>
    </SheetCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  sheet: { backgroundColor: theme.backgroundDark },
  close: { position: 'absolute', top: 0, right: 8, height: SHEET_HEADER_HEIGHT },
  heading: {
    ...Fonts.Styles.Menu,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: theme.secondaryText,
  },
  types: { paddingHorizontal: 16, paddingBottom: 8 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
}));
