/*
 * Declares what each league action carries, by adding entries to the store's ActionPayloads
 * interface. It holds types alone and its imports are type imports, so it adds nothing at run
 * time. The short aliases at the top name the payload shapes that several actions share, and the
 * entries combine them with Failure or with extra fields. Where an action has a start, a completed
 * and an error form, the start and the error mostly carry the same identifying fields, so a
 * handler can tell which attempt failed.
 */
import type { Failure } from '@/core/api';
import type { PlayerNews, PlayerStatLine } from '@/state/player';
import type { ById } from '@/utils/records';
import type { LeagueMessage } from './events';
import type { LeagueDetail } from './merge/detail';
import type { LineupChange } from './merge/lineups';
import type { LegAnswer, LegPoints } from './merge/matchups';
import type { RosterAnswer } from './merge/rosters';
import type {
  BracketPick,
  GlobalBracketStanding,
  League,
  LeaguePlayerStatus,
  LeagueUser,
  ManualLeagueHistory,
  Matchup,
  MemberMetadata,
  MetadataRecord,
  OnboardingRewards,
  PickAndBan,
  Playoffs,
  Roster,
  RosterDraftPick,
  StandingsEntry,
  StatCorrections,
  TournamentTeam,
  Transaction,
} from './types';

/** A payload that concerns one league. */
type InLeague<Fields = object> = { leagueId: string } & Fields;

/**
 * The league may be absent, and so may any of its fields. No leagueId stands beside it, so a
 * handler has to find the id in the league itself and cope when there is none.
 */
type AboutLeague = { league?: Partial<League> };
/**
 * Here leagueId is certain even when the member is missing, and a member that is present may have
 * just some of its fields.
 */
type AboutMember = InLeague<{ leagueUser?: Partial<LeagueUser> }>;
/**
 * The start, completed and error forms of both matchup starter updates carry these fields; the
 * completed ones add the matchup that came back.
 */
type LegChange = LineupChange & { leg: number; round: number };
/**
 * Takes the type of matchups from LeagueDetail, so that the detail actions can intersect the two
 * without a conflict over that field.
 */
type Weeks = InLeague<{ rounds: readonly number[]; matchups: LeagueDetail['matchups'] }>;
/**
 * Carries a whole Transaction, whereas the ON_LEAGUE_TRANSACTION actions may carry just some of
 * its fields.
 */
type AboutTransaction = InLeague<{ transaction: Transaction }>;
/**
 * At the start and on failure only the ids are given; the completed forms carry the transaction
 * instead, so there its id has to be read from the record.
 */
type Ending = InLeague<{ transactionId: string }>;
/**
 * The playerId is given beside the status. ON_LEAGUE_PLAYER_UPDATED has no such field, so a
 * handler shared by both cannot count on it.
 */
type AboutPlayer = InLeague<{ playerId: string; leaguePlayerStatus: LeaguePlayerStatus }>;
/**
 * One roster of one league, with room for more: Entry<{ round: number }> has leagueId, rosterId
 * and round, and plain Entry has the first two.
 */
type Entry<Fields = object> = InLeague<{ rosterId: number }> & Fields;
/**
 * Without toLeagueId, leagueId is the only league that the payload names.
 */
type Cloning = InLeague<{ fromRosterId: number; toRosterId: number; toLeagueId?: string }>;
/**
 * Has no leagueId: these payloads are told apart by sport, season and season type, not by league.
 */
type Tournament = { sport: string; season: string; seasonType: string };
/**
 * Picks and bans share this shape, so only the action's type tells them apart. matchupLeg is a
 * PickAndBan here, not the Matchup that the starter updates carry.
 */
type ChampionChoice = Entry<{ leg: number; round: number; matchupLeg: PickAndBan }>;

/**
 * Interfaces of the same name merge, which is how other slices add their own actions to this one.
 * A key that is declared twice must have the same type in both places, or compiling fails.
 */
