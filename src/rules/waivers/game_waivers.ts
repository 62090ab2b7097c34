import { TEAM_SCHEDULE } from '@/constants/teams';
import type { Score } from '@/core/services';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import {
  getStartOfDay,
  getTimeInTimezone,
  getTimeOfWallClock,
  US_EASTERN,
  US_PACIFIC,
} from '@/utils/time_zones';
import { getSideTeam, getTeamsOfGame } from '../games/sides';
import { getGameStart, isCalledOff } from '../games/started_games';
import type { LeagueRules } from '../league';
import { RUN_MINUTE } from './daily_schedule';

/** In place of a team: the players who have none, and everybody. */
export const UNSIGNED = '__UNSIGNED';
export const ALL_GAMES_STARTED = '__ALL_GAMES_STARTED';

/** A week's last game, for which the weekly run waits. */
export interface PendingLastGame {
  homeTeam?: string;
  awayTeam?: string;
  id: string;
}

export interface GameWaiverTeamsMap {
  /** Team → until when its players stay on waivers, in milliseconds. */
  clearTimes: Readonly<Partial<Record<string, number>>>;
  pendingLastGameWaiver?: PendingLastGame;
}

type League = Pick<LeagueRules, 'sport' | 'settings'>;

/** By `waiver_day_of_week`: Tuesday, Wednesday, Thursday. */
const ISO_WEEKDAYS: Partial<Record<number, number>> = { 1: 2, 2: 3, 3: 4 };
const RUN_HOUR = 3;

/** The first weekly run after the day of a moment, in New York; nothing where there is none. */
export function getWeeklyWaiverRun(waiverDay = 0, after = getServerTime()): number | undefined {
  const weekday = ISO_WEEKDAYS[waiverDay];
  if (!weekday) return undefined;
  const { year, month, day, isoWeekday } = getTimeInTimezone(after, US_EASTERN);
  const daysAhead = (weekday - isoWeekday + 7) % 7 || 7;
  const run = { year, month, day: day + daysAhead, hour: RUN_HOUR, minute: RUN_MINUTE };
  return getTimeOfWallClock(run, US_EASTERN);
}

const holdUntil = (teams: readonly string[], time: number) =>
  Object.fromEntries(teams.map((team) => [team, time]));

const listTeamsStarted = (games: readonly Score[], now: number) =>
  games.filter((game) => !isCalledOff(game) && getGameStart(game) < now).flatMap(getTeamsOfGame);

function listTeamsOnBye(games: readonly Score[]): string[] {
  const playing = new Set(games.flatMap(getTeamsOfGame));
  return Object.keys(TEAM_SCHEDULE.NFL).filter((team) => !playing.has(team));
}

/** From its kick-off a team waits for the weekly run, and that waits for the week's last game. */
function holdForWeeklyRun(
  games: readonly Score[],
  { sport, settings }: League,
  currentLeg: number,
  now: number,
): GameWaiverTeamsMap {
  const [first, last] = [games[0], games[games.length - 1]];
  const run = first && getWeeklyWaiverRun(settings.waiver_day_of_week, getGameStart(first));
  if (!run) return { clearTimes: {} };

  const lastStart = getGameStart(last);
  const runsPast = lastStart > run;
  const isScored = last.status === 'complete' && (settings.leg ?? 0) > currentLeg;
  const waitsForLast = runsPast && first.status !== 'pre_game' && !isScored;
  const clearTime = waitsForLast
    ? getStartOfDay(lastStart, US_EASTERN, 1) - Duration.seconds(1)
    : run;
  if (now >= clearTime) return { clearTimes: {} };

  const held = listTeamsStarted(games, now);
  if (sport === 'nfl' && lastStart < now) held.push(...listTeamsOnBye(games), UNSIGNED);
  if (games.every(({ status }) => status !== 'pre_game') && (!runsPast || waitsForLast)) {
    held.push(UNSIGNED, ALL_GAMES_STARTED);
  }
  const [homeTeam, awayTeam] = [getSideTeam(last, 'home'), getSideTeam(last, 'away')];
  return {
    clearTimes: holdUntil(held, clearTime),
    ...(waitsForLast && { pendingLastGameWaiver: { homeTeam, awayTeam, id: last.game_id } }),
  };
}

/** Whoever has played today waits for midnight on the west coast. */
function holdUntilMidnight(games: readonly Score[], now: number) {
  const [today, tomorrow] = [0, 1].map((days) => getStartOfDay(now, US_PACIFIC, days));
  const todaysGames = games.filter((game) => getGameStart(game) >= today);
  return holdUntil(listTeamsStarted(todaysGames, now), tomorrow);
}

/** The games of a list in the order of their starts: every player's row asks with the same list. */
const sortedGames = new WeakMap<readonly Score[], Score[]>();

function sortByStart(games: readonly Score[]): Score[] {
  const sorted =
    sortedGames.get(games) ??
    games
      .filter((game) => Number.isFinite(getGameStart(game)))
      .sort((first, second) => getGameStart(first) - getGameStart(second));
  sortedGames.set(games, sorted);
  return sorted;
}

/** Whose players the games of the league's present week have put on waivers. */
export function getGameInProgressWaiverTeamsMap(
  games: readonly Score[] | null | undefined,
  league: League | undefined,
  currentLeg = 0,
  now = getServerTime(),
): GameWaiverTeamsMap {
  if (!games || !league?.settings) return { clearTimes: {} };
  const sorted = sortByStart(games);
  const weekly = holdForWeeklyRun(sorted, league, currentLeg, now);
  if (!league.settings.waiver_after_game_start) return weekly;
  return { ...weekly, clearTimes: { ...weekly.clearTimes, ...holdUntilMidnight(sorted, now) } };
}
