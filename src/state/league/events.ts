/*
 * Builds the store actions for live changes to leagues, members, rosters, matchups and chat. Most
 * creators only pair an action type with the payload and leave merging to the reducer. Chat
 * messages are the exception: a new one is an operation, because it needs the signed-in user, the
 * hidden authors and the league's name from the store.
 */
import { noteLiveChange, type Operation, type StoreAction, storeAction } from '@/core/store';
import type { TextEmbeds } from '@/rules/messages';
import { isAuthorHidden } from '@/state/local_data';
import type { LegAnswer } from './merge/matchups';
import type { RosterAnswer } from './merge/rosters';
import type {
  League,
  LeaguePlayerStatus,
  LeagueUser,
  ManualLeagueHistory,
  Matchup,
  Transaction,
} from './types';

/** What the server tells through the user's and the leagues' topics, as actions. */

export const onLeagueCreatedReceived = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_LEAGUE_CREATED_RECEIVED',
    league,
  });

export const onLeagueJoinedReceived = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_LEAGUE_JOINED_RECEIVED',
    league,
  });

export const onLeaveLeague = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_LEAVE_LEAGUE',
    league,
  });

export const onDeleteLeague = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_DELETE_LEAGUE',
    league,
  });

/**
 * The league is partial, here as in its neighbours, so a handler may not take a missing field for
 * one that was cleared.
 */
export const onLeagueUpdated = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_LEAGUE_UPDATED',
    league,
  });

export const onUpdateLeagueSettingsReceived = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_UPDATE_LEAGUE_SETTINGS_RECEIVED',
    league,
  });

export const onUpdateScoringSettingsReceived = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_UPDATE_SCORING_SETTINGS_RECEIVED',
    league,
  });

export const onUpdateLeagueRosterPositionsReceived = (league: Partial<League>) =>
  storeAction({
    type: 'league/ON_UPDATE_LEAGUE_ROSTER_POSITIONS_RECEIVED',
    league,
  });

/**
 * Carries just the id: joining the topic brings no league data of its own.
 */
export const onLeagueTopicJoined = (leagueId: string) =>
  storeAction({ type: 'league/ON_TOPIC_JOINED', leagueId });

export const onUserJoinedLeagueReceived = (leagueId: string, leagueUser: Partial<LeagueUser>) =>
  storeAction({ type: 'league/ON_USER_JOINED_LEAGUE_RECEIVED', leagueId, leagueUser });

export const onUserLeftLeague = (leagueId: string, leagueUser: Partial<LeagueUser>) =>
  storeAction({ type: 'league/ON_USER_LEFT_LEAGUE', leagueId, leagueUser });

export const onMascotSetReceived = (leagueId: string, leagueUser: Partial<LeagueUser>) =>
  storeAction({ type: 'league/ON_MASCOT_SET_RECEIVED', leagueId, leagueUser });

export const onMascotMessageSetReceived = (leagueId: string, leagueUser: Partial<LeagueUser>) =>
  storeAction({ type: 'league/ON_MASCOT_MESSAGE_SET_RECEIVED', leagueId, leagueUser });

/**
 * Takes the roster in the form in which the server answers, not the one the store holds; the same
 * goes for updates.
 */
export const onLeagueRosterCreated = (leagueId: string, roster: RosterAnswer) =>
  storeAction({
    type: 'league/ON_LEAGUE_ROSTER_CREATED',
    leagueId,
    roster,
  });

export const onLeagueRosterUpdated = (leagueId: string, roster: RosterAnswer) =>
  storeAction({
    type: 'league/ON_LEAGUE_ROSTER_UPDATED',
    leagueId,
    roster,
  });

/**
 * Of the roster sent, only its id goes into the action.
 */
export const onLeagueRosterDeleted = (leagueId: string, { roster_id }: RosterAnswer) =>
  storeAction({ type: 'league/ON_LEAGUE_ROSTER_DELETED', leagueId, rosterId: roster_id });