declare module '@/core/store/types' {
  // The key is the action's type, and the fields stand beside `type` in the action. Match the
  // exact key and not its ending: GET_TOURNAMENT_GLOBAL_STANDINGS carries the standings without a
  // _COMPLETED, and RESET_TO_STARTUP_DRAFT_COMPLETE ends without a D. The league's id is leagueId
  // in some payloads and league_id in others. A payload of `object` declares no fields at all.
  interface ActionPayloads {
    /** An earlier season, and a league that the user is only invited to, is not `isListed`. */
    'league/GET_LEAGUE_COMPLETED': { league: League; isListed: boolean };
    'league/GET_LEAGUE_DETAIL_DATA_COMPLETED': LeagueDetail & Weeks & { sport: string };
    'league/GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE': LeagueDetail & Weeks & { sport: string };
    'league/CREATE_LEAGUE_COMPLETED': { league: League };
    'league/CONTINUE_LEAGUE_COMPLETED': InLeague<{ league: League; removeLeagueId: string }>;
    'league/JOIN_PUBLIC_LEAGUE_COMPLETED': { league: League };
    'league/ACCEPT_OPT_IN': InLeague;
    'league/ACCEPT_OPT_IN_ERROR': Failure;
    'league/DELETE_LEAGUE': InLeague;
    'league/DELETE_LEAGUE_COMPLETED': AboutLeague;
    'league/LEAVE_LEAGUE': InLeague;
    'league/LEAVE_LEAGUE_COMPLETED': AboutLeague;
    'league/UPDATE_LEAGUE_NAME_COMPLETED': { league_id?: string; name: string };
    'league/UPDATE_LEAGUE_AVATAR_COMPLETED': { league_id?: string; avatar?: League['avatar'] };
    'league/UPDATE_LEAGUE_METADATA_COMPLETED': { league_id: string; metadata?: League['metadata'] };
    'league/UPDATE_LEAGUE_SETTINGS_COMPLETED': AboutLeague;
    'league/UPDATE_SCORING_SETTINGS_COMPLETED': AboutLeague;
    'league/UPDATE_LEAGUE_ROSTER_POSITIONS_COMPLETED': AboutLeague;
    'league/UPDATE_LEAGUES_DISPLAY_ORDER_COMPLETED': { orderMap: ById<number> };
    'league/GET_USER_OWNED_LEAGUES_COMPLETED': { leagues: Partial<League>[] };
    'league/GET_IS_ELIGIBLE_FOR_PROMO_COMPLETED': { data: { is_eligible_for_promo?: boolean } };
    'league/GET_ONBOARDING_REWARDS_COMPLETED': { sport: string; data: OnboardingRewards };
    'league/REWARD_ONBOARDING_COMPLETED': { sport: string; data: OnboardingRewards };

    'league/GET_LEAGUE_HISTORY_COMPLETED': { report?: MetadataRecord };
    'league/GET_LEAGUE_SEASON_REPORT_COMPLETED': { report?: MetadataRecord };
    'league/GET_LEAGUE_WEEKLY_REPORT_COMPLETED': { report?: MetadataRecord };
    'league/GET_MANUAL_LEAGUE_HISTORY_COMPLETED': InLeague<{
      /**
       * A list that may be missing; saving and deleting use the same field name for a single
       * record.
       */
      leagueHistory?: ManualLeagueHistory[];
    }>;
    'league/SAVE_MANUAL_LEAGUE_HISTORY_COMPLETED': InLeague<{ leagueHistory: ManualLeagueHistory }>;
    'league/DELETE_MANUAL_LEAGUE_HISTORY_COMPLETED': InLeague<{
      /**
       * The whole record that was deleted, not just an id.
       */
      leagueHistory: ManualLeagueHistory;
    }>;
    'league/GET_LEAGUE_STAT_CORRECTIONS_COMPLETED': {
      /**
       * Stands in place of a leagueId, and is present even when statCorrections is not.
       */
      key: string;
      statCorrections?: MetadataRecord<StatCorrections>;
    };

