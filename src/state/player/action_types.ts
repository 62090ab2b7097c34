/*
 * Ties the name of each player action to the type of what it carries, by adding keys to the
 * store's `ActionPayloads`. The small interfaces above the list hold the fields that several
 * payloads share, and are combined where an action needs more than one. The functions that file
 * answers in the player state take their argument types from these keys through `PayloadOf`, so a
 * change to a payload shows up there as a type error. Nothing here exists at run time.
 */
import type { Failure } from '@/core/api';
import type { TrendingPlayer } from '@/state/league';
import type { Remembered } from '@/state/remembered_read';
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
  StatCategory,
} from './types';

/**
 * Readonly, so that a handler can't sort or extend in place an array that others may hold too.
 */
type Lines = readonly PlayerStatLine[];

/**
 * The path to an answer's place in maps nested by sport, season and season type, as
 * `scheduleByTeam` is.
 */
interface OfSeason {
  sport: string;
  season: string;
  seasonType: string;
}

interface OfPlayer {
  sport: string;
  playerId: string;
}

/**
 * Lists of one position and of several share this shape, so both fields are optional and the type
 * doesn't demand either.
 */
interface SeasonLines extends OfSeason, Remembered {
  data: Lines;
  position?: string;
  positions?: readonly string[];
}

/**
 * With the week and the category, this has all the parts that `getWeekLinesKey` joins.
 */
interface WeekLines extends SeasonLines {
  week: number;
  category: StatCategory;
}

/**
 * The category tells statistics from projections. They need it, because `playerStats` and
 * `playerProjections` are separate maps under the same key of player and season.
 */
interface PlayerWeeks {
  stats: LinesByWeek;
  playerId: string;
  category: StatCategory;
  season: string;
}

/**
 * This adds to the existing module only because the imports make the file a module itself. Without
 * an import or export it would declare the module anew and hide its real types.
 */
declare module '@/core/store/types' {
  interface ActionPayloads {
    'player/INITIALIZE_PLAYER_INFO_BY_SPORT': { sport: string; players: ById<Player> };
    'player/GET_PLAYERS_BY_SPORT_COMPLETED': { sport: string; players: ById<Player> };
    'player/GET_PLAYER_COMPLETED': { sport: string; player: Player };
    'player/GET_PLAYERS_COMPLETED': { players: (Player | undefined)[] };
    'player/GET_ACTIVE_PLAYERS_COMPLETED': { players: Player[] };
    'player/QUERY_PLAYERS': { query: string; fields?: readonly (keyof Player)[] };
    'player/QUERY_PLAYERS_COMPLETED': { players: Player[] };
    'player/GET_INJURY_STATUSES_COMPLETED': { sport: string; players: ById<Partial<Player>> };

    'player/GET_WEEKLY_STATS_BY_POSITION': WeekLines;
    'player/GET_WEEKLY_STATS_BY_POSITION_ERROR': Failure;
    'player/GET_WEEKLY_STATS_BY_POSITIONS': WeekLines;
    'player/GET_WEEKLY_STATS_BY_POSITIONS_ERROR': Failure;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITION': WeekLines;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITION_ERROR': Failure;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS': WeekLines;
    'player/GET_WEEKLY_PROJECTIONS_BY_POSITIONS_ERROR': Failure;
    'player/GET_SEASON_STATS_BY_POSITION_COMPLETED': SeasonLines;
    'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED': SeasonLines;
    'player/GET_SEASON_STATS_BY_POSITIONS_COMPLETED_ERROR': Failure;
    'player/GET_SEASON_PROJECTIONS_BY_POSITION': SeasonLines;
    'player/GET_SEASON_PROJECTIONS_BY_POSITION_ERROR': Failure;
    'player/GET_SEASON_PROJECTIONS_BY_POSITIONS': SeasonLines;
    'player/GET_SEASON_PROJECTIONS_BY_POSITIONS_ERROR': Failure;
    'player/GET_WEEKLY_STATS_COMPLETED': {
      /** By player stat key, like `playersMap`. */
      stats: ById<PlayerStatLine>;
      weeklyStats: Lines;
      playersMap: ById<Player>;
      category: StatCategory;
      leagueId?: string;
    };
    'player/GET_WEEKLY_STATS_FOR_PLAYERS_COMPLETED': {
      week: number;
      /**
       * Partial, because a request can name the fields that it wants, and a player who isn't found
       * has an empty object.
       */
      stats: ById<Partial<PlayerStatLine>>;
      playerIds: readonly string[];
      category: StatCategory;
    };

