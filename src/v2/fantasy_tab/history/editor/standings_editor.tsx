/*
 * Edits the final table of a typed season, one row per team with wins, losses and ties.
 * `StandingsEditor` holds the rows through `useEditableList`, and each `StandingsItem` sends back
 * its whole row with one field replaced. A row's rank is its position, so removing one moves those
 * below it up. Within a row, the return key leads from the team through the counts.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import type { ManualStanding } from '@/rules/history';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { EditorField, editorStyles } from './editor_field';
import { useEditableList } from './use_editable_list';

/**
 * Three blank rows to start with. A row is reported once it has a name; counts typed without one
 * stay on screen only.
 */
const ROWS = { blanks: [{}, {}, {}], isFilled: ({ name }: ManualStanding) => name };

/**
 * The order sets the columns and also the way the focus moves, since the refs are stored by index
 * in this list.
 */
const COUNTS = [
  ['wins', 'W'],
  ['losses', 'L'],
  ['ties', 'T'],
] as const;

/**
 * Reads the leading digits: "7" gives 7 and "1x" gives 1. An empty text or "x" gives null rather
 * than NaN, and null is shown as an empty field.
 */
const readCount = (text: string) => (/^\d/.test(text) ? Number.parseInt(text, 10) : null);

interface StandingsEditorProps {
  seasonStandings?: readonly ManualStanding[] | null;
  onChangeSeasonStandings: (rows: ManualStanding[]) => void;
}

export function StandingsEditor({
  seasonStandings,
  onChangeSeasonStandings,
}: StandingsEditorProps) {
  const shared = editorStyles.useThemedStyles();
  const rows = useEditableList<ManualStanding>(seasonStandings, ROWS, onChangeSeasonStandings);
  return (
    <View>
      <SectionHeaderRow
        hideRightIcon
        onPressRight={rows.add}
        rightText="+ ADD"
        rightTextStyle={{ color: useAppTheme().mint }}
        title="REGULAR SEASON STANDINGS"
      />
      <View style={shared.rows}>
        <Row style={shared.row}>
          <View style={styles.remove} />
          <AppText style={[shared.label, shared.grows]}>TEAM</AppText>
          <AppText style={[shared.label, styles.record]}>RECORD</AppText>
        </Row>
        {rows.entries.map((standing, index) => (
          <StandingsItem
            key={index}
            onDeleteStanding={index > 0 ? () => rows.remove(index) : undefined}
            onUpdateStanding={(changed) => rows.update(index, changed)}
            rank={index + 1}
            standing={standing}
          />
        ))}
      </View>
    </View>
  );
}

interface StandingsItemProps {
  rank: number;
  standing: ManualStanding;
  /** Missing for a row that must stay. */
  onDeleteStanding?: () => void;
  onUpdateStanding: (standing: ManualStanding) => void;
}

function StandingsItem({ rank, standing, onDeleteStanding, onUpdateStanding }: StandingsItemProps) {
  const shared = editorStyles.useThemedStyles();
  const { salmon } = useAppTheme();
  const countFields = useRef<(TextInput | null)[]>([]);
  // Gives the props that move the focus to the count at `index`: the team field passes 0 for wins,
  // and wins passes 1 for losses. Ties pass 3, which is past the end, and spreading the resulting
  // `false` adds nothing. The "submit" behaviour keeps the field from blurring first, so the
  // keyboard stays up between fields.
  const leadingTo = (index: number) =>
    index < COUNTS.length &&
    ({
      returnKeyType: 'next',
      submitBehavior: 'submit',
      // The ref is read when the key is pressed, because the field it leads to is not mounted yet
      // while this row first renders.
      onSubmitEditing: () => countFields.current[index]?.focus(),
    } as const);

  return (
    <Row style={shared.row}>
      {onDeleteStanding ? (
        <Touchable
          accessibilityLabel={`Remove row ${rank}`}
          hitSlop={10}
          onPress={onDeleteStanding}
          style={styles.remove}
        >
          <Icon color={salmon} name="remove-circle" size={24} />
        </Touchable>
      ) : (
        <View style={styles.remove} />
      )}
      <EditorField
        {...leadingTo(0)}
        accessibilityLabel={`Team, row ${rank}`}
        autoCapitalize="sentences"
        onChangeText={(name) => onUpdateStanding({ ...standing, name })}
        placeholder="Team"
        style={shared.grows}
        value={standing.name ?? ''}
      />
      {COUNTS.map(([field, letter], index) => (
        <EditorField
          {...leadingTo(index + 1)}
          accessibilityLabel={`${field}, row ${rank}`}
          key={field}
          keyboardType="number-pad"
          maxLength={2}
          onChangeText={(text) => onUpdateStanding({ ...standing, [field]: readCount(text) })}
          placeholder={letter}
          ref={(input) => {
            countFields.current[index] = input;
          }}
          style={styles.count}
          value={String(standing[field] ?? '')}
        />
      ))}
    </Row>
  );
}

/**
 * The widths keep the header over the fields: three counts of 38 and two gaps of 6 make the 126 of
 * the record label. The 24 of `remove` is held by an empty view where there is no remove button.
 */
const styles = StyleSheet.create({
  remove: { width: 24 },
  record: { width: 126, textAlign: 'center' },
  count: { width: 38, paddingHorizontal: 0, textAlign: 'center' },
});