    'league/GET_LEAGUE_USERS_COMPLETED': InLeague<{ users: LeagueUser[] }>;
    'league/GET_LEAGUE_USERS_BATCH_COMPLETED': {
      /**
       * A value may be undefined, so a league without an answer can be told from one whose list of
       * users is empty.
       */
      leagueIdToUsersMap: ById<LeagueUser[] | undefined>;
    };
    'league/GET_LEAGUE_USERS_METADATA_COMPLETED': InLeague<{ users: { user_id: string }[] }>;
    'league/GET_USERS_AND_ROSTERS_IN_LEAGUE_COMPLETED': InLeague<{
      /**
       * Users and rosters come in one action, so a reducer can change both in one step, with no
       * state between in which just one of them is new.
       */
      users: LeagueUser[];
      rosters: Roster[];
    }>;
    'league/UPDATE_LEAGUE_USER_METADATA_COMPLETED': Pick<LeagueUser, 'user_id' | 'metadata'> & {
      /**
       * Spelled as in the server's records; the mascot actions, which also concern a member, have
       * leagueId.
       */
      league_id: string;
    };
    'league/UPDATE_LEAGUE_OWNERS_COMPLETED': InLeague<{ users: LeagueUser[] }>;
    'league/CHANGE_ROSTER_OWNER_COMPLETED': Pick<Roster, 'league_id' | 'roster_id' | 'owner_id'>;
    'league/REMOVE_CO_OWNER_COMPLETED': InLeague<{ coOwnerId: string }>;
    'league/GET_LEAGUE_USER_AND_ROSTER_BY_USER_FOR_NOTIFICATIONS_COMPLETED': {
      /**
       * These are MemberMetadata and not LeagueUser, and no league is named beside the lists; a
       * roster has its own league_id.
       */
      users: MemberMetadata[];
      rosters: Roster[];
    };
    'league/REMOVE_LEAGUE_USER_COMPLETED': object;
    'league/IMPORT_LEAGUE_USERS_COMPLETED': object;
    'league/UPDATE_LEAGUE_MASCOT_COMPLETED': AboutMember & { leg: number };
    'league/UPDATE_LEAGUE_MASCOT_ERROR': Failure & InLeague<{ leg: number }>;
    'league/UPDATE_LEAGUE_MASCOT_EMOTION_COMPLETED': AboutMember & { leg: number };
    'league/UPDATE_LEAGUE_MASCOT_EMOTION_ERROR': Failure & InLeague<{ leg: number }>;
    'league/UPDATE_LEAGUE_MASCOT_MESSAGE_COMPLETED': AboutMember & { leg: number };
    'league/UPDATE_LEAGUE_MASCOT_MESSAGE_ERROR': Failure & InLeague<{ leg: number }>;

    'league/GET_LEAGUE_ROSTERS_COMPLETED': InLeague<{ rosters: Roster[] }>;
    'league/GET_ROSTERS_BY_USER_COMPLETED': {
      userId: string;
      rostersByUser: Roster[];
      /**
       * Only user_id is sure to be there; any other field of the roster may be missing.
       */
      syncedRosters: (Partial<Roster> & { user_id: string })[];
    };
    'league/GET_PLAYER_STATS_COMPLETED': InLeague<{ stats: ById<Partial<PlayerStatLine>> }>;
    'league/GET_ROSTER_STANDINGS_COMPLETED': { data: StandingsEntry[] };
    'league/GET_LEAGUE_PLAYOFF_BRACKET_COMPLETED': InLeague<Playoffs>;
    'league/ROSTER_UPDATE_STARTERS': LineupChange;
    'league/ROSTER_UPDATE_STARTERS_COMPLETED': LineupChange & { roster: Roster };
    'league/ROSTER_UPDATE_STARTERS_ERROR': Failure & LineupChange;
    'league/ROSTER_UPDATE_RESERVE': LineupChange;
    'league/ROSTER_UPDATE_RESERVE_COMPLETED': LineupChange & { roster: Roster };
    'league/ROSTER_UPDATE_RESERVE_ERROR': Failure & LineupChange;
    'league/ROSTER_UPDATE_TAXI': LineupChange;
    'league/ROSTER_UPDATE_TAXI_COMPLETED': LineupChange & { roster: Roster };
    'league/ROSTER_UPDATE_TAXI_ERROR': Failure & LineupChange;
    'league/UPDATE_ROSTER_KEEPERS_COMPLETED': InLeague<{ rosterId: number; roster?: Roster }>;
    'league/UPDATE_ROSTER_SETTINGS_COMPLETED': InLeague<{ roster?: RosterAnswer }>;
    'league/UPDATE_ROSTER_METADATA_COMPLETED': InLeague<{ roster?: RosterAnswer }>;
    'league/UPDATE_ROSTER_TIEBREAKER_COMPLETED': InLeague<{ rosterId: number; tiebreaker: number }>;
    'league/CONFIGURE_DIVISIONS_FOR_ROSTERS_COMPLETED': { league_id: string; rosters: Roster[] };
    'league/REMOVE_DIVISIONS_FOR_ROSTERS_COMPLETED': { league_id: string; rosters: Roster[] };
    'league/UPDATE_LEAGUE_CUSTOM_STANDINGS_COMPLETED': InLeague<{ rosters: Roster[] }>;

