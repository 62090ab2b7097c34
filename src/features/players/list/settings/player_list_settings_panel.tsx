import { useState } from 'react';
import { View } from 'react-native';
import { IconButton, Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { SelectionSheet } from '@/ui/pickers/selection_sheet';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ListCalendar } from '../ranking/list_inputs';
import { EPlayerListType, getToggleId, type ListPlace, type ListSettings } from '../ranking/types';
import { describeSettings, SettingsChoices, settleSettings } from './settings_choices';
import { StatColumnsSheet } from './stat_columns_sheet';

interface PlayerListSettingsPanelProps {
  place: ListPlace;
  calendar: ListCalendar;
  settings: ListSettings;
  onSettingsUpdate: (settings: ListSettings) => void;
}

/** A list's title, which says what it is ranked by, and the sheets that change that and its columns. */
export function PlayerListSettingsPanel(props: PlayerListSettingsPanelProps) {
  const { calendar, settings } = props;
  const { sport, listType } = props.place;
  const { gray300 } = useAppTheme();
  const styles = themed.useThemedStyles();
  const [sheet, setSheet] = useState<'settings' | 'columns'>();
  const [draft, setDraft] = useState(settings);
  const hasColumns = sport === 'nfl' && listType !== EPlayerListType.WATCHLIST;
  const close = () => setSheet(undefined);

  const open = () => {
    setDraft(settings);
    setSheet('settings');
  };
  const apply = () => {
    close();
    props.onSettingsUpdate(settleSettings(draft, calendar));
  };

  return (
    <View style={styles.row}>
      <Touchable aria-expanded={sheet === 'settings'} onPress={open} style={styles.button}>
        <AppText numberOfLines={1} style={styles.title}>
          {describeSettings(sport, settings, calendar.season)}
        </AppText>
        <Icon color={gray300} name="chevron-down" size={16} />
      </Touchable>
      {hasColumns && (
        <IconButton
          color={gray300}
          label="Stat columns"
          name="options-outline"
          onPress={() => setSheet('columns')}
          size={22}
          style={styles.columns}
        />
      )}
      <SelectionSheet
        buttonText="Apply"
        isVisible={sheet === 'settings'}
        onClose={close}
        onConfirm={apply}
        title="List Settings"
      >
        <DragScrollView style={styles.choices}>
          <SettingsChoices
            calendar={calendar}
            onChange={(change) => setDraft({ ...draft, ...change })}
            settings={draft}
            sport={sport}
          />
        </DragScrollView>
      </SelectionSheet>
      <StatColumnsSheet
        isVisible={sheet === 'columns'}
        onClose={close}
        positions={calendar.positions}
        sport={sport}
        toggleId={getToggleId(listType)}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  button: { flexShrink: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.primaryText },
  columns: { marginLeft: 'auto', marginRight: -8 },
  // Of one height, so that a choice doesn't move from under the finger.
  choices: { height: 380, flexGrow: 0, flexShrink: 1, marginBottom: 12 },
}));
