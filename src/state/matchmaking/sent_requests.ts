/*
 * Keeps the record of what the user has sent: a map of requests by lobby and addressee, and a
 * tally per game of those sent today. Adding and removing both go through count, so that map and
 * tally move together. The functions are pure: they return a new state, or the very same object
 * when there is nothing to change.
 */
import { wasRequestSentToday } from '@/rules/matchmaking';
import type { FriendRequest, RequestKind } from '@/state/request';
import { withEntry, withoutEntry } from '@/utils/records';
import type { MatchmakingState } from './types';
import { gameKeyOf } from './wire';

const LEDGERS = {
  matchmaking_request: { sent: 'requestsSentMap', counts: 'dailyRequestsCountMap' },
  matchmaking_invite: { sent: 'invitesSentMap', counts: 'dailyInvitesCountMap' },
} as const;

type Ledger = (typeof LEDGERS)[keyof typeof LEDGERS];

/**
 * The cast admits that other kinds of request have no ledger. Callers must check for undefined,
 * and leave the state alone then.
 */
const ledgerOf = (kind: RequestKind) => (LEDGERS as Partial<Record<RequestKind, Ledger>>)[kind];

const sentKey = (typeId: string, requesteeId: string) => `${typeId}_${requesteeId}`;

/**
 * The step is 1 or -1. With a tally of 2, taking back a request from today leaves 1, while taking
 * back an older one leaves 2.
 */
function count(state: MatchmakingState, { counts }: Ledger, request: FriendRequest, step: number) {
  if (!wasRequestSentToday(request)) return state;
  const game = gameKeyOf(request);
  return { ...state, [counts]: withEntry(state[counts], game, (state[counts][game] ?? 0) + step) };
}

export function addSent(state: MatchmakingState, request: FriendRequest): MatchmakingState {
  const ledger = ledgerOf(request.request_type);
  if (!ledger) return state;
  const sent = withEntry(
    state[ledger.sent],
    sentKey(request.type_id, request.requestee_id),
    request,
  );
  // Replaces an entry under the same key but counts it anew, so a caller who may hold the request
  // already should use addSentOnce.
  return { ...count(state, ledger, request, 1), [ledger.sent]: sent };
}

/** A fetch may have brought it already, and asking twice makes no second request. */
export function addSentOnce(state: MatchmakingState, request: FriendRequest): MatchmakingState {
  const ledger = ledgerOf(request.request_type);
  // The creation time tells a repeat from a new request to the same person: the same time changes
  // nothing, another one replaces the entry and counts.
  const held = ledger && state[ledger.sent][sentKey(request.type_id, request.requestee_id)];
  return held?.created === request.created ? state : addSent(state, request);
}

export function removeSent(
  state: MatchmakingState,
  {
    requestType,
    typeId,
    requesteeId,
  }: { requestType: RequestKind; typeId: string; requesteeId: string },
): MatchmakingState {
  const ledger = ledgerOf(requestType);
  const key = sentKey(typeId, requesteeId);
  // The tally is corrected from the held request, since the arguments tell neither its game nor
  // its day. If none is held, a second removal cannot lower the tally again.
  const held = ledger && state[ledger.sent][key];
  if (!held) return state;
  return {
    ...count(state, ledger, held, -1),
    [ledger.sent]: withoutEntry(state[ledger.sent], key),
  };
}
