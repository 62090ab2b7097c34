import type { GameStatus, Player, Stats } from './types';

/**
 * What a sport brings to the table in `sports.ts`. Routes, resolvers, the clock and the leagues do
 * the rest, and know none of them by name. `Kind` is the sport's own record of a moment of play.
 */
export interface Sport<Kind extends Moment = Moment> {
  key: string;
  /** The present season. It holds a year; earlier seasons differ from it in that alone. */
  season: string;
  seasonType: string;
  teams: readonly Team[];
  /** Ids must be unique across all sports. */
  createPlayers(): Player[];

  weeks: number;
  /** The week in which the world begins, unless a reset chooses another phase. */
  usualWeek: number;
  /** The week in which the demo leagues' playoffs begin. */
  playoffWeek: number;
  /** Whether a club plays several games a week, so that a week's lines come as a list. */
  hasSeveralGamesAWeek: boolean;
  /** In leagues they all count, and not one that is chosen. */
  countsEveryGame?: boolean;
  /** Whether week 0 has games too, which decide the last places of a tournament. */
  hasPlayInWeek?: boolean;
  /** How many clubs go on after the regular season, of 16 at most, and how often they meet. */
  postseason?: { teams: number; gamesARound: number };
  /** The end and the games of a week. In a regular season, one game must be running at `now`. */
  planWeek(request: WeekRequest): WeekPlan;
  /** How many milliseconds a game takes, and how many seconds its own clock runs. */
  gameDuration: number;
  gameSeconds: number;

  /** Plays a whole game out. The same sides and random numbers give the same game. */
  play(home: Side, away: Side, random: () => number): Kind[];
  /** Adds to the box what no single moment earns, such as points allowed or a double-double. */
  completeBox(box: Box, sides: { home: Side; away: Side }, moments: Kind[]): void;
  /** Corrects a projection where an average of statistics makes no sense. */
  correctProjection?(stats: Stats): Stats;
  /** Key → a line's quotient of two of its statistics, times a factor. Rates are never summed. */
  rates?: Record<string, [dividend: string, divisor: string, factor?: number, decimals?: number]>;
  /** Whether a game is a player's, where some of them take turns. */
  playsIn?(player: Player, fixture: Fixture): boolean;
  /** From how many first weeks averages are taken; otherwise from all before the usual week. */
  weeksOfAverages?: number;
  /** In which quarter, inning or other period a moment falls, counted from 0. */
  periodOf?(moment: Kind): number;
  /** Turns a club's players by position into its depth chart, where the two differ. */
  arrangeDepthChart?(byPosition: Record<string, string[]>): Record<string, string[]>;
  /** The `metadata` of a game; its moments are missing until something has happened. */
  describeGame(game: GameView, latest: Kind | undefined, first?: Kind): Record<string, unknown>;
  /** What is known of a side that an earlier game has still to decide. */
  describeOpenSide?(game: GameView, side: 'home' | 'away'): Record<string, unknown>;
  /** The `metadata` of a play. */
  describePlay(moment: Kind): Record<string, unknown>;
  /** Where clubs have grounds of their own, and channels show their games. */
  stage?: Stage;
  /** Ends the sentence "He …" of a news item. */
  summarise(player: Player, stats: Stats): string;

  /**
   * Way of scoring → points per unit, the usual way first. Lines carry `pts_`, `rank_` and `pos_rank_`
   * of each. A sport without any has no leagues, and its games are told only to those who listen.
   */
  scorings: Record<string, Stats>;
  /** Name → what drafters think a player is worth. Projections carry `adp_` and `pos_adp_` of each. */
  draftOrders: Record<'season' | 'week', Record<string, Worth>>;
  /** Where positions don't compete for places: how many of each a usual league holds and starts. */
  usuallyHeld?: Record<string, [rostered: number, started: number]>;
}

export type Worth = (stats: Stats, player: Player) => number;

export interface Team {
  team: string;
  name: string;
  color: string;
  /** What else the club's record tells, such as its conference. */
  metadata?: Record<string, string | number>;
  /** The wins and losses with which it has come to a tournament. */
  record?: { w: number; l: number };
}

/** A club in one game, with the players who are fit, the first choice of each position first. */
export interface Side {
  team: string;
  players: Player[];
}

/** Player id → what he has done in a game. Whoever is in it has taken part. */
export type Box = Map<string, Stats>;

export interface Moment {
  /** Seconds of playing time gone when it ends. */
  elapsed: number;
  homePoints: number;
  awayPoints: number;
  /** What it adds to whose statistics. */
  credits: [playerId: string, stats: Stats][];
}

export interface WeekRequest {
  season: string;
  week: number;
  /** The moment at which the world begins, and how many weeks after that one's this week lies. */
  now: number;
  weeksAway: number;
}

export interface WeekPlan {
  /** When the next week begins; no game lasts beyond it, except one that decides a last place. */
  end: number;
  fixtures: Fixture[];
  /** At that time two clubs exchange the first of their fit players. A season has one at most. */
  trade?: { time: number; teams: [string, string] };
}

export interface Fixture {
  gameId: string;
  home: string;
  away: string;
  startTime: number;
  /** The how many-th game it is for its sides, where players take turns. */
  turn?: number;
  /** It stays in the schedule, and is never played. */
  isPostponed?: boolean;
  /** Where later games are drawn from this one: the game is played so that this team wins. */
  winner?: string;
  /** The games that decide its sides. A side is kept secret until its game is over. */
  after?: { home?: string; away?: string };
  /** What its record tells beside the sport's `describeGame`. */
  metadata?: Record<string, unknown>;
  /** The match of several games that it belongs to, which has a score record of its own. */
  series?: { matchId: string; metadata: Record<string, unknown> };
}

export interface GameView {
  fixture: Fixture;
  status: GameStatus;
  /** Seconds of playing time gone. */
  elapsed: number;
  scoring: Scoring;
}

/** Points by period, of those that have begun. */
export type Scoring = Record<'home' | 'away', number[]>;

export interface Stage {
  /** What grounds are called after a club's name. */
  venues: string[];
  /** Those that are seen everywhere. Other games are on a channel of the host's city. */
  channels: string[];
}