    'player/GET_PLAYER_STATS_COMPLETED': PlayerWeeks;
    'player/GET_PLAYER_STATS_FOR_SEASON_GROUPED_WEEKLY': PlayerWeeks;
    'player/GET_PLAYER_STATS_FOR_SEASON_GROUPED_WEEKLY_ERROR': Failure;
    'player/GET_PLAYER_AVG_STATS_COMPLETED': {
      /**
       * May be missing, so whoever files it has to cope with an answer that has no line.
       */
      stats?: PlayerStatLine;
      playerId: string;
      season: string;
    };
    'player/GET_SEASON_STATS_FOR_PLAYER_COMPLETED': OfSeason &
      OfPlayer & { data?: PlayerStatLine | LinesByWeek };
    'player/GET_RECENT_PLAYER_STATS_COMPLETED': OfPlayer & { stats: Lines; season: string };

    'player/GET_SEASON_STATS_FOR_TEAM_COMPLETED': OfSeason & {
      team: string;
      stats?: PlayerStatLine;
    };
    'player/GET_TEAM_STATS_BY_GAME_COMPLETED': {
      stats?: PlayerStatLine;
      team: string;
      category: StatCategory;
      season: string;
      gameId: string;
      sport: string;
    };
    'player/GET_DEF_STATS_COMPLETED': { stats: Lines; sport: string; season: string };
    'player/GET_SCHEDULE_BY_SEASON_COMPLETED': OfSeason & { schedule: readonly ScheduledGame[] };
    'player/GET_DEPTH_CHART_COMPLETED': { depthChart: DepthChart; sport: string; team: string };
    'player/GET_DEPTH_CHART_ERROR': Failure & { sport: string; team: string };

    'player/GET_TRENDING_PLAYERS_COMPLETED': {
      sport: string;
      adds: TrendingPlayer[];
      drops: TrendingPlayer[];
    };
    'player/GET_ALL_AUCTION_VALUES_COMPLETED': OfSeason & {
      auctionValues: ById<number>;
      /**
       * Can say more than the scoring, as `dynasty_half_ppr` does. The values are filed under the
       * whole name.
       */
      scoringType: string;
    };
    'player/GET_PLAYERS_OWNERSHIP_COMPLETED': OfSeason & {
      playersMap: ById<Ownership>;
      week: number;
      /**
       * `getOwnershipKey` counts null as 0, so a regular week 9 of 2026 is filed under
       * `2026__regular__9__0`.
       */
      leagueType: number | null;
    };
    'player/GET_MATCHUP_PICKS_COMPLETED': OfSeason & { week: number; data: ById<ById<number>> };

    'player/GET_PLAYER_NEWS_COMPLETED': OfPlayer & { news: PlayerNews[] };
    'player/GET_PLAYER_NEWS_FOR_IDS': { sport: string; playerIds: readonly string[] };
    'player/GET_PLAYER_NEWS_FOR_IDS_COMPLETED': {
      sport: string;
      /**
       * One answer covers several players, so each list stands under its player's id instead of
       * beside a single `playerId`.
       */
      newsByPlayerId: ById<PlayerNews[]>;
    };
    'player/GET_PLAYER_NEWS_UPDATED_COMPLETED': { sport: string; data: ById<number> };
    'player/GET_PLAYER_OUTLOOK_COMPLETED': OfPlayer & { data: Partial<PlayerNews> };
    'player/GET_PLAYER_HIGHLIGHTS_COMPLETED': OfPlayer & { highlights: PlayerHighlights };
  }
}
