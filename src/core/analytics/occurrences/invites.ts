/*
 * Names the events around invitations, requests and the search for a league. The first part often
 * offers one step in up to three forms, for the general sender, branch and facebook, and each form
 * must be called by itself. The matchmaking part uses the general sender alone.
 */
import { toBranch, toFacebook, track } from '../senders';

export const inviteOccurrences = {
  trackAppInvite: (source?: string) => track('app_invite', { source }),
  trackLeagueInvite: (source?: string) => track('league_invite', { source }),
  branch_trackLeagueInvite: () => toBranch('league_invite'),
  // Carries the sport, which the two forms above leave out.
  fb_trackLeagueInvite: (sport?: string) => toFacebook('league_invite', { sport }),
  trackMockDraftInvite: () => track('mock_draft_invite'),
  trackInviteJoinClickExternal: (kind: string) => track('invite_join_click_external', { kind }),
  branch_trackInviteJoinClickExternal: (kind: string) =>
    toBranch('invite_join_click_external', { kind }),
  // Here too only this form takes a sport, and it may be missing.
  fb_trackInviteJoinClickExternal: (kind: string, sport?: string) =>
    toFacebook('invite_join_click_external', { kind, sport }),
  // Counts the joining itself, apart from the click on an invitation, which has its own event
  // above.
  trackInviteJoin: (inviteType?: string) => track('invite_join', { inviteType }),
  branch_trackInviteJoin: (inviteType?: string) => toBranch('invite_join', { inviteType }),
  fb_trackInviteJoin: (inviteType?: string) => toFacebook('invite_join', { inviteType }),
  trackAcceptRequest: (requestType: string) => track('accept_request', { requestType }),
  branch_trackAcceptRequest: (requestType: string) => toBranch('accept_request', { requestType }),
  fb_trackAcceptRequest: (requestType: string) => toFacebook('accept_request', { requestType }),

  trackFindLeagueToJoin: (sport: string) => track('find_league_to_join', { sport }),
  trackRecruitToLeague: (sport: string, step: string) =>
    track('recruit_to_league', { sport, step }),
  matchmaking_enableLeague: (sport: string) => track('matchmaking_enable_league', { sport }),
  // The event is named matchmaking_invite, and unlike its neighbours it says nothing of the sport.
  trackInviteToMatchmakingLeague: () => track('matchmaking_invite'),
  trackAcceptMatchmakingLeagueInvite: (sport: string) =>
    track('matchmaking_accept_invite', { sport }),
  trackRejectMatchmakingLeagueInvite: (sport: string) =>
    track('matchmaking_reject_invite', { sport }),
  // Asking to join and joining directly are separate events, so one is not counted within the
  // other.
  trackRequestJoinMatchmakingLeague: (sport: string) =>
    track('matchmaking_request_join', { sport }),
  trackDirectJoinMatchmakingLeague: (sport: string) => track('matchmaking_direct_join', { sport }),
  // Answers a request to join; the accept and reject events further up answer an invitation
  // instead.
  trackAcceptMatchmakingRequest: (sport: string) => track('matchmaking_accept_request', { sport }),
  trackRejectMatchmakingRequest: (sport: string) => track('matchmaking_reject_request', { sport }),
};
