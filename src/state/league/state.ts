import type { Draft } from '@/rules/draft';
import type { PlayerNews, PlayerStatLine } from '@/state/player';
import type { ById } from '@/utils/records';
import type { PendingLineups } from './merge/lineups';
import type {
  BracketPick,
  GlobalBracketStanding,
  League,
  LeaguePlayerStatus,
  LeagueUser,
  ManualLeagueHistory,
  Matchup,
  OnboardingRewards,
  Playoffs,
  Roster,
  RosterDraftPick,
  StatCorrections,
  TournamentTeam,
  Transaction,
} from './types';

/** Per roster id (or "all"): type → status → number of transactions. */
export type TransactionCounts = ById<ById<ById<number>>>;

/** The latest messages of a league's chat that came live, with none missing between them. */
export interface HeardMessages {
  /** The chat's last message before these. */
  after: League['last_message_id'];
  ids: readonly string[];
}

export interface LeagueState {
  chatExpanded: boolean;
  mascotEmotionSelector: string;
  /** League → whoever has taunted since the start, the latest first. */
  taunters: ById<readonly string[]>;

  /** Every league of the user, in the order received. */
  leagues: readonly string[];
  /** The leagues of the list, in the user's own order. */
  sortedActiveLeagues: readonly string[];
  leaguesMap: ById<League>;
  /** By sport, and by sport and season. */
  numberOfLeagues: ById<number>;
  numberOfLeaguesForSeason: ById<ById<number>>;
  heardMessages: ById<HeardMessages>;
  /** How often each league's topic was joined. What changed just before a join was not heard. */
  topicJoins: ById<number>;

  usersInLeague: ById<readonly LeagueUser[]>;
  userIdsInLeague: ById<readonly string[]>;
  usersInLeagueMap: ById<ById<LeagueUser>>;
  leagueUsersGlobalMetadataMap: ById<ById<ById<unknown>>>;

  rostersInLeague: ById<readonly Roster[]>;
  rosterIdsInLeague: ById<readonly number[]>;
  rostersInLeagueMap: ById<ById<Roster>>;
  /** League → user → his roster, or all of them. Read it through `getUserRosterId`. */
  userRosterInLeagueMap: ById<ById<number | readonly number[]>>;

  /** League → week → roster → leg. */
  matchupsInLeagueMap: ById<ById<ById<Matchup>>>;
  /** League → week → roster → the opponent's roster. */
  rosterMatchupInLeagueMap: ById<ById<ById<number>>>;
  /** League → roster → its legs over a range of weeks. */
  rosterMatchupsInLeague: ById<ById<readonly Matchup[]>>;
  /** Lineup changes that the server has not answered yet. */
  pendingLineups: PendingLineups;

  transactionsInLeague: ById<readonly string[]>;
  transactionsMap: ById<Transaction>;
  transactionsCountInLeague: ById<TransactionCounts>;
  /** Transactions shown as ended before the server has said so → the status that a refusal brings back. */
  endingTransactions: ById<Transaction['status']>;
  /** The picks that have changed hands. */
  draftPickTradesInLeague: ById<readonly RosterDraftPick[]>;
  draftsInLeague: ById<readonly Draft[]>;
  /** By league, or by draft: the season's lines last asked for it, in the server's order. */
  playersInLeague: ById<readonly string[]>;
  playersMapInLeague: ById<ById<PlayerStatLine>>;

  playoffsInLeague: ById<Playoffs>;
  leaguePlayersStatusMap: ById<ById<LeaguePlayerStatus>>;
  /** Those of the same records that say when a player clears waivers. */
  leaguePlayersWaiverStatusMap: ById<ById<LeaguePlayerStatus>>;
  manualLeagueHistoryMap: ById<readonly ManualLeagueHistory[]>;
  onboardingRewards: ById<OnboardingRewards>;
  /** "<sport>_<season>_<week>" → player → corrected statistics. */
  /** By sport, season and week. */
  statCorrections: ById<StatCorrections | undefined>;

  /** League → entry → game → its pick; and for all entries of a league the picked team alone. */
  tournamentPicksInLeague: ById<ById<ById<BracketPick>>>;
  allTournamentPicksInLeague: ById<ById<ById<string>>>;
  /** Season → round − 1 → team, or "<region>_<seed>" → the number of entries that picked it. */
  tournamentPicksCount: ById<readonly ById<number>[]>;
  /** These by `getTournamentKey`. */
  tournamentGlobalStandings: ById<readonly GlobalBracketStanding[]>;
  tournamentTeams: ById<readonly TournamentTeam[]>;
  tournamentTeamsMap: ById<ById<TournamentTeam>>;
  tournamentTeamNews: ById<readonly PlayerNews[]>;

  /** By sport: the players that most leagues add, and drop. */
  trendingUpPlayers: ById<readonly TrendingPlayer[]>;
  trendingDownPlayers: ById<readonly TrendingPlayer[]>;
  trendingUpPlayersMap: ById<ById<TrendingPlayer>>;
  trendingDownPlayersMap: ById<ById<TrendingPlayer>>;
}

export interface TrendingPlayer {
  player_id: string;
  count: number;
}

export const initialState: LeagueState = {
  chatExpanded: false,
  mascotEmotionSelector: '',
  taunters: {},
  leagues: [],
  sortedActiveLeagues: [],
  leaguesMap: {},
  numberOfLeagues: {},
  numberOfLeaguesForSeason: {},
  heardMessages: {},
  topicJoins: {},
  usersInLeague: {},
  userIdsInLeague: {},
  usersInLeagueMap: {},
  leagueUsersGlobalMetadataMap: {},
  rostersInLeague: {},
  rosterIdsInLeague: {},
  rostersInLeagueMap: {},
  userRosterInLeagueMap: {},
  matchupsInLeagueMap: {},
  rosterMatchupInLeagueMap: {},
  rosterMatchupsInLeague: {},
  pendingLineups: {},
  transactionsInLeague: {},
  transactionsMap: {},
  transactionsCountInLeague: {},
  playoffsInLeague: {},
  leaguePlayersStatusMap: {},
  manualLeagueHistoryMap: {},
  onboardingRewards: {},
  statCorrections: {},
  endingTransactions: {},
  draftPickTradesInLeague: {},
  draftsInLeague: {},
  playersInLeague: {},
  playersMapInLeague: {},
  leaguePlayersWaiverStatusMap: {},
  tournamentPicksInLeague: {},
  allTournamentPicksInLeague: {},
  tournamentPicksCount: {},
  tournamentGlobalStandings: {},
  tournamentTeams: {},
  tournamentTeamsMap: {},
  tournamentTeamNews: {},
  trendingUpPlayers: {},
  trendingDownPlayers: {},
  trendingUpPlayersMap: {},
  trendingDownPlayersMap: {},
};

declare module '@/core/store/types' {
  interface RootState {
    league: LeagueState;
  }
}