    'league/GET_MATCHUP_LEGS_COMPLETED': InLeague<{ round: number; matchups: Matchup[] }>;
    'league/GET_MATCHUP_LEGS_RELATED_TO_ROSTER_COMPLETED': InLeague<{
      rosterId: number;
      /**
       * Stands where GET_MATCHUP_LEGS_COMPLETED has a single round, as this answer concerns one
       * roster and not one week.
       */
      endRound: number;
      rosterMatchupsInLeague: Matchup[];
    }>;
    'league/GET_MULTIPLE_MATCHUP_LEGS_COMPLETED': Weeks & { sport?: string };
    'league/GET_ALL_MATCHUP_LEGS_FOR_COMMISH_EDIT_COMPLETED': Weeks;
    'league/MATCHUP_UPDATE_STARTERS': LegChange;
    'league/MATCHUP_UPDATE_STARTERS_COMPLETED': LegChange & { matchupLeg: Matchup };
    'league/MATCHUP_UPDATE_STARTERS_ERROR': Failure & LegChange;
    'league/FORCE_MATCHUP_UPDATE_STARTERS': LegChange;
    'league/FORCE_MATCHUP_UPDATE_STARTERS_COMPLETED': LegChange & { matchupLeg: Matchup };
    'league/FORCE_MATCHUP_UPDATE_STARTERS_ERROR': Failure & LegChange;
    'league/UPDATE_MATCHUP_LEG_CUSTOM_POINTS_COMPLETED': object;
    'league/UPDATE_OPPONENTS_COMPLETED': object;
    'league/RANDOMIZE_MATCHUPS_COMPLETED': object;
    'league/RECALCULATE_MATCHUP_SCORING_COMPLETED': object;
    'league/PICK_CHAMPION_COMPLETED': ChampionChoice;
    'league/BAN_CHAMPION_COMPLETED': ChampionChoice;

    'league/GET_LEAGUE_TRANSACTIONS_COMPLETED': InLeague<{ transactions: Transaction[] }>;
    'league/GET_LEAGUE_TRANSACTIONS_BY_PLAYER_COMPLETED': InLeague<{
      /**
       * The error form has the playerId too but no leagueId, so a failure can be tied to the
       * player alone.
       */
      playerId: string;
      transactions: Transaction[];
    }>;
    'league/GET_LEAGUE_TRANSACTIONS_BY_PLAYER_ERROR': Failure & { playerId: string };
    'league/ADD_DROP_PLAYERS_COMPLETED': AboutTransaction & { round?: number };
    'league/SUBMIT_WAIVER_CLAIM_COMPLETED': AboutTransaction;
    'league/UPDATE_WAIVER_CLAIM_COMPLETED': AboutTransaction;
    'league/PROPOSE_TRADE_COMPLETED': AboutTransaction;
    'league/PROCESS_TRANSACTION_COMPLETED': AboutTransaction;
    'league/ACCEPT_TRADE_COMPLETED': AboutTransaction & { userId?: string };
    'league/CANCEL_WAIVER_CLAIM': Ending;
    'league/CANCEL_WAIVER_CLAIM_COMPLETED': AboutTransaction;
    'league/CANCEL_WAIVER_CLAIM_ERROR': Failure & Ending;
    'league/REJECT_TRADE': Ending;
    'league/REJECT_TRADE_COMPLETED': AboutTransaction;
    'league/REJECT_TRADE_ERROR': Failure & Ending;
    'league/FORCE_CANCEL_TRADE': Ending;
    'league/FORCE_CANCEL_TRADE_COMPLETED': AboutTransaction;
    'league/FORCE_CANCEL_TRADE_ERROR': Failure & Ending;

