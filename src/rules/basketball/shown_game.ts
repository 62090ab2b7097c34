import { getDateOfGameId, getWeekdayIndex } from '../games/basketball_week';
import { hasStarted } from '../games/game_data';
import { findLastPlayed, keepPick, type PlayerGame, type PlayerGames } from './counted_game';
import type { LockInData } from './game_choice';

/*
 * Totals always count some game. A player's own row tells apart what is settled from what his
 * manager has still to choose.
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

const findDefault = <Game extends PlayerGame>(games: readonly Game[]) =>
  findLastPlayed(games) ?? games.at(-1);

const findById = <Game extends PlayerGame>(games: readonly Game[], id: string) =>
  games.find(({ gameId }) => gameId === id);

/** On a roster: the game whose points stand in his row, and whether the row tells of it. */
export function findRosterGame<Game extends PlayerGame>(week: ShownWeek<Game>) {
  const { games, picked, isLockIn, isOver, lockIn } = week;
  const canLock = isLockIn && !picked && !isOver;
  const told = keepPick(picked) ?? (canLock ? findById(games, lockIn.canLockInGameId) : undefined);
  if (told) return { game: told, isTold: true };
  // Once his last game has begun, his team has points of his without a choice.
  const last = games.at(-1);
  if (last?.status === 'in_game') return { game: last, isTold: false };
  return { game: isOver || hasStarted(last) ? findDefault(games) : undefined, isTold: false };
}

export interface MatchupSeat {
  isStarter: boolean;
  isMyRoster: boolean;
}

function findCounting<Game extends PlayerGame>(week: ShownWeek<Game>, seat: MatchupSeat) {
  const { games, picked, isLockIn, isOver } = week;
  const last = games.at(-1);
  if (!seat.isStarter) return picked;
  if (isLockIn) return picked ?? (isOver ? last : undefined);

  const choice = keepPick(picked);
  if (choice?.status) return choice;
  if (isOver || last?.status === 'complete') return findDefault(games);
  // The user is invited to pick; of the others' players he sees what counts if they never do.
  return (seat.isMyRoster ? undefined : last) ?? choice;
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
  return {
    counting: findCounting(week, seat),
    candidate: mayLock ? findById(games, lockIn.canLockInGameId) : undefined,
    inProgress: mayLock ? findById(games, lockIn.inProgressGameId) : undefined,
    ineligibleIds: isLocking ? ineligible : [],
  };
}

/** Which of his games a matchup opens on: today's or the next; of a past week, the one that counted. */
export function findOpeningGame<Game extends PlayerGame>(
  { games, isOver }: ShownWeek<Game>,
  counting: Game | undefined,
  todayIndex: number,
): Game | undefined {
  if (isOver) return counting ? (findById(games, counting.gameId) ?? games[0]) : games.at(-1);
  const isAhead = ({ gameId }: Game) => getWeekdayIndex(getDateOfGameId(gameId)) >= todayIndex;
  return games.find(isAhead) ?? games.at(-1);
}
