import type { Operation, StoreAction } from '@/core/store';
import { leagueActionTypes as types } from './action_types';
import type { League, LeaguePlayerStatus, LeagueUser, Matchup, Roster, Transaction } from './types';

/** What the server tells through the user's and the leagues' topics, as actions. */

const aboutLeague = (type: string) => (league: Partial<League>) => ({ type, league });

export const onLeagueCreatedReceived = aboutLeague(types.ON_LEAGUE_CREATED_RECEIVED);
export const onLeagueJoinedReceived = aboutLeague(types.ON_LEAGUE_JOINED_RECEIVED);
export const onLeaveLeague = aboutLeague(types.ON_LEAVE_LEAGUE);
export const onDeleteLeague = aboutLeague(types.ON_DELETE_LEAGUE);
export const onLeagueUpdated = aboutLeague(types.ON_LEAGUE_UPDATED);
export const onUpdateLeagueSettingsReceived = aboutLeague(types.ON_UPDATE_LEAGUE_SETTINGS_RECEIVED);
export const onUpdateScoringSettingsReceived = aboutLeague(
  types.ON_UPDATE_SCORING_SETTINGS_RECEIVED,
);
export const onUpdateLeagueRosterPositionsReceived = aboutLeague(
  types.ON_UPDATE_LEAGUE_ROSTER_POSITIONS_RECEIVED,
);

const aboutMember = (type: string) => (leagueId: string, leagueUser: Partial<LeagueUser>) => ({
  type,
  leagueId,
  leagueUser,
});

export const onUserJoinedLeagueReceived = aboutMember(types.ON_USER_JOINED_LEAGUE_RECEIVED);
export const onUserLeftLeague = aboutMember(types.ON_USER_LEFT_LEAGUE);
export const onMascotSetReceived = aboutMember(types.ON_MASCOT_SET_RECEIVED);
export const onMascotMessageSetReceived = aboutMember(types.ON_MASCOT_MESSAGE_SET_RECEIVED);

const aboutRoster = (type: string) => (leagueId: string, roster: Partial<Roster>) => ({
  type,
  leagueId,
  roster,
});

export const onLeagueRosterCreated = aboutRoster(types.ON_LEAGUE_ROSTER_CREATED);
export const onLeagueRosterUpdated = aboutRoster(types.ON_LEAGUE_ROSTER_UPDATED);

const aboutTransaction =
  (type: string) => (leagueId: string, transaction: Partial<Transaction>) => ({
    type,
    leagueId,
    transaction,
  });

export const onLeagueTransactionCreated = aboutTransaction(types.ON_LEAGUE_TRANSACTION_CREATED);
export const onLeagueTransactionUpdated = aboutTransaction(types.ON_LEAGUE_TRANSACTION_UPDATED);

export const onLeagueMatchupLegUpdated = (leagueId: string, matchupLeg: Partial<Matchup>) => ({
  type: types.ON_LEAGUE_MATCHUP_LEG_UPDATED,
  leagueId,
  matchupLeg,
});

export const onLeaguePlayerUpdated = (
  leagueId: string,
  leaguePlayerStatus: LeaguePlayerStatus,
) => ({ type: types.ON_LEAGUE_PLAYER_UPDATED, leagueId, leaguePlayerStatus });

/** What the league list shows of a chat message. */
export interface LeagueMessage {
  message_id: string;
  created?: number;
  author_id?: string;
  author_avatar?: string | null;
  author_display_name?: string;
  author_is_bot?: boolean;
  text?: string;
  text_map?: unknown;
  attachment?: unknown;
}

export function onMessageReceivedInLeague(
  leagueId: string,
  message: LeagueMessage,
): Operation<StoreAction> {
  return (dispatch, getState) => {
    const { auth, league } = getState();
    const { name: leagueName, avatar: avatarId } = league.leaguesMap[leagueId] ?? {};
    return dispatch({
      type: types.ON_MESSAGE_RECEIVED_IN_LEAGUE,
      message,
      isSelfMessage: message.author_id === auth.user?.user_id,
      leagueId,
      leagueName,
      avatarId,
    });
  };
}
