/*
 * Builds the `Sending` records for joining, applying, inviting and answering, without sending
 * anything itself. Each one holds the question, the request and what follows success, and runs
 * only when it is passed to `send` from `useSending`. The user's side comes first, then the
 * league's. A request is identified by its kind, the other person and the lobby, so choosing the
 * right person's id is what most of these functions have to get right.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { navigateMain, openSoloOverUnder } from '@/navigation';
import { getGameKey, MATCHMAKING_JOIN_TYPE, MATCHMAKING_REQUEST_TYPE } from '@/rules/matchmaking';
import {
  joinMatchmakingLeague,
  type ListedLobby,
  type MatchmakingLobby,
  sendMatchmakingRequest,
} from '@/state/matchmaking';
import { acceptRequest, cancelRequest, declineRequest, type FriendRequest } from '@/state/request';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import type { Sending } from '@/ui/hooks';

const { REQUEST, INVITE } = MATCHMAKING_REQUEST_TYPE;
/**
 * These are plain functions rather than hooks, so they use the store directly and can be called
 * from event handlers.
 */
const { dispatch, getState } = appStore;

/**
 * The parts that differ between actions; `confirmed` turns the two texts into a dialog title and a
 * toast.
 */
interface Action extends Pick<Sending, 'request' | 'onSuccess'> {
  question: string;
  done: string;
}

/** For `useSending`: asked first, and ends in a toast either way. */
const confirmed = ({ question, done, ...sending }: Action): Sending => ({
  ...sending,
  ask: { title: question },
  toast: { icon: 'success', text: done },
  // Only the first of the reasons is shown, however many come back.
  onErrors: ([reason]) => showToast({ icon: 'error', text: `Error: ${reason}` }),
});

/** Whoever may still be invited by other leagues is offered to end that. */
function openJoinedLeague(lobby: ListedLobby, isInvitable: boolean) {
  const { lobby_id: leagueId } = lobby;
  // A squad's home is its chat beside the picks.
  if (lobby.sport === 'lounge') {
    // The squad is selected before the screen is opened, so that the choice is already in the
    // store when the screen mounts.
    dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
    openSoloOverUnder({}, { leagueId });
    return;
  }
  // The confirmation is requested through the route's parameters, so it belongs to the league page
  // and not to the lobby being left.
  navigateMain('LeaguesDetailScreen', {
    leagueId,
    triggerConfirmation: isInvitable
      ? {
          notificationType: 'join_matchmaking_league',
          payload: { leagueId, lobby, noOpacity: true },
          disableAutoClose: true,
        }
      : undefined,
  });
}

/** Whether the commissioner is asked first, or the user is in at once. */
export const needsRequest = ({ join_type }: MatchmakingLobby) =>
  join_type === MATCHMAKING_JOIN_TYPE.REQUEST;

/**
 * Uses the same test as `joinMatchmakingLobby`, so the label agrees with what a press without an
 * invitation will do.
 */
export const getJoinLabel = (lobby: MatchmakingLobby) => (needsRequest(lobby) ? 'REQUEST' : 'JOIN');

/**
 * Serves both directions: with REQUEST the user applies to `userId`, with INVITE that person is
 * invited into the lobby.
 */
const ask = (userId: string, lobby: ListedLobby, kind: typeof REQUEST | typeof INVITE) =>
  dispatch(
    sendMatchmakingRequest(
      userId,
      lobby.lobby_id,
      kind,
      lobby.lobby_id,
      lobby.sport,
      lobby.season_type,
      lobby.season,
    ),
  );

