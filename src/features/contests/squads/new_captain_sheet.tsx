/*
 * Lists the squad's other members in a sheet and makes the one pressed its captain. A press leads
 * to a question, then to the request with that member's id, and on success to the closing of the
 * sheet and a toast; useSending is given these steps as one description.
 */
import { useAppDispatch } from '@/core/store';
import { type LeagueUser, updateOwners } from '@/state/league';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { MemberAvatar } from './member_avatar';
import { useSquad } from './use_squad';

interface NewCaptainSheetProps {
  leagueId: string;
  isVisible: boolean;
  onClose: () => void;
}

/** The rows bring their own room at the sides. */
const TO_THE_EDGES = { marginHorizontal: -SHEET_LOOK.padding };

/** Hands a squad to another of its members. */
export function NewCaptainSheet({ leagueId, isVisible, onClose }: NewCaptainSheetProps) {
  const dispatch = useAppDispatch();
  const { members, ownId } = useSquad(leagueId);
  const { send } = useSending();
  // The user is left out, since handing the squad to oneself would change nothing. For someone
  // alone in the squad the list is empty, and the hint to invite a friend takes its place.
  const others = members.filter(({ user_id: id }) => id !== ownId);

  // onClose is handed over as onSuccess rather than called here, so a press alone does not close
  // the sheet.
  const handOver = ({ user_id: userId, display_name: name }: LeagueUser) =>
    send({
      ask: {
        title: `Make ${name} the captain?`,
        message: 'You stay in the squad, but no longer decide about it.',
      },
      // The list of owners names just the new captain and not the present one, in line with the
      // message that the user no longer decides.
      request: () => dispatch(updateOwners(leagueId, [userId])),
      onSuccess: onClose,
      toast: { icon: 'success', text: `@${name} is the captain now` },
    });

  return (
    <BottomSheetModal {...SHEET_LOOK} isVisible={isVisible} onClose={onClose} title="New captain">
      {others.length === 0 && (
        <EmptyView icon="people" message="Invite a friend first." title="Only you so far" />
      )}
      <DragScrollView style={TO_THE_EDGES}>
        {others.map((member, index) => (
          <SettingsMenuItem
            index={index}
            key={member.user_id}
            mark={null}
            numberOfLines={1}
            onPress={() => handOver(member)}
            picture={<MemberAvatar member={member} />}
            title={member.display_name}
          />
        ))}
      </DragScrollView>
    </BottomSheetModal>
  );
}
