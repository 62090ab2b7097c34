/*
 * Shows a player's league note in a band, a dashed button to add one, or neither when there is no
 * note and the user is not the commissioner. The pencil in the band and the add button open the
 * same editor through the isEditing state. The editor hands nothing back: the note is read from
 * the store, so band and button change places when the store does.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getIsCommish } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { EditPlayerNoteMultipleModal } from './edit_player_note_multiple_modal';
import { useLeagueNote } from './use_league_note';

/** The league's note on a player, for all to read and for the commissioner to write. */
export function PlayerNote({ leagueId, playerId }: { leagueId: string; playerId: string }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // An empty string stands for no note, hence the !! below: a bare string must not end up as a
  // child outside a text element.
  const note = useLeagueNote(leagueId, playerId);
  // Read through a selector, so the edit controls follow a change of the signed-in user or of the
  // league's commissioner.
  const isCommish = useAppSelector((state) =>
    getIsCommish(state, leagueId, state.auth.user?.user_id),
  );
  // The editor is rendered outside the branches for note and no note, so it stays mounted when
  // saving or removing swaps one for the other.
  const [isEditing, setIsEditing] = useState(false);
  // The two controls that use this are not on screen together: one needs a note, the other its
  // absence.
  const edit = () => setIsEditing(true);

  return (
    <>
      {!!note && (
        <View style={styles.band}>
          <AppText style={styles.note}>
            <AppText style={styles.label}>LEAGUE NOTE: </AppText>
            {note}
          </AppText>
          {isCommish && (
            <Touchable
              accessibilityLabel="Edit league note"
              hitSlop={10}
              onPress={edit}
              style={styles.edit}
            >
              <Icon color={theme.primaryText} name="pencil" size={13} />
            </Touchable>
          )}
        </View>
      )}
      {!note && isCommish && (
        <Touchable onPress={edit} style={styles.add}>
          <Icon color={theme.secondaryText} name="document-text-outline" size={20} />
          <AppText style={styles.label}>LEAGUE NOTE</AppText>
        </Touchable>
      )}
      <EditPlayerNoteMultipleModal
        leagueId={leagueId}
        onClose={() => setIsEditing(false)}
        playerId={playerId}
        visible={isEditing}
      />
    </>
  );
}

/**
 * The note takes the free width, so a long text wraps beside the pencil instead of pushing it out.
 * The pencil's circle is 24 wide, and a hitSlop of 10 on each side makes it 44 to the touch.
 */
const themed = createThemedStyleSheet((theme) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: '#2C3848',
  },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    letterSpacing: 1,
    color: theme.secondaryText,
  },
  note: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 20, color: theme.primaryText },
  edit: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.gray500,
  },
  add: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 8,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: theme.gray500,
  },
}));