/** An invitation opens any lobby; without one its kind decides. */
export function joinMatchmakingLobby(lobby: ListedLobby, invite?: FriendRequest): Sending {
  const { lobby_id: lobbyId, sport, title } = lobby;
  const join = {
    question: `Are you sure you wish to join ${title}?`,
    done: `You have joined ${title}!`,
  };
  // Tested before the join type, so somebody invited to a lobby that takes requests is in at once.
  if (invite) {
    return confirmed({
      ...join,
      request: () => dispatch(acceptRequest(INVITE, invite.requester_id, lobbyId)),
      // Tracking happens on any success, but the league opens only while `isHere` holds.
      onSuccess(_, isHere) {
        AnalyticsTracker.trackAcceptMatchmakingLeagueInvite(sport);
        // After an invitation the offer is made without looking at the preferences; a direct join
        // below makes it only if they are open.
        if (isHere) openJoinedLeague(lobby, true);
      },
    });
  }
  if (needsRequest(lobby)) {
    return confirmed({
      question: `Are you sure you wish to apply to ${title}?`,
      done: `You have applied to ${title}!`,
      request: () => ask(lobby.owner_id ?? '', lobby, REQUEST),
      // No league is opened here, because the user is not a member until the application is
      // accepted.
      onSuccess: () => AnalyticsTracker.trackRequestJoinMatchmakingLeague(sport),
    });
  }
  return confirmed({
    ...join,
    request: () => dispatch(joinMatchmakingLeague(lobbyId, sport, lobby.season_type, lobby.season)),
    onSuccess(_, isHere) {
      AnalyticsTracker.trackDirectJoinMatchmakingLeague(sport);
      // Read after the join has succeeded, so a change made in the meantime counts. With no stored
      // preferences the offer is left out.
      const preferences = getState().matchmaking.userPreferencesMap[getGameKey(lobby)];
      if (isHere) openJoinedLeague(lobby, !!preferences?.is_open);
    },
  });
}

/**
 * The user sent this one, so the other person is the requestee. Accepting and declining, further
 * down, name the requester instead.
 */
export const cancelApplication = (request: FriendRequest, title = ''): Sending =>
  confirmed({
    question: `Are you sure you wish to cancel your request to ${title}?`,
    done: 'Request cancelled.',
    request: () => dispatch(cancelRequest(REQUEST, request.requestee_id, request.type_id)),
  });

export const declineInvite = (invite: FriendRequest, sport: string, name: string): Sending =>
  confirmed({
    question: `Are you sure you wish to decline ${name}'s invite?`,
    done: 'Request declined.',
    request: () => dispatch(declineRequest(INVITE, invite.requester_id, invite.type_id)),
    onSuccess: () => AnalyticsTracker.trackRejectMatchmakingLeagueInvite(sport),
  });

/**
 * The league's answer to an applicant: the kind is REQUEST, where `declineInvite` has INVITE, and
 * the person named is the one who applied.
 */
export const declineApplication = (request: FriendRequest, sport: string): Sending =>
  confirmed({
    question: `Are you sure you wish to decline ${request.requester_display_name}'s request?`,
    done: 'Request declined.',
    request: () => dispatch(declineRequest(REQUEST, request.requester_id, request.type_id)),
    onSuccess: () => AnalyticsTracker.trackRejectMatchmakingRequest(sport),
  });

/**
 * The applicant becomes the member here, so nothing is opened for the user who accepts.
 */
export const acceptApplication = (request: FriendRequest, sport: string): Sending =>
  confirmed({
    question: `Are you sure you wish to add ${request.requester_display_name} to your league?`,
    done: `${request.requester_display_name} has joined the league!`,
    request: () => dispatch(acceptRequest(REQUEST, request.requester_id, request.type_id)),
    onSuccess: () => AnalyticsTracker.trackAcceptMatchmakingRequest(sport),
  });

export const inviteUser = (userId: string, name: string, lobby: ListedLobby): Sending =>
  confirmed({
    question: `Are you sure you wish to invite ${name} to your league?`,
    done: 'Invite sent!',
    request: () => ask(userId, lobby, INVITE),
    onSuccess: () => AnalyticsTracker.trackInviteToMatchmakingLeague(),
  });

/**
 * Needs only the ids and not the request record, so it can be called from a list of people.
 */
export const cancelInvite = (userId: string, name: string, lobbyId: string): Sending =>
  confirmed({
    question: `Are you sure you wish to cancel the invite to ${name}?`,
    done: 'Invite cancelled.',
    request: () => dispatch(cancelRequest(INVITE, userId, lobbyId)),
  });
