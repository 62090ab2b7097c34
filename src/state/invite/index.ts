import { AnalyticsTracker } from '@/core/analytics';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { joinedFromLeagueInvite } from '@/state/breadcrumb';
import * as requests from './requests';
import type { ContactInfo, InviteOptions, InviteType } from './types';

export type * from './types';

export const generateInviteLink = (
  inviteType: InviteType,
  typeId: string,
  options?: InviteOptions,
) =>
  serverOperation({
    start: { type: 'invite/GENERATE_INVITE_LINK', inviteType, typeId, options },
    request: () =>
      requests.createInviteLinkRequest({
        type: inviteType,
        type_id: typeId,
        expires_at: options?.expires_at || undefined,
        uses_remaining: options?.uses_remaining || undefined,
        code: options?.code || undefined,
      }),
    completed: (invite) => ({
      type: 'invite/GENERATE_INVITE_LINK_COMPLETED',
      invite: invite ?? null,
    }),
    failed: { type: 'invite/GENERATE_INVITE_LINK_ERROR' },
  });

/** What a code is for, without joining it. Also answers before sign-in. */
export const getCode = (code: string) =>
  serverOperation({
    start: { type: 'invite/GET_CODE', code },
    request: () => requests.getCodeRequest({ code }),
    completed: (invite) => ({ type: 'invite/GET_CODE_COMPLETED', code: invite ?? null }),
    failed: { type: 'invite/GET_CODE_ERROR' },
  });

/** Joins what the code is for; doing so twice does no harm. */
export const useCode =
  (code: string): Operation<Promise<Outcome<'invite/USE_CODE_COMPLETED'>>> =>
  (dispatch) =>
    dispatch(
      serverOperation({
        start: { type: 'invite/USE_CODE', code },
        request: async () => {
          const answer = await requests.redeemCodeRequest({ code });
          const { type, type_id: typeId } = answer.data ?? {};
          AnalyticsTracker.trackInviteJoin(type);
          AnalyticsTracker.branch_trackInviteJoin(type);
          AnalyticsTracker.fb_trackInviteJoin(type);
          if (type === 'league_invite') dispatch(joinedFromLeagueInvite(typeId));
          return answer;
        },
        completed: (invite) => ({ type: 'invite/USE_CODE_COMPLETED', invite: invite ?? null }),
        failed: { type: 'invite/USE_CODE_ERROR' },
      }),
    );

/** For views: the lint and the compiler take a function called `use…` for a hook. */
export const redeemCode = useCode;

/** Has the server write to each contact in that name. */
export const inviteFriends = (contacts: readonly ContactInfo[], myName: string) =>
  serverOperation({
    request: () => requests.inviteFriendsRequest({ contact_infos: contacts, my_name: myName }),
    completed: () => ({ type: 'invite/INVITE_FRIENDS_COMPLETED' }),
    failed: { type: 'invite/INVITE_FRIENDS_ERROR' },
  });
