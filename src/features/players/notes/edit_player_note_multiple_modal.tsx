/*
 * Lets a league's note on a player be written, saved or removed in a full-height sheet.
 * EditPlayerNoteMultipleModal is the sheet, NoteEditor holds the draft and sends the requests, and
 * Counter tells how much room is left. Saving keeps the sheet open until the request succeeds,
 * while removing closes it at once. onClose carries no result: whoever opened the sheet sees the
 * outcome through the store.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { showAlert, showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { addLeaguePlayerNote, removeLeaguePlayerNote } from '@/state/league';
import { CloseIconButton, GradientButton, Touchable } from '@/ui/buttons';
import { useOccupation, useSending, useTimeout } from '@/ui/hooks';
import { AppTextInput } from '@/ui/inputs';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible } from '@/ui/theme';
import { useLeagueNote } from './use_league_note';

/**
 * Shared by the input's maxLength and the counter, so "Max" appears exactly where typing stops.
 */
const LIMIT = 150;
const TITLE = 'League Note';
const FOCUS_DELAY = 300;

interface NoteEditorProps {
  leagueId: string;
  playerId: string;
  onClose: () => void;
}

/** Where the commissioner writes or removes the league's note on a player. */
export function EditPlayerNoteMultipleModal({
  visible = true,
  ...editor
}: NoteEditorProps & { visible?: boolean }) {
  // The editor object holds every prop but visible, so the sheet and NoteEditor are given the same
  // onClose.
  return (
    <SwipeModal
      dragEnabled={false}
      hasGrip={false}
      height="100%"
      isBottomAlign
      label={TITLE}
      onClose={editor.onClose}
      visible={visible}
    >
      <NoteEditor {...editor} />
    </SwipeModal>
  );
}

/**
 * An empty text reads "150 character limit", nine letters read "141 characters left", and a full
 * text reads "Max character limit".
 */
function Counter({ length }: { length: number }) {
  const styles = themed.useThemedStyles();
  // A stored note longer than the limit also counts as full, where the subtraction would give a
  // negative number.
  const isFull = length >= LIMIT;
  return (
    <AppText style={[styles.counter, isFull && styles.full]}>
      <AppText inheritStyles style={Fonts.Styles.Body3Bold}>
        {`${isFull ? 'Max' : LIMIT - length} `}
      </AppText>
      {length === 0 || isFull ? 'character limit' : 'characters left'}
    </AppText>
  );
}

function NoteEditor({ leagueId, playerId, onClose }: NoteEditorProps) {
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();
  // useState keeps the first value the hook returns, so noteAtOpen stays fixed even if the store's
  // note changes later. It seeds the draft, and it decides whether there are unsaved edits and
  // whether REMOVE is enabled.
  const [noteAtOpen] = useState(useLeagueNote(leagueId, playerId));
  const [text, setText] = useState(noteAtOpen);
  // Compares with the note at opening, so typing a letter and deleting it again ends the
  // occupation.
  useOccupation(text !== noteAtOpen);
  const { loading, send } = useSending();
  const input = useRef<TextInput>(null);
  // The ref is read when the timer fires, not during this render, when the input may not be
  // mounted yet.
  useTimeout(() => input.current?.focus(), FOCUS_DELAY);

  // A failure shows an alert and leaves the sheet and the draft as they are, so the user can press
  // SAVE again without retyping. That is why closing is tied to success.
  const save = () =>
    send({
      // The text is sent as typed. Trimming serves just to enable the button: two spaces cannot be
      // saved, but " a " goes out with its spaces.
      request: () => dispatch(addLeaguePlayerNote(leagueId, playerId, text)),
      onErrors: () => void showAlert({ title: 'Uh oh!', message: 'There was an error.' }),
      onSuccess: onClose,
      toast: { text: 'Saved!', icon: 'success' },
    });
  // Does not go through useSending: the sheet closes without waiting for the answer, so a failure
  // is reported by a toast instead of inside the editor.
  const remove = () => {
    dispatch(removeLeaguePlayerNote(leagueId, playerId)).then(
      showNetworkActionFailureToastIfNeeded,
    );
    onClose();
  };

  return (
    <SafeAreaBottomContainer style={styles.editor}>
      <View style={styles.header}>
        <View style={styles.side}>
          <CloseIconButton onPress={onClose} size={26} />
        </View>
        <AppText role="heading" style={styles.title}>
          {TITLE}
        </AppText>
        <Touchable
          disabled={!noteAtOpen || loading}
          onPress={remove}
          style={[styles.side, styles.remove, !noteAtOpen && styles.faded]}
        >
          <AppText style={styles.removeText}>REMOVE</AppText>
        </Touchable>
      </View>
      <AppText style={styles.explanation}>
        Only commish can add/edit player notes – the note will be visible to everyone in the league
      </AppText>
      <View style={styles.box}>
        <AppTextInput
          accessibilityLabel="Note"
          maxLength={LIMIT}
          multiline
          onChangeText={setText}
          placeholder="e.g. Add terms for contract leagues or college player name for draft placeholders."
          ref={input}
          style={styles.input}
          value={text}
        />
        <Counter length={text.length} />
      </View>
      <View style={styles.footer}>
        <GradientButton disable={!text.trim()} loading={loading} onPress={save} text="SAVE" />
      </View>
    </SafeAreaBottomContainer>
  );
}

/**
 * Both side boxes have the same width, which keeps the title centred although the buttons differ
 * in size. The box may shrink below its 180 when height is short, and the footer's auto margin
 * pushes SAVE to the bottom. The full colour is adjusted against backgroundCard because the
 * counter is drawn on it.
 */
const themed = createThemedStyleSheet((theme) => ({
  editor: { flex: 1, paddingBottom: 16, backgroundColor: theme.backgroundDark },
  header: { height: 60, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  side: { width: 96, height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.Styles.Title, flex: 1, textAlign: 'center', color: theme.primaryText },
  remove: { justifyContent: 'flex-end', paddingRight: 10 },
  removeText: { ...Fonts.Styles.TextCtaSmall, color: theme.salmon },
  faded: { opacity: 0.4 },
  explanation: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    marginHorizontal: 16,
    color: theme.secondaryText,
  },
  box: {
    height: 180,
    flexShrink: 1,
    gap: 8,
    margin: 16,
    padding: 14,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  input: { ...Fonts.Styles.Body1, flex: 1, textAlignVertical: 'top', color: theme.primaryText },
  counter: { ...Fonts.Styles.Body3, alignSelf: 'flex-end', color: theme.secondaryText },
  full: { color: toLegible('#FC2B6D', theme.backgroundCard) },
  footer: { marginTop: 'auto', paddingHorizontal: 16 },
}));
