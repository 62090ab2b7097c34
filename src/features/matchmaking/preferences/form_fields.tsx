/*
 * Renders two controlled inputs for matchmaking forms, a group of selectable tags and a multi-line
 * note. Neither keeps state: the current value comes in through props and the complete next value
 * goes out through onChange. The caller must store that value and pass it back, or the change will
 * not show.
 */
import { StyleSheet, View } from 'react-native';
import { LONGEST_NOTE, type TagGroup } from '@/rules/matchmaking';
import { Field, FieldGroup } from '@/ui/inputs';
import { HorizontalSelectGroup } from '@/ui/options';
import { CellSetting } from '@/ui/settings';
import { useTextScale } from '@/ui/text';
import { getMainColorForSport, useAppTheme } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';

interface TagGroupFieldProps {
  group: TagGroup;
  sport: string;
  chosen?: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** Any number of a group's choices. */
export function TagGroupField({ group, sport, chosen = [], onChange }: TagGroupFieldProps) {
  const { secondaryText } = useAppTheme();
  // A tap reports one value, but onChange gets the whole list that toggleItem makes from it and
  // the current one. With nothing chosen yet, the list starts out empty.
  const toggle = (value: string) => onChange(toggleItem(chosen, value));
  // The 50 appended to the color is a hexadecimal alpha, about 31 percent, so the color must be a
  // six-digit hex string.
  return (
    <CellSetting title={group.name} titleColor={secondaryText}>
      <HorizontalSelectGroup
        contentContainerStyle={styles.choices}
        itemSelectedBackgroundColor={`${getMainColorForSport(sport, undefined, true)}50`}
        itemSelectedBorderColor={getMainColorForSport(sport)}
        items={group.list}
        label={group.name}
        onSelected={toggle}
        selectedValues={chosen}
        wrap={group.wrap}
      />
    </CellSetting>
  );
}

const NOTE_HEIGHT = 88;

interface NoteFieldProps {
  value: string;
  placeholder: string;
  onChange: (note: string) => void;
}

/**
 * Leading blanks go before the cut, so they use up none of the allowed length, and a text of
 * nothing but blanks becomes empty. The counter shows the length of the value passed in, in UTF-16
 * units, so many an emoji counts as two.
 */
export function NoteField({ value, placeholder, onChange }: NoteFieldProps) {
  // The box grows with the user's text size: at a scale of 1.5 it is 88 * 1.5 = 132 high.
  const height = NOTE_HEIGHT * useTextScale();
  return (
    <View style={styles.note}>
      <FieldGroup hint={`${value.length} of ${LONGEST_NOTE} characters`} title="Note">
        <Field
          accessibilityLabel="Note"
          autoFocus={false}
          customStyles={[styles.input, { height }]}
          multiline
          // A length that the field itself keeps would let blanks before a pasted text cut off its end.
          onChangeText={(text) => onChange(text.trimStart().slice(0, LONGEST_NOTE))}
          placeholder={placeholder}
          value={value}
        />
      </FieldGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { paddingHorizontal: 16 },
  note: { marginTop: 28, paddingHorizontal: 16 },
  input: { paddingTop: 14, paddingBottom: 14, textAlignVertical: 'top' },
});
