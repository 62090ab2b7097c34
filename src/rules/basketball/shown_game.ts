import { getDateOfGameId, getWeekdayIndex } from '../games/basketball_week';
import { hasStarted } from '../games/game_data';
import { isYetToEnd } from '../games/started_games';
import {
  findCountedGame,
  findStandingChoice,
  hasNoGameLeft,
  type PlayerGame,
  type PlayerGames,
} from './counted_game';
import type { LockInData } from './game_choice';

/*
 * Totals always count some game. A player's own row tells apart what is settled from what his
 * manager has still to choose; what it shows as settled is always the game that they count.
 */

interface Calendar {
  season: string;
  season_type?: string;
  week: number;
}

/** The weeks of a pre-season are numbered too; `ignoresPreseason` doesn't let them end a league's. */
export function isWeekOver(
  calendar: Calendar | undefined,
  { season, week }: Calendar,
  ignoresPreseason = false,
): boolean {
  if (!calendar) return false;
  if (Number(calendar.season) > Number(season)) return true;
  return calendar.week > week && !(ignoresPreseason && calendar.season_type === 'pre');
}

export interface ShownWeek<Game extends PlayerGame> extends PlayerGames<Game> {
  isOver: boolean;
  lockIn: LockInData;
}

/** The game that counts, once his team has its points with or without a choice. */
const findSettled = <Game extends PlayerGame>(week: ShownWeek<Game>) =>
  week.isOver || hasNoGameLeft(week) ? findCountedGame(week) : undefined;

const findById = <Game extends PlayerGame>(games: readonly Game[], id: string) =>
  games.find(({ gameId }) => gameId === id);

/** On a roster: the game whose points stand in his row, and whether the row tells of it. */
export function findRosterGame<Game extends PlayerGame>(week: ShownWeek<Game>) {
  const { games, isLockIn, isOver, lockIn } = week;
  const candidate = isLockIn && !isOver ? findById(games, lockIn.canLockInGameId) : undefined;
  const told = findStandingChoice(week) ?? candidate;
  return { game: told ?? findSettled(week), isTold: !!told };
}

export interface MatchupSeat {
  isStarter: boolean;
  isMyRoster: boolean;
}

function findCounting<Game extends PlayerGame>(week: ShownWeek<Game>, seat: MatchupSeat) {
  if (!seat.isStarter) return week.picked;
  const choice = findStandingChoice(week);
  if (week.isLockIn) return week.isOver ? findCountedGame(week) : choice;
  // The user is invited to pick; of the others' players he sees what counts if they never do.
  return seat.isMyRoster ? (choice ?? findSettled(week)) : findCountedGame(week);
}

/** In a matchup: the game that is marked as counting, and in Lock-In what may still be locked. */
export function findMatchupGames<Game extends PlayerGame>(
  week: ShownWeek<Game>,
  seat: MatchupSeat,
) {
  const { games, picked, isLockIn, isOver, lockIn } = week;
  const isLocking = isLockIn && !isOver;
  const mayLock = isLocking && !picked && seat.isMyRoster && seat.isStarter;
  const ineligible = seat.isStarter
    ? lockIn.gamesIneligibleForLockIn
    : games.filter(hasStarted).map(({ gameId }) => gameId);
  const candidate = mayLock ? findById(games, lockIn.canLockInGameId) : undefined;
  const inProgress = mayLock ? findById(games, lockIn.inProgressGameId) : undefined;
  return {
    counting: findCounting(week, seat),
    candidate,
    /** Whose points are shown while no game is marked as counting. */
    provisional: candidate ?? inProgress ?? findSettled(week),
    ineligibleIds: isLocking ? ineligible : [],
  };
}

/**
 * Which of his games a matchup opens on: today's or the next; of a past week, the one that counted.
 * East of the league the day of one that runs or is still to begin may be over.
 */
export function findOpeningGame<Game extends PlayerGame>(
  { games, isOver }: ShownWeek<Game>,
  counting: Game | undefined,
  todayIndex: number,
): Game | undefined {
  if (isOver) return counting ? (findById(games, counting.gameId) ?? games[0]) : games.at(-1);
  const isAhead = ({ gameId, status, startTime }: Game) =>
    getWeekdayIndex(getDateOfGameId(gameId)) >= todayIndex ||
    isYetToEnd({ status, start_time: startTime });
  return games.find(isAhead) ?? games.at(-1);
}
