import type { SocketEvents } from '@/core/realtime';
import * as events from './events';
import { onLiveLegReceived } from './live_legs';
import type { WaiverClaim } from './types';

export const leagueSocketEvents: SocketEvents = {
  user: {
    league_created: events.onLeagueCreatedReceived,
    league_joined: events.onLeagueJoinedReceived,
    league_left: events.onLeaveLeague,
    // A waiver claim is sealed until it is decided: only the team that made it hears of it.
    waiver_claim_updated: (claim: WaiverClaim) =>
      events.onLeagueTransactionUpdated(claim.league_id, claim),
  },
  league: {
    league_updated: events.onLeagueUpdated,
    league_deleted: events.onDeleteLeague,
    update_settings: events.onUpdateLeagueSettingsReceived,
    update_scoring_settings: events.onUpdateScoringSettingsReceived,
    update_roster_positions: events.onUpdateLeagueRosterPositionsReceived,
  },
  inLeague: {
    user_joined: events.onUserJoinedLeagueReceived,
    user_left: events.onUserLeftLeague,
    message_created: events.onMessageReceivedInLeague,
    roster_created: events.onLeagueRosterCreated,
    roster_updated: events.onLeagueRosterUpdated,
    roster_deleted: events.onLeagueRosterDeleted,
    matchup_leg_updated: onLiveLegReceived,
    matchup_leg_deleted: events.onLeagueMatchupLegDeleted,
    transaction_created: events.onLeagueTransactionCreated,
    transaction_status_updated: events.onLeagueTransactionUpdated,
    league_player_updated: events.onLeaguePlayerUpdated,
    manual_history_updated: events.onManualHistoryUpdated,
    mascot_set: events.onMascotSetReceived,
    mascot_message_set: events.onMascotMessageSetReceived,
  },
};
