import type { SocketEvents } from '@/core/realtime';
import {
  type ActionOf,
  forgetLiveChanges,
  noted,
  noteLiveChange,
  type Operation,
} from '@/core/store';
import * as events from './events';
import { onLiveLegReceived } from './live_legs';
import { getManualLeagueHistory } from './operations/history';
import { reloadLeague, reloadLeagueList, reloadTeams } from './operations/reloads';
import type { League, WaiverClaim } from './types';

/** Its teams don't come with it, and its card in the list shows them. */
const takeNewLeague =
  (tell: typeof events.onLeagueCreatedReceived | typeof events.onLeagueJoinedReceived) =>
  (league: Partial<League>): Operation<void> =>
  (dispatch, getState) => {
    dispatch(noteLiveChange(tell(league)));
    const { league_id: leagueId } = league;
    if (leagueId && !getState().league.rostersInLeague[leagueId]) dispatch(reloadTeams(leagueId));
  };

/** Also told when it is deleted. The season that it had renewed is back in the list then. */
const takeLeftLeague =
  (league: Partial<League>): Operation<void> =>
  (dispatch) => {
    dispatch(noteLiveChange(events.onLeaveLeague(league)));
    if (league.previous_league_id) dispatch(reloadLeagueList());
  };

/** The one before it is then the last, by which the chat counts as read or not. */
const replaceDeletedMessage =
  (leagueId: string, message: events.LeagueMessage): Operation<void> =>
  (dispatch, getState) => {
    const held = getState().league.leaguesMap[leagueId];
    dispatch(events.onMessageDeletedInLeague(leagueId, message));
    if (getState().league.leaguesMap[leagueId] !== held) dispatch(reloadLeague(leagueId));
  };

const takeDeletedMessage =
  (leagueId: string, message: events.LeagueMessage): Operation<void> =>
  (dispatch) => {
    // Made again after an older answer, its arrival would bring it back as the last.
    forgetLiveChanges((change) => {
      const { type, message: arrived } = change as ActionOf<'league/ON_MESSAGE_RECEIVED_IN_LEAGUE'>;
      return (
        type === 'league/ON_MESSAGE_RECEIVED_IN_LEAGUE' && arrived.message_id === message.message_id
      );
    });
    // An older answer may name it as the last once more.
    dispatch(noteLiveChange(replaceDeletedMessage(leagueId, message)));
  };

/** A history that is written by hand belongs to no view's own load after a break. */
const takeTopic =
  (leagueId: string): Operation<void> =>
  (dispatch, getState) => {
    dispatch(events.onLeagueTopicJoined(leagueId));
    const { manualLeagueHistoryMap, topicJoins } = getState().league;
    if (topicJoins[leagueId] > 1 && manualLeagueHistoryMap[leagueId]) {
      dispatch(getManualLeagueHistory(leagueId));
    }
  };

export const leagueSocketEvents: SocketEvents = {
  user: {
    league_created: takeNewLeague(events.onLeagueCreatedReceived),
    league_joined: takeNewLeague(events.onLeagueJoinedReceived),
    league_left: takeLeftLeague,
    // A waiver claim is sealed until it is decided: only the team that made it hears of it.
    waiver_claim_updated: noted((claim: WaiverClaim) =>
      events.onLeagueTransactionUpdated(claim.league_id, claim),
    ),
  },
  league: {
    league_updated: noted(events.onLeagueUpdated),
    league_deleted: noted(events.onDeleteLeague),
    update_settings: noted(events.onUpdateLeagueSettingsReceived),
    update_scoring_settings: noted(events.onUpdateScoringSettingsReceived),
    update_roster_positions: noted(events.onUpdateLeagueRosterPositionsReceived),
  },
  inLeague: {
    topic_joined: takeTopic,
    user_joined: noted(events.onUserJoinedLeagueReceived),
    user_left: noted(events.onUserLeftLeague),
    message_created: events.onMessageReceivedInLeague,
    message_updated: noted(events.onMessageChangedInLeague),
    message_deleted: takeDeletedMessage,
    roster_created: noted(events.onLeagueRosterCreated),
    roster_updated: noted(events.onLeagueRosterUpdated),
    roster_deleted: noted(events.onLeagueRosterDeleted),
    matchup_leg_updated: onLiveLegReceived,
    matchup_leg_deleted: noted(events.onLeagueMatchupLegDeleted),
    transaction_created: noted(events.onLeagueTransactionCreated),
    transaction_status_updated: noted(events.onLeagueTransactionUpdated),
    league_player_updated: noted(events.onLeaguePlayerUpdated),
    manual_history_updated: noted(events.onManualHistoryUpdated),
    mascot_set: noted(events.onMascotSetReceived),
    mascot_message_set: noted(events.onMascotMessageSetReceived),
  },
};
