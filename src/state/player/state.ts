import type { ById } from '@/utils/records';
import type {
  DepthChart,
  LinesByWeek,
  Ownership,
  Player,
  PlayerHighlights,
  PlayerNews,
  PlayerStatLine,
  ScheduledGame,
} from './types';

/** The keys that are made of several values come from `keys.ts`. */
export interface PlayerState {
  /** Sport → player → record: the sport's whole database. */
  playerInfoMap: ById<ById<Player>>;
  /** Sport → player → injury report, laid over the database whenever either comes. */
  injuries: ById<ById<Partial<Player>>>;
  /** Players that were asked for one by one. */
  playersMap: ById<Player>;

  /** Player stat key → the line, and → the player's record. Layered maps: read them by key. */
  scoreAndProjectionMap: ById<PlayerStatLine>;
  scoreAndProjectionPlayersMap: ById<Player>;
  /** "<sport>_<season>_<week>_<stat or proj>" → whether that week's lines are here. */
  scoreAndProjectionDataFetchMap: ById<true>;
  /** Week lines key → the positions whose lines of that week are all here. */
  linedPositions: ById<readonly string[]>;
  /** Sport → the players whose statistics the latest live update changed. */
  playerStatUpdatesBySportMap: ById<ById<true>>;

  /** Player's season key → his lines. */
  playerStats: ById<LinesByWeek>;
  playerProjections: ById<LinesByWeek>;
  playerAvgStats: ById<PlayerStatLine>;
  /** Sport → player's season key → the season's line, or its weeks if it was asked for by week. */
  playerSeasonStats: ById<ById<PlayerStatLine | LinesByWeek>>;
  /** Sport → season → team → its line. */
  teamSeasonStats: ById<ById<ById<PlayerStatLine>>>;
  /** Sport → player → season → his latest games. */
  recentPlayerStatsMap: ById<ById<ById<readonly PlayerStatLine[]>>>;

  /** Sport → season type → season → scoring type → player → his price. */
  playerAuctionValues: ById<ById<ById<ById<ById<number>>>>>;
  /** Sport → ownership key → player → his percentages. */
  ownership: ById<ById<ById<Ownership>>>;
  /** Sport → basketball's week key → player → game → how many have picked it. */
  playerMatchupPicks: ById<ById<ById<ById<number>>>>;

  /** Sport → season → season type → team → week − 1 → the game, or all where there are several. */
  scheduleByTeam: ById<ById<ById<ById<readonly (ScheduledGame | ScheduledGame[] | undefined)[]>>>>;
  /** Sport → season → team → position, "overall" or "pace" → rank; 1 allows the fewest points. */
  defenseRankMap: ById<ById<ById<ById<number>>>>;
  /** Sport → season → team → statistic → rank; 1 is the best. */
  teamRankings: ById<ById<ById<ById<number>>>>;
  /** Sport → team → its chart. In a team's place, `subMap` gives each player's own list. */
  depthCharts: ById<ById<DepthChart>>;

  /** Sport → player → what is written about him, and when the latest news came. */
  playerNews: ById<ById<readonly PlayerNews[]>>;
  playerOutlook: ById<ById<Partial<PlayerNews>>>;
  playerHighlights: ById<ById<PlayerHighlights>>;
  playerNewsUpdated: ById<ById<number>>;

  /** Basketball's week key → player → the games he played for a team he has left, and → each game's team. */
  nbaPlayerStatsForPreviousTeam: ById<ById<readonly string[]>>;
  nbaPlayerStatsForPreviousTeamMap: ById<ById<ById<string>>>;
}

export const initialState: PlayerState = {
  playerInfoMap: {},
  injuries: {},
  playersMap: {},
  scoreAndProjectionMap: {},
  scoreAndProjectionPlayersMap: {},
  scoreAndProjectionDataFetchMap: {},
  linedPositions: {},
  playerStatUpdatesBySportMap: {},
  playerStats: {},
  playerProjections: {},
  playerAvgStats: {},
  playerSeasonStats: {},
  teamSeasonStats: {},
  recentPlayerStatsMap: {},
  playerAuctionValues: {},
  ownership: {},
  playerMatchupPicks: {},
  scheduleByTeam: {},
  defenseRankMap: {},
  teamRankings: {},
  depthCharts: {},
  playerNews: {},
  playerOutlook: {},
  playerHighlights: {},
  playerNewsUpdated: {},
  nbaPlayerStatsForPreviousTeam: {},
  nbaPlayerStatsForPreviousTeamMap: {},
};

declare module '@/core/store/types' {
  interface RootState {
    player: PlayerState;
  }
}