    'league/GET_LEAGUE_PLAYERS_STATUS_COMPLETED': InLeague<{ players: LeaguePlayerStatus[] }>;
    'league/ADD_LEAGUE_PLAYER_TRADE_BLOCK_COMPLETED': AboutPlayer;
    'league/REMOVE_LEAGUE_PLAYER_TRADE_BLOCK_COMPLETED': AboutPlayer;
    'league/LIKE_LEAGUE_PLAYER_COMPLETED': AboutPlayer;
    'league/UNLIKE_LEAGUE_PLAYER_COMPLETED': AboutPlayer;
    'league/ADD_LEAGUE_PLAYER_NOTE_COMPLETED': AboutPlayer;
    'league/REMOVE_LEAGUE_PLAYER_NOTE_COMPLETED': AboutPlayer;

    'league/GET_LEAGUE_DRAFT_PICKS_COMPLETED': InLeague<{
      /**
       * Optional, so a handler must be ready for picks that come without a draft.
       */
      draftId?: string;
      rosterDraftPicks: RosterDraftPick[];
    }>;
    'league/ASSIGN_ROSTER_DRAFT_PICK_COMPLETED': InLeague;
    'league/UNASSIGN_ROSTER_DRAFT_PICK_COMPLETED': InLeague;
    'league/CREATE_SUPPLEMENTAL_DRAFT_COMPLETED': InLeague<{
      /**
       * Both ids may be null as well as absent, so test for both; the status is required.
       */
      previousLeagueId?: string | null;
      draftId?: string | null;
      /**
       * Looked up from League, so it follows any change to the statuses there.
       */
      status: League['status'];
    }>;
    'league/RESET_TO_STARTUP_DRAFT_COMPLETE': AboutLeague;
    'league/RESET_TO_STARTUP_DRAFT_ERROR': Failure;

    'league/CREATE_ROSTER_COMPLETED': InLeague<{ roster: Roster }>;
    'league/CREATE_ROSTER_ERROR': Failure & InLeague;
    'league/DELETE_ROSTER_COMPLETED': Entry;
    'league/DELETE_ROSTER_ERROR': Failure & InLeague;
    'league/RESET_BRACKET_COMPLETED': Entry;
    'league/CLONE_TOURNAMENT_PICKS': Cloning;
    'league/CLONE_TOURNAMENT_PICKS_COMPLETED': Cloning & { picks: BracketPick[] };
    'league/CLONE_TOURNAMENT_PICKS_ERROR': Failure & Cloning;
    'league/SAVE_TOURNAMENT_PICK_COMPLETED': Entry<{
      round: number;
      gameId: string;
      /**
       * A list, although round and gameId name a single game. The error form has the same round
       * and gameId but no picks, so it says which save failed and not what was chosen.
       */
      picks: BracketPick[];
    }>;
    'league/SAVE_TOURNAMENT_PICK_ERROR': Failure & Entry<{ round: number; gameId: string }>;
    'league/GET_TOURNAMENT_PICKS_COMPLETED': Entry<{ round?: number; picks: BracketPick[] }>;
    'league/GET_TOURNAMENT_PICKS_ERROR': Failure & Entry<{ round?: number }>;
    'league/GET_ALL_TOURNAMENT_PICKS_COMPLETED': InLeague<{ picks: ById<ById<string>> }>;
    'league/GET_ALL_TOURNAMENT_PICKS_ERROR': Failure & InLeague;
    'league/GET_TOURNAMENT_PICKS_COUNT_COMPLETED': { season: string; picksCount: ById<number>[] };
    'league/GET_TOURNAMENT_GLOBAL_STANDINGS': Tournament & { standings: GlobalBracketStanding[] };
    'league/GET_TOURNAMENT_GLOBAL_STANDINGS_ERROR': Failure;
    'league/GET_TOURNAMENT_TEAMS_COMPLETED': Tournament & { teams: TournamentTeam[] };
    'league/GET_TOURNAMENT_TEAM_NEWS': Tournament & { team: string; news: PlayerNews[] };
    'league/GET_TOURNAMENT_TEAM_NEWS_ERROR': Failure;

