import type { RootState } from '@/core/store';
import {
  getDateOfGameId,
  getWeekdayIndex,
  hasStarted,
  layGamesOnWeek,
  type WeekDayGame,
} from '@/rules/games';
import { createSelectorCustomCache } from '@/utils/selectors';

/** Callers build their lists anew at each reading; this keeps the results of two screens of rows. */
const createRowSelector = createSelectorCustomCache(60);

const NONE: readonly never[] = [];

type PlayerWeek = [state: RootState, week: number, season: string, playerId: string];

/** The games that a player played this week for a team he has left, in the order of their days. */
function getPreviousGameIds(
  ...[{ player }, week, season, playerId]: [...PlayerWeek, ...unknown[]]
) {
  const isKnown = player.nbaPreviousTeamSeason === season;
  return (isKnown && player.nbaPlayerStatsForPreviousTeam[week]?.[playerId]) || NONE;
}

const joinGameIds = createRowSelector(
  [getPreviousGameIds, (...args: [...PlayerWeek, readonly string[]]) => args[4]],
  (previousIds, currentIds) => {
    const previous = [...previousIds].sort();
    const lastDate = getDateOfGameId(previous[previous.length - 1]);
    return [...previous, ...currentIds.filter((id) => getDateOfGameId(id) > lastDate)];
  },
);

/** A player's games of a week: those for the team he has left, then his present team's later ones. */
export function getNbaPlayerScoreIdsForTeam(
  state: RootState,
  week: number,
  season: string,
  playerId: string,
  currentIds: readonly string[] = NONE,
): readonly string[] {
  const hasMoved = getPreviousGameIds(state, week, season, playerId).length > 0;
  return hasMoved ? joinGameIds(state, week, season, playerId, currentIds) : currentIds;
}

function isCurrentWeek(...[{ sportInfo }, week, season]: [...PlayerWeek, ...unknown[]]) {
  const { season_type, season: present, week: presentWeek } = sportInfo.nba ?? {};
  return season_type === 'regular' && Number(present) === Number(season) && presentWeek === week;
}

const joinWeeks = createRowSelector(
  [
    getPreviousGameIds,
    isCurrentWeek,
    (...args: [...PlayerWeek, readonly WeekDayGame[]]) => args[4],
  ],
  (previousIds, isCurrent, currentWeek) => {
    const days = layGamesOnWeek(previousIds);
    if (!isCurrent) return days;
    const lastDay = Math.max(...previousIds.map((id) => getWeekdayIndex(getDateOfGameId(id))));
    return days.map((day, index) => (index > lastDay && currentWeek[index]) || day);
  },
);

/** The same on the seven days. Of a week that is over, only the games for the old team are his. */
export function getNbaPlayerScoreIdsByWeekForTeam(
  state: RootState,
  week: number,
  season: string,
  playerId: string,
  currentWeek: readonly WeekDayGame[] = NONE,
): readonly WeekDayGame[] {
  const hasMoved = getPreviousGameIds(state, week, season, playerId).length > 0;
  return hasMoved ? joinWeeks(state, week, season, playerId, currentWeek) : currentWeek;
}

export interface LockInData {
  /** The finished game whose points may still be kept; empty when there is none. */
  canLockInGameId: string;
  canLockInGameIdIndex?: number;
  /** Games that began before the player was put into the lineup. */
  gamesIneligibleForLockIn: readonly string[];
  inProgressGameId: string;
}

function getLockInGames(
  { score, league }: RootState,
  leagueId: string,
  playerId: string,
  gameIds: readonly string[],
) {
  const status = league.leaguePlayersStatusMap[leagueId]?.[playerId];
  const startsSince = status?.settings?.last_substituted_as_starter ?? 0;
  return gameIds.map((id) => {
    const { status, start_time: start } = score.scoresMap[id] ?? {};
    return { id, status, isEligible: (start ?? 0) >= startsSince };
  });
}

/** Which of his games of the week, given in the order of their days, a player can be locked in for. */
export const getNbaLockInModeDataForPlayer = createRowSelector([getLockInGames], (games) => {
  const data: LockInData = {
    canLockInGameId: '',
    gamesIneligibleForLockIn: NONE,
    inProgressGameId: '',
  };
  if (games[0]?.status === 'pre_game') return data;
  games.forEach(({ id, status, isEligible }, index) => {
    if (!hasStarted({ status })) return;
    // Once his next game runs, the one before can no longer be kept.
    if (status === 'in_game')
      Object.assign(data, { canLockInGameId: '', canLockInGameIdIndex: undefined });
    if (!isEligible) data.gamesIneligibleForLockIn = [...data.gamesIneligibleForLockIn, id];
    else if (status === 'in_game') data.inProgressGameId = id;
    else Object.assign(data, { canLockInGameId: id, canLockInGameIdIndex: index });
  });
  return data;
});
