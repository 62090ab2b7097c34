import type { BySport } from '@/constants/sports';
import type { Score } from '@/core/services';
import { dayjs } from '@/utils/dates';
import { readGameStart } from './game_time';
import {
  getHalfLabel,
  getInningLabel,
  getNhlPeriodLabelFromScore,
  getQuarterLabel,
} from './period_labels';
import type { Scoreboard } from './scoreboard';
import { findSidePoints, getOtherSide, getSidePoints, getSideTeam, type Side } from './sides';

/** What is said of a game that will not be played, or not then. */
export const CALLED_OFF: Partial<Record<string, string>> = {
  canceled: 'Canceled',
  postponed: 'Postponed',
};

const words = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join(' ');

const runningClock = (clock?: string) => (clock === '00:00' ? undefined : clock);

/** A game as one of its teams sees it, own points first; without a team, from the home side. */
export function seeGameFrom(game: Score, team?: string) {
  const home = getSideTeam(game, 'home');
  const side: Side = !team || team === home ? 'home' : 'away';
  const opponent = getSideTeam(game, getOtherSide(side));
  const [own, other] = [getSidePoints(game, side), getSidePoints(game, getOtherSide(side))];
  return {
    side,
    opponent,
    matchup: opponent ? words(!team && home, side === 'home' ? 'vs' : '@', opponent) : '',
    score: `${own}-${other}`,
    result: team && (own === other ? 'T' : own > other ? 'W' : 'L'),
  };
}

/** "Sun 1:00 PM", "Sun TBD", or why it will not begin then. */
export function describeStart(game: Score): string {
  const calledOff = CALLED_OFF[game.metadata?.canceled ? 'canceled' : game.status];
  if (calledOff) return calledOff;
  const { startsAt, isStartsAtTbd } = readGameStart(game);
  if (startsAt === undefined) return 'TBD';
  return dayjs(startsAt).format(isStartsAtTbd ? 'ddd [TBD]' : 'ddd h:mm A');
}

const withClock = (clock: string | undefined, period: string | undefined) =>
  runningClock(clock) && words(clock, period);

const basketball = ({ clock, quarter, quarter_num, half }: Scoreboard) =>
  withClock(clock, half ? getHalfLabel(half) : getQuarterLabel(quarter ?? quarter_num));

const football = ({ time_remaining, quarter }: Scoreboard) =>
  withClock(time_remaining, getQuarterLabel(quarter));

/** A football game's clock, or in a break only the quarter that has ended. */
export const formatGameTime = (board: Scoreboard = {}): string =>
  football(board) ?? getQuarterLabel(board.quarter);

/** Where a running game stands. */
const PROGRESS: BySport<(board: Scoreboard, game: Score) => string | undefined> = {
  nfl: football,
  cfb: football,
  nba: basketball,
  cbb: basketball,
  mlb: getInningLabel,
  nhl: ({ clock }, game) => withClock(clock, getNhlPeriodLabelFromScore(game)),
};

export const hasGameLine = (sport: string) => Object.hasOwn(PROGRESS, sport);

export interface GameLineOptions {
  /** From whose side it is told; without one, both teams are named. */
  team?: string;
  placeTimeAndScoreAtEnd?: boolean;
  hideGameClock?: boolean;
}

/** A baseball game may be called off halfway, and then has a score. */
function describeRainout(game: Score): string {
  const { matchup, score } = seeGameFrom(game);
  return words(
    CALLED_OFF[game.status],
    findSidePoints(game, 'home') !== undefined && score,
    matchup,
  );
}

/** One line about a game: "Sun 1:00 PM @ SEA", "12:34 2nd 7-14 @ SEA", "Final L 7-14 @ SEA". */
export function describeGame(sport: string, game: Score, options: GameLineOptions = {}): string {
  const { status, metadata } = game;
  if (sport === 'mlb' && metadata && CALLED_OFF[status]) return describeRainout(game);

  const { matchup, score, result } = seeGameFrom(game, options.team);
  const describeState = () => {
    if (!metadata || status === 'pre_game' || CALLED_OFF[status]) {
      return describeStart(game);
    }
    if (status === 'complete') return words('Final', result, score);
    return words(!options.hideGameClock && PROGRESS[sport]?.(metadata, game), score);
  };
  const state = describeState();
  return options.placeTimeAndScoreAtEnd ? words(matchup, state) : words(state, matchup);
}

/** The line of the fantasy rows once a football game has begun: it names the quarter in a break too. */
export function describeStartedFootballGame(game: Score, team: string): string {
  const { is_over, time_remaining, quarter }: Scoreboard = game.metadata ?? {};
  const { matchup, score, result } = seeGameFrom(game, team);
  return (is_over ?? game.status === 'complete')
    ? words('Final', result, score, matchup)
    : words(runningClock(time_remaining), getQuarterLabel(quarter), score, matchup);
}
