/*
 * Sheet for a single team that shows one of two faces, depending on whether a user was passed.
 * With an owner it offers to free the team or to remove that member from the league; without one
 * it lists the free members to choose from. Each choice dispatches its request and passes the
 * promise to finish, which closes the sheet and reports the outcome. The owner and the free
 * members are props, so the opener has to supply them.
 */
import { View } from 'react-native';
import { type Failure, toReasons } from '@/core/api';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { changeRosterOwner, type LeagueUser, removeLeagueUser } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { UserActionRow } from '@/ui/rows';
import { SheetCard } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

interface LeagueMemberEditModalProps {
  leagueId: string;
  rosterIdSelected: number;
  /** The team's owner, if it has one. */
  user?: LeagueUser;
  /**
   * Read only when the team has no owner; an empty list shows the empty view.
   */
  usersWithoutRoster: readonly LeagueUser[];
  /** The commissioner, whom nobody removes here. */
  commishUserId?: string;
  onClose: () => void;
}

/** Gives a team without an owner to a member, or takes one from its owner. */
export function LeagueMemberEditModal({
  leagueId,
  rosterIdSelected,
  user,
  usersWithoutRoster,
  commishUserId,
  onClose,
}: LeagueMemberEditModalProps) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  const dispatch = useAppDispatch();

  /** The sheet closes at once; a toast says how it went. */
  const finish = async (change: Promise<Partial<Failure>>, done: string) => {
    // The request was already dispatched by the caller, so closing first doesn't hold it up, and
    // the choice can't be pressed a second time while the answer is awaited.
    onClose();
    // A refusal is expected as a resolved value with errors, not as a rejection. No errors means
    // success, and of several reasons only the first is shown.
    const { errors } = await change;
    showToast(
      errors ? { icon: 'error', text: toReasons(errors)[0] } : { icon: 'success', text: done },
    );
  };
  // Called without an id it passes undefined as the new owner, which leaves the team without one;
  // that is how the unassign button uses it.
  const give = (userId?: string) =>
    finish(dispatch(changeRosterOwner(leagueId, rosterIdSelected, userId)), 'Saved!');

  // The owner alone decides which face is shown, so the free members are ignored for a team that
  // has one.
  if (user)
    return (
      <SheetCard onClose={onClose} title="EDIT MEMBER">
        <UserActionRow user={user} />
        <View style={styles.buttons}>
          <OutlineButton height={48} onPress={() => give()} text="Unassign From Roster" />
          {user.user_id !== commishUserId && (
            <OutlineButton
              borderColor={salmon}
              height={48}
              onPress={() => finish(dispatch(removeLeagueUser(leagueId, user.user_id)), 'Done!')}
              text="Remove From League"
            />
          )}
        </View>
      </SheetCard>
    );
  // Reached only for a team without an owner. Pressing a member gives him the team at once, with
  // no further question.
  return (
    <SheetCard onClose={onClose} title="ASSIGN USER TO ROSTER">
      {usersWithoutRoster.length > 0 ? (
        <DragScrollView style={styles.list}>
          {usersWithoutRoster.map((member) => (
            <UserActionRow
              key={member.user_id}
              onPress={() => give(member.user_id)}
              user={member}
            />
          ))}
        </DragScrollView>
      ) : (
        <EmptyView icon="people" title="NO USERS TO ADD" />
      )}
    </SheetCard>
  );
}

/**
 * The list grows with its members up to 440 and scrolls beyond that, which keeps a long one from
 * filling the screen.
 */
const themed = createThemedStyleSheet(() => ({
  list: { maxHeight: 440 },
  buttons: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
}));