export const onLeagueTransactionCreated = (leagueId: string, transaction: Partial<Transaction>) =>
  storeAction({ type: 'league/ON_LEAGUE_TRANSACTION_CREATED', leagueId, transaction });

export const onLeagueTransactionUpdated = (leagueId: string, transaction: Partial<Transaction>) =>
  storeAction({ type: 'league/ON_LEAGUE_TRANSACTION_UPDATED', leagueId, transaction });

/**
 * Like rosters, a leg is passed on in the server's form.
 */
export const onLeagueMatchupLegUpdated = (leagueId: string, matchupLeg: LegAnswer) =>
  storeAction({
    type: 'league/ON_LEAGUE_MATCHUP_LEG_UPDATED',
    leagueId,
    matchupLeg,
  });

/** A corrected playoff score has sent another team on in this one's place. */
export const onLeagueMatchupLegDeleted = (leagueId: string, { round, roster_id }: Matchup) =>
  storeAction({
    type: 'league/ON_LEAGUE_MATCHUP_LEG_DELETED',
    leagueId,
    round,
    rosterId: roster_id,
  });

export const onLeaguePlayerUpdated = (leagueId: string, leaguePlayerStatus: LeaguePlayerStatus) =>
  storeAction({ type: 'league/ON_LEAGUE_PLAYER_UPDATED', leagueId, leaguePlayerStatus });

/**
 * Uses the action type of a completed read, so the reducer treats the seasons heard like fetched
 * ones. The payload therefore has to be the whole list, not only the season that changed.
 */
export const onManualHistoryUpdated = (
  leagueId: string,
  { seasons }: { seasons: ManualLeagueHistory[] },
) =>
  storeAction({
    type: 'league/GET_MANUAL_LEAGUE_HISTORY_COMPLETED',
    leagueId,
    leagueHistory: seasons,
  });

/** What the league list shows of a chat message. */
export interface LeagueMessage {
  /**
   * The one field every message must have; the rest may be missing, so readers need a fallback.
   */
  message_id: string;
  created?: number;
  author_id?: string;
  /**
   * May be null as well as absent.
   */
  author_avatar?: string | null;
  author_display_name?: string;
  author_is_bot?: boolean;
  text?: string;
  text_map?: TextEmbeds | null;
  /**
   * Left as unknown, so code has to check its shape before reading anything from it.
   */
  attachment?: unknown;
}

/**
 * Resolves what the action needs at the moment the message arrives, so that those who handle it
 * need not look into other parts of the state.
 */
export function onMessageReceivedInLeague(
  leagueId: string,
  message: LeagueMessage,
): Operation<StoreAction | undefined> {
  return (dispatch, getState) => {
    const { auth, league } = getState();
    // A message from a hidden author stops here: nothing is dispatched and the caller gets
    // undefined. A message without an author is looked up under an empty id.
    if (isAuthorHidden(getState(), message.author_id ?? '')) return undefined;
    // A league that is not held gives an undefined name and avatar, and the message is still
    // dispatched.
    const { name: leagueName, avatar: avatarId } = league.leaguesMap[leagueId] ?? {};
    return dispatch(
      noteLiveChange({
        type: 'league/ON_MESSAGE_RECEIVED_IN_LEAGUE',
        message,
        isSelfMessage: message.author_id === auth.user?.user_id,
        leagueId,
        leagueName,
        avatarId,
      }),
    );
  };
}

export const onMessageChangedInLeague = (leagueId: string, message: LeagueMessage) =>
  storeAction({ type: 'league/ON_MESSAGE_CHANGED_IN_LEAGUE', leagueId, message });

/**
 * A deletion travels as a change: a copy of the message with its text replaced, under the same
 * `message_id`. The message passed in is not modified.
 */
export const onMessageDeletedInLeague = (leagueId: string, message: LeagueMessage) =>
  onMessageChangedInLeague(leagueId, { ...message, text: '[Deleted]' });
