import type { PlayerStatLine } from '@/state/player';
import type { ById } from '@/utils/records';
import type { PendingLineups } from './merge/lineups';
import type {
  League,
  LeaguePlayerStatus,
  LeagueUser,
  ManualLeagueHistory,
  Matchup,
  OnboardingRewards,
  Playoffs,
  Roster,
  Transaction,
} from './types';

/** Per roster id (or "all"): type → status → number of transactions. */
export type TransactionCounts = ById<ById<ById<number>>>;

export interface LeagueState {
  chatExpanded: boolean;
  mascotEmotionSelector: string;

  /** Every league of the user, in the order received. */
  leagues: readonly string[];
  /** The leagues of the list, in the user's own order. */
  sortedActiveLeagues: readonly string[];
  leaguesMap: ById<League>;
  /** By sport, and by sport and season. */
  numberOfLeagues: ById<number>;
  numberOfLeaguesForSeason: ById<ById<number>>;

  usersInLeague: ById<readonly LeagueUser[]>;
  userIdsInLeague: ById<readonly string[]>;
  usersInLeagueMap: ById<ById<LeagueUser>>;
  leagueUsersGlobalMetadataMap: ById<ById<ById<unknown>>>;

  rostersInLeague: ById<readonly Roster[]>;
  rosterIdsInLeague: ById<readonly number[]>;
  rostersInLeagueMap: ById<ById<Roster>>;
  /** League → user → his roster, or all of them. Read it through `getUserRosterId`. */
  userRosterInLeagueMap: ById<ById<number | readonly number[]>>;
  /** Player → league → the rosters that hold him: where a live statistic belongs. */
  curPlayerRosterInLeagueMap: ById<ById<readonly number[]>>;
  /** League → roster → the latest live changes; rows compare them to know when to redraw. */
  statAndScoreUpdatesInLeagueMap: ById<ById<{ stats: ById<PlayerStatLine> }>>;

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

  playoffsInLeague: ById<Playoffs>;
  leaguePlayersStatusMap: ById<ById<LeaguePlayerStatus>>;
  manualLeagueHistoryMap: ById<readonly ManualLeagueHistory[]>;
  onboardingRewards: ById<OnboardingRewards>;
  /** "<sport>_<season>_<week>" → player → corrected statistics. */
  statCorrections: ById<unknown>;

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
  leagues: [],
  sortedActiveLeagues: [],
  leaguesMap: {},
  numberOfLeagues: {},
  numberOfLeaguesForSeason: {},
  usersInLeague: {},
  userIdsInLeague: {},
  usersInLeagueMap: {},
  leagueUsersGlobalMetadataMap: {},
  rostersInLeague: {},
  rosterIdsInLeague: {},
  rostersInLeagueMap: {},
  userRosterInLeagueMap: {},
  curPlayerRosterInLeagueMap: {},
  statAndScoreUpdatesInLeagueMap: {},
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
