import { useAppSelector } from '@/core/store';
import { InvitePage } from './invite_page';

/** The user's own link, and the people of their address book to befriend or to invite. */
export function InviteFriendsScreen() {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  return (
    <InvitePage
      heading="Contacts"
      hint="Find your friends or invite your friend."
      inviteType="friend_invite"
      inviteTypeId={userId}
      title="Invite Friends"
    />
  );
}
