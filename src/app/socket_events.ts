import type { Operation, StoreAction } from '@/core/store';
import {
  accountNotificationUpdateReceived,
  accountVerifiedReceived,
  onCookiesUpdatedReceived,
  onUserMetadataUpdated,
} from '@/state/auth';
import {
  onDeleteLeague,
  onLeagueCreatedReceived,
  onLeagueJoinedReceived,
  onLeagueMatchupLegUpdated,
  onLeaguePlayerUpdated,
  onLeagueRosterCreated,
  onLeagueRosterUpdated,
  onLeagueTransactionCreated,
  onLeagueTransactionUpdated,
  onLeagueUpdated,
  onLeaveLeague,
  onMascotMessageSetReceived,
  onMascotSetReceived,
  onMessageReceivedInLeague,
  onUpdateLeagueRosterPositionsReceived,
  onUpdateLeagueSettingsReceived,
  onUpdateScoringSettingsReceived,
  onUserJoinedLeagueReceived,
  onUserLeftLeague,
} from '@/state/league';
import type { TopicEvents } from './socket_channels';

/** Events of the signed-in user's own topic. */
export const USER_EVENTS: TopicEvents = {
  account_verified: accountVerifiedReceived,
  notifications: accountNotificationUpdateReceived,
  cookies_updated: ({ cookies }) => onCookiesUpdatedReceived(cookies),
  user_metadata_updated: onUserMetadataUpdated,
  league_created: onLeagueCreatedReceived,
  league_joined: onLeagueJoinedReceived,
  league_left: onLeaveLeague,
};

/** Events of a league's topic that carry the league's own record. */
const LEAGUE_RECORD_EVENTS: TopicEvents = {
  league_updated: onLeagueUpdated,
  league_deleted: onDeleteLeague,
  update_settings: onUpdateLeagueSettingsReceived,
  update_scoring_settings: onUpdateScoringSettingsReceived,
  update_roster_positions: onUpdateLeagueRosterPositionsReceived,
};

type LeaguePartAction = (
  leagueId: string,
  // biome-ignore lint/suspicious/noExplicitAny: every event has a payload of its own
  payload: any,
) => StoreAction | Operation<unknown>;

/** Events about something in a league; only the topic tells which league it is. */
const LEAGUE_PART_EVENTS: Record<string, LeaguePartAction> = {
  user_joined: onUserJoinedLeagueReceived,
  user_left: onUserLeftLeague,
  message_created: onMessageReceivedInLeague,
  roster_created: onLeagueRosterCreated,
  roster_updated: onLeagueRosterUpdated,
  matchup_leg_updated: onLeagueMatchupLegUpdated,
  transaction_created: onLeagueTransactionCreated,
  transaction_status_updated: onLeagueTransactionUpdated,
  league_player_updated: onLeaguePlayerUpdated,
  mascot_set: onMascotSetReceived,
  mascot_message_set: onMascotMessageSetReceived,
};

export function getLeagueEvents(leagueId: string): TopicEvents {
  const partEvents = Object.entries(LEAGUE_PART_EVENTS).map(([event, createAction]) => [
    event,
    (payload: unknown) => createAction(leagueId, payload),
  ]);
  return { ...LEAGUE_RECORD_EVENTS, ...Object.fromEntries(partEvents) };
}
