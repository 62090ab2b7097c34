/*
 * Edits the notes of a season as a list of title and text pairs. `NotesEditor` keeps the list
 * through `useEditableList` and gives each item its own update and remove, while an item sends
 * back its whole note with one field replaced. The list on screen may hold more than what is
 * reported, as notes without a text are left out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LeagueNote } from '@/rules/history';
import { LabeledTextInput } from '@/ui/inputs';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { DashedButton } from '../dashed_button';
import { EditorField, editorStyles } from './editor_field';
import { useEditableList } from './use_editable_list';

/**
 * A note counts by its text alone: a title without a note stays on screen but is not reported. The
 * single blank gives an empty season one open note.
 */
const NOTES = { blanks: [{}], isFilled: ({ description }: LeagueNote) => description };
const LONGEST = 256;

interface NotesEditorProps {
  leagueNotes?: readonly LeagueNote[] | null;
  onChangeLeagueNotes: (notes: LeagueNote[]) => void;
}

export function NotesEditor({ leagueNotes, onChangeLeagueNotes }: NotesEditorProps) {
  const notes = useEditableList<LeagueNote>(leagueNotes, NOTES, onChangeLeagueNotes);
  // There is an entry to read even after the last note is removed, because the list then falls
  // back to its blank.
  const [first] = notes.entries;
  // A lone blank note cannot be removed, as that would only bring back another blank. A title is
  // enough to enable it, though such a note is not reported, so the field can still be cleared.
  const canDelete = notes.entries.length > 1 || !!(first.title || first.description);
  return (
    <View style={styles.notes}>
      {notes.entries.map((note, index) => (
        <NotesItem
          canDelete={canDelete}
          key={index}
          note={note}
          onDeleteNote={() => notes.remove(index)}
          onUpdateNote={(changed) => notes.update(index, changed)}
        />
      ))}
      <View style={styles.add}>
        <DashedButton icon="add" onPress={notes.add} text="ADD LEAGUE NOTE" />
      </View>
    </View>
  );
}

interface NotesItemProps {
  note: LeagueNote;
  canDelete: boolean;
  onDeleteNote: () => void;
  /**
   * Takes the complete note, not a change to it, so the caller replaces the entry at that index.
   */
  onUpdateNote: (note: LeagueNote) => void;
}

function NotesItem({ note, canDelete, onDeleteNote, onUpdateNote }: NotesItemProps) {
  const shared = editorStyles.useThemedStyles();
  const { mint, salmon, secondaryText } = useAppTheme();
  // Only colours the "note" label above the field. The border of the field keeps its own state.
  const [isFocused, setIsFocused] = useState(false);
  const { title = '', description = '' } = note;
  // With 250 characters typed, 6 are left. At 0 the counter turns salmon and reads "Max character
  // limit", and with an empty text it reads "256 character limit".
  const left = LONGEST - description.length;
  return (
    <View>
      <SectionHeaderRow
        hideRightIcon
        onPressRight={onDeleteNote}
        rightButtonDisabled={!canDelete}
        rightText="REMOVE"
        rightTextStyle={{ color: salmon }}
        title="LEAGUE NOTE"
      />
      <View style={shared.rows}>
        <LabeledTextInput
          autoCapitalize="sentences"
          label="title"
          onChangeText={(text) => onUpdateNote({ ...note, title: text })}
          type="dark"
          value={title}
        />
        <AppText color={isFocused ? mint : secondaryText} style={Fonts.Styles.Body2}>
          note
        </AppText>
        <View>
          <EditorField
            accessibilityLabel="note"
            maxLength={LONGEST}
            multiline
            onChangeText={(text) => onUpdateNote({ ...note, description: text })}
            onFocusChange={setIsFocused}
            placeholder="e.g. Add recap of this season, notable moments, link to old platform, etc."
            style={styles.description}
            value={description}
          />
          <AppText color={left > 0 ? secondaryText : salmon} style={styles.counter}>
            <AppText inheritStyles style={Fonts.Styles.Body3Bold}>
              {left > 0 ? left : 'Max'}
            </AppText>
            {left > 0 && description ? ' characters left' : ' character limit'}
          </AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * The bottom padding of 28 in the text field keeps typed lines above the counter, which is laid
 * over the field 8 from its bottom edge.
 */
const styles = StyleSheet.create({
  notes: { gap: 16 },
  add: { paddingHorizontal: 16 },
  description: {
    height: 176,
    paddingTop: 10,
    paddingBottom: 28,
    fontSize: 14,
    textAlignVertical: 'top',
  },
  counter: { ...Fonts.Styles.Body3, position: 'absolute', right: 12, bottom: 8 },
});
