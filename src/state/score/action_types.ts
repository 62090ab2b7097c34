/*
 * Ties the type of each score action to the fields it carries, by merging them into the store's
 * `ActionPayloads`. The small types before the declaration hold fields that several actions share,
 * and are intersected with what an action has of its own. Operations such as `getGameStats` build
 * these actions from the API's answers, and the reducer takes its games, plays and stat lines from
 * them.
 */
import type { Failure } from '@/core/api';
import type { Play, PlayerStatLine, StatCategory } from '@/core/services';
import type { CollegeTournament } from '@/rules/brackets';
import type { ById } from '@/utils/records';
import type { Game, GameWeek, TeamStanding } from './types';

/**
 * The week is left out so that an action can add it back as optional: games loaded for a whole
 * season have no single week.
 */
type OfSeason = Omit<GameWeek, 'week'>;

interface Scores {
  scores: readonly Game[];
}

interface OfSport {
  sport: string;
  season: string;
}

/** Where the API keeps a game's statistics, and its projections. */
export type StatPath = 'stats' | 'projections';

interface GameStats {
  /** By player stat key; a football line stands under that of its week as well. */
  stats: ById<PlayerStatLine>;
  /**
   * The keys of `stats`, not the players: a line filed under two keys counts twice here.
   */
  playerStatKeys: readonly string[];
  gameId: string;
  /**
   * The REST answer gives the path it was read from, `stats` or `projections`; the other answer
   * gives the category that was asked for, such as `stat`.
   */
  category: StatCategory | StatPath;
}

/**
 * A live item can bring along the week it belongs to, beside its own fields.
 */
type Live<Item> = Item & { seasonParams?: GameWeek };

declare module '@/core/store/types' {
  interface ActionPayloads {
    'score/BATCH_GET_SCORES_BY_WEEK_COMPLETED': Scores & { weeks?: readonly GameWeek[] };
    'score/GET_SCORES_BY_WEEK_COMPLETED': Scores & OfSeason & { options: { week?: number } };
    'score/GET_SCORES_BY_DATE_COMPLETED': Scores & OfSeason & { date: string };
    'score/GET_SCORES_BY_DATE_REST_COMPLETED': Scores & { sport: string; date: string };
    'score/GET_ALL_SCORES_COMPLETED': Scores & OfSeason & { week?: number };
    'score/GET_ALL_SCORES_ERROR': Failure;
    'score/GET_LOL_BRACKET_SCORES_COMPLETED': Scores & OfSport;
    'score/GET_LOCAL_SCORES_IDS_DATA': { sport: string; scoreIds: readonly string[] };
    'score/GET_LOCAL_SCORES_MAP_DATA': { scoresMap: ById<Game> };

    'score/GET_TEAM_STANDINGS_COMPLETED': OfSport & { standings: readonly TeamStanding[] };
    'score/GET_CBB_TEAM_STANDINGS_COMPLETED': {
      season: string;
      standings: readonly TeamStanding[];
    };

    'score/GET_GAME_STATS': OfSeason & {
      category: StatCategory;
      gameId: string;
      orderBy?: string;
      positions?: readonly string[];
    };
    'score/GET_GAME_STATS_COMPLETED': GameStats;
    'score/GET_GAME_STATS_REST_COMPLETED': GameStats;
    'score/GET_GAME_PLAYS_COMPLETED': OfSeason & { plays: Play[]; week?: number; gameId: string };
    'score/GET_PLAYS_BY_WEEK_COMPLETED': GameWeek & { plays: Play[] };

    'score/ON_SCORES_UPDATED': { scores: readonly { score: Game }[] };
    'score/ON_NEW_PLAYS_RECEIVED': { plays: readonly { play: Live<Play> }[] };
    'score/ON_PLAY_UPDATED_RECEIVED': { plays: readonly { play: Play }[] };
    'score/ON_STAT_UPDATED_RECEIVED': { stats: readonly { stat: Live<PlayerStatLine> }[] };

    'score/SIMULATE_LOL_BRACKET_MATCH_SCORE_MAP': { sport: string; data: ById<ById<number>> };
    'score/SIMULATE_CBB_FIRST_FOUR_GAME_TEAM_DATA': {
      season: string;
      data: CollegeTournament['firstFour'];
    };
  }
}
