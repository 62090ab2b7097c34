import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import type { DeviceContact } from '@/platform/contacts';
import { getInviteLink } from '@/rules/sharing';
import { listMyContacts } from '@/state/contact';
import { listAllFriends } from '@/state/friend';
import { generateInviteLink } from '@/state/invite';
import { getAllRequested, getAllRequests, RequestType } from '@/state/request';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { Invitation } from './invitation';
import { toContactInfos } from './invite_sections';

/** The given link, else that of the code that the store keeps, else a new one. */
export function useInviteLink({ inviteType, inviteTypeId, inviteLink }: Invitation) {
  const keptCode = useAppSelector(({ invite }) =>
    inviteType === 'friend_invite'
      ? invite.friendInviteCode
      : invite.leagueInviteCodeMap[inviteTypeId],
  );
  const link = inviteLink || (keptCode ? getInviteLink(keptCode) : undefined);
  const { hasFailed, retry } = useLoadWhenMissing(
    `invite_link:${inviteType}:${inviteTypeId}`,
    async (dispatch) =>
      inviteType !== 'promo_invite' && dispatch(generateInviteLink(inviteType, inviteTypeId)),
    !link,
  );
  return { link, retry: hasFailed ? retry : undefined };
}

/** What the server knows of the contacts; nothing before it has answered, and nobody after a failure. */
export function useContactMatches(contacts: readonly DeviceContact[] | undefined) {
  const phone = useAppSelector(({ auth }) => auth.user?.phone ?? '');
  const email = useAppSelector(({ auth }) => auth.user?.email ?? '');
  // Contacts may come late: the user takes their time over the system's question.
  const { loading, result } = useLoadWhenMissing(
    `${contacts?.length} contacts of ${phone} ${email}`,
    (dispatch) => dispatch(listMyContacts(toContactInfos(contacts ?? []), { phone, email })),
    !!contacts?.length,
  );

  if (!contacts?.length) return [];
  return loading ? undefined : (result?.contacts ?? []);
}

/** Who has been invited already, and a way to add somebody. */
export function useInvitedIds({ inviteType, inviteTypeId }: Invitation) {
  const friendRequests = useAppSelector(({ request }) => request.friend.outbounds);
  const [added, setAdded] = useState<readonly string[]>([]);
  const isForFriends = inviteType === 'friend_invite';
  useLoadWhenMissing('requests', (dispatch) => dispatch(getAllRequests()), isForFriends);
  useLoadWhenMissing('friends', (dispatch) => dispatch(listAllFriends()), isForFriends);
  const { result } = useLoadWhenMissing(
    `asked to league ${inviteTypeId}`,
    (dispatch) => dispatch(getAllRequested(RequestType.LEAGUE, inviteTypeId)),
    inviteType === 'league_invite',
  );
  const asked = result?.requests?.map((request) => request.requestee_id) ?? [];

  const asFriends = (friendRequests ?? []).map((request) => request.requestee_id);
  return {
    invitedIds: isForFriends ? asFriends : [...asked, ...added],
    markInvited: (userId: string) => setAdded((known) => [...known, userId]),
  };
}
