import { useAppSelector } from '@/core/store';
import { InvitePage } from '@/features/invites/invite_page';
import { getFriends, listAllFriends } from '@/state/friend';
import { useLoadWhenMissing } from '@/ui/hooks';

interface DraftboardInviteScreenProps {
  draftId: string;
  /** Made here when it isn't known yet. */
  inviteLink?: string;
}

/** Brings other people into a mock draft. */
export function DraftboardInviteScreen({ draftId, inviteLink }: DraftboardInviteScreenProps) {
  const friends = useAppSelector(getFriends);
  useLoadWhenMissing('friends to invite', (dispatch) => dispatch(listAllFriends()));
  return (
    <InvitePage
      friends={friends}
      heading="Invite to Mock Draft"
      inviteLink={inviteLink}
      inviteType="mockdraft_invite"
      inviteTypeId={draftId}
      isSearchUsers
      searchPlaceholder="Search contacts or users"
      title=""
    />
  );
}
