import { useAppSelector } from '@/core/store';
import type { ReferringParams } from '@/state/branch';
import { getDraft } from '@/state/draft';
import { getCode, type InviteMetadata } from '@/state/invite';
import { getLeague, getUsersInLeague } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { describeInvitation } from './describe_invitation';
import { findInvitationKind } from './kinds';

const CODE_LINK = 'deep_link_league_invite_code';
const OWN_LINK = 'This invitation is your own. Send it to a friend.';

/** What the link's code stands for: nothing until the server has answered, or if it knows no such code. */
function useCodeInvite(code: string | undefined) {
  const { loading, result } = useLoadWhenMissing(
    `invitation ${code}`,
    (dispatch) => dispatch(getCode(code!)),
    !!code,
  );
  // Not what a lost connection says: the code may still be good.
  const refusal = result?.errors_with_code?.length ? result.errors : undefined;
  return { isLoading: loading, refusal, ...result?.code };
}

function useInvitedLeague(leagueId: string | undefined) {
  const league = useLoadWhenMissing(
    `invited to league ${leagueId}`,
    (dispatch) => dispatch(getLeague(leagueId!)),
    !!leagueId,
  );
  // Neither from a remembered answer nor into one: joining is about to change it.
  const members = useLoadWhenMissing(
    `members of the invited league ${leagueId}`,
    (dispatch) => dispatch(getUsersInLeague(leagueId!, true)),
    !!leagueId,
  );
  const memberIds = members.result?.users?.map((user) => user.user_id) ?? [];
  return { league: league.result?.league, memberIds };
}

/** Whoever is signed out sits in no draft, and may not look into one. */
function useDraftMembers(draftId: string | undefined, sport: string) {
  const isSignedIn = useAppSelector(({ auth }) => !!auth.token);
  useLoadWhenMissing(
    `draft ${draftId}`,
    (dispatch) => dispatch(getDraft(sport, draftId!)),
    !!draftId && isSignedIn,
  );
  const draft = useAppSelector((state) => state.draft.draftsMap[draftId ?? '']);
  return draft?.usersInDraft?.map((user) => user.user_id) ?? [];
}

/** All that is known of what a link invites to. The server's word counts before the link's. */
export function useInvited(link: ReferringParams) {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const channelIds = useAppSelector((state) => state.channel.channels);
  const { isLoading, refusal, ...invite } = useCodeInvite(link.code);
  const told = { ...link, ...invite.metadata } as InviteMetadata;
  const type = ((link.type === CODE_LINK && invite.type) || link.type) as ReferringParams['type'];
  const kind = findInvitationKind({ type, sport: told.sport });
  const sport = told.sport ?? undefined;

  const leagueId = kind === 'league' || kind === 'picks' ? told.league_id : undefined;
  const { league, memberIds } = useInvitedLeague(leagueId);
  const drafterIds = useDraftMembers(kind === 'draft' ? told.draft_id : undefined, sport ?? 'nfl');
  const isIn = (ids: readonly string[]) => !!userId && ids.includes(userId);

  const hasJoined =
    (kind === 'channel' && !!userId && channelIds.includes(told.channel_id ?? '')) ||
    (kind === 'draft' && isIn(drafterIds)) ||
    (!!leagueId && isIn(memberIds));
  const isOwn = kind === 'friend' && !!userId && invite.type_id === userId;

  return {
    isLoading: isLoading && !told.name,
    /** Why nobody can join by it, or not this user. */
    refusal: isOwn ? [OWN_LINK] : hasJoined ? undefined : refusal,
    kind,
    type,
    told,
    sport,
    /** Of a promotion that waits at the picks. */
    promo: link.promo ? String(link.promo) : undefined,
    leagueId,
    avatar: league?.avatar ?? told.avatar,
    ...(kind && describeInvitation(kind, told, league)),
    /** Nothing as long as they aren't known. */
    memberCount: memberIds.length || undefined,
    /** Of a contest, whose rules must be agreed to. */
    rulesAddress: league?.metadata?.opt_in_url,
    hasJoined,
  };
}

export type Invited = ReturnType<typeof useInvited>;