    'league/ON_LEAGUE_CREATED_RECEIVED': AboutLeague;
    'league/ON_LEAGUE_JOINED_RECEIVED': AboutLeague;
    'league/ON_LEAVE_LEAGUE': AboutLeague;
    'league/ON_DELETE_LEAGUE': AboutLeague;
    'league/ON_LEAGUE_UPDATED': AboutLeague;
    'league/ON_UPDATE_LEAGUE_SETTINGS_RECEIVED': AboutLeague;
    'league/ON_UPDATE_SCORING_SETTINGS_RECEIVED': AboutLeague;
    'league/ON_UPDATE_LEAGUE_ROSTER_POSITIONS_RECEIVED': AboutLeague;
    'league/ON_USER_JOINED_LEAGUE_RECEIVED': AboutMember;
    'league/ON_USER_LEFT_LEAGUE': AboutMember;
    'league/ON_MESSAGE_CHANGED_IN_LEAGUE': InLeague<{ message: LeagueMessage }>;
    'league/ON_MESSAGE_RECEIVED_IN_LEAGUE': InLeague<{
      message: LeagueMessage;
      /**
       * Given only for a message received; ON_MESSAGE_CHANGED_IN_LEAGUE has just the league's id
       * and the message.
       */
      isSelfMessage: boolean;
      leagueName?: string;
      /**
       * May be null or left out, and leagueName may be left out, so whatever shows them needs
       * something to fall back on.
       */
      avatarId?: string | null;
    }>;
    'league/ON_LEAGUE_TRANSACTION_CREATED': InLeague<{ transaction: Partial<Transaction> }>;
    'league/ON_LEAGUE_TRANSACTION_UPDATED': InLeague<{ transaction: Partial<Transaction> }>;
    'league/ON_LEAGUE_MATCHUP_LEG_UPDATED': InLeague<{ matchupLeg: LegAnswer }>;
    'league/ON_TOPIC_JOINED': { leagueId: string };
    'league/ON_MATCHUP_POINTS_UPDATED': { legs: readonly LegPoints[] };
    'league/ON_LEAGUE_MATCHUP_LEG_DELETED': InLeague<{ round: number; rosterId: number }>;
    'league/ON_LEAGUE_ROSTER_CREATED': InLeague<{ roster?: RosterAnswer }>;
    'league/ON_LEAGUE_ROSTER_DELETED': Entry;
    'league/ON_LEAGUE_ROSTER_UPDATED': InLeague<{ roster?: RosterAnswer }>;
    'league/ON_LEAGUE_PLAYER_UPDATED': InLeague<{ leaguePlayerStatus: LeaguePlayerStatus }>;
    'league/ON_MASCOT_SET_RECEIVED': AboutMember;
    'league/ON_MASCOT_MESSAGE_SET_RECEIVED': AboutMember;
    'league/SET_LEAGUE_CHAT_EXPANDED': { isExpanded: boolean };
    'league/SET_MASCOT_MESSAGE_EMOTION': { emotion: string };
  }
}
