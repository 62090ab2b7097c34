import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { DeviceContact } from '@/platform/contacts';
import { getInviteLink } from '@/rules/sharing';
import { type ContactMatch, listMyContacts } from '@/state/contact';
import { listMyFriends } from '@/state/friend';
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
  const dispatch = useAppDispatch();
  const phone = useAppSelector(({ auth }) => auth.user?.phone ?? '');
  const email = useAppSelector(({ auth }) => auth.user?.email ?? '');
  const [answer, setAnswer] = useState<{ about: unknown; matches: readonly ContactMatch[] }>();

  // Contacts may come late: the user takes their time over the system's question.
  useEffect(() => {
    if (!contacts?.length) return;
    let isLatest = true;
    dispatch(listMyContacts(toContactInfos(contacts), { phone, email })).then((outcome) => {
      if (isLatest) setAnswer({ about: contacts, matches: outcome.errors ? [] : outcome.contacts });
    });
    return () => {
      isLatest = false;
    };
  }, [dispatch, contacts, phone, email]);

  if (!contacts?.length) return [];
  return answer?.about === contacts ? answer.matches : undefined;
}

/** Who has been invited already, and a way to add somebody. */
export function useInvitedIds({ inviteType, inviteTypeId }: Invitation) {
  const dispatch = useAppDispatch();
  const friendRequests = useAppSelector(({ request }) => request.friend.outbounds);
  const [ids, setIds] = useState<readonly string[]>([]);

  useEffect(() => {
    if (inviteType === 'friend_invite') {
      dispatch(getAllRequests());
      dispatch(listMyFriends());
    }
    if (inviteType !== 'league_invite') return;
    dispatch(getAllRequested(RequestType.LEAGUE, inviteTypeId)).then((outcome) => {
      const asked = outcome.errors ? [] : outcome.requests.map((request) => request.requestee_id);
      setIds((known) => [...known, ...asked]);
    });
  }, [dispatch, inviteType, inviteTypeId]);

  const asFriends = (friendRequests ?? []).map((request) => request.requestee_id);
  return {
    invitedIds: inviteType === 'friend_invite' ? asFriends : ids,
    markInvited: (userId: string) => setIds((known) => [...known, userId]),
  };
}
