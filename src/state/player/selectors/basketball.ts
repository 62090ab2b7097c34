import type { RootState } from '@/core/store';
import { scanForLockIn } from '@/rules/basketball/game_choice';
import { getDateOfGameId, getWeekdayIndex, layGamesOnWeek, type WeekDayGame } from '@/rules/games';
import { getPlayerStatLookUpKey } from '@/rules/scoring';
import { getNbaWeekKey } from '@/state/score/keys';
import { createSelectorCustomCache } from '@/utils/selectors';

/** Callers build their lists anew at each reading; this keeps the results of two screens of rows. */
const createRowSelector = createSelectorCustomCache(60);

const NONE: readonly never[] = [];

type PlayerWeek = [state: RootState, week: number, season: string, playerId: string];

/** The games that a player played this week for a team he has left, in the order of their days. */
function getPreviousGameIds(
  ...[{ player }, week, season, playerId]: [...PlayerWeek, ...unknown[]]
) {
  return player.nbaPlayerStatsForPreviousTeam[getNbaWeekKey(season, week)]?.[playerId] ?? NONE;
}

const joinGameIds = createRowSelector(
  [getPreviousGameIds, (...args: [...PlayerWeek, readonly string[]]) => args[4]],
  (previousIds, currentIds) => {
    const previous = [...previousIds].sort();
    const lastDate = getDateOfGameId(previous[previous.length - 1]);
    return [...previous, ...currentIds.filter((id) => getDateOfGameId(id) > lastDate)];
  },
);

function isCurrentWeek(...[{ sportInfo }, week, season]: [...PlayerWeek, ...unknown[]]) {
  const { season_type, season: present, week: presentWeek } = sportInfo.nba ?? {};
  return season_type === 'regular' && Number(present) === Number(season) && presentWeek === week;
}

const hasLineIn =
  ({ player }: RootState, season: string, playerId: string) =>
  (gameId: string) =>
    !!player.scoreAndProjectionMap[
      getPlayerStatLookUpKey({
        playerId,
        sport: 'nba',
        season,
        seasonType: 'regular',
        gameId,
        category: 'stat',
      })
    ];

/**
 * A player's games of a week: those for the team he has left, then his present team's later ones,
 * unless that week was over before he joined it.
 */
export function getNbaPlayerScoreIdsForTeam(
  state: RootState,
  week: number,
  season: string,
  playerId: string,
  currentIds: readonly string[] = NONE,
): readonly string[] {
  const previousIds = getPreviousGameIds(state, week, season, playerId);
  if (previousIds.length === 0) return currentIds;
  // The two teams may have met that week, with him on the other side.
  const hasJoined =
    isCurrentWeek(state, week, season, playerId) ||
    currentIds.filter((id) => !previousIds.includes(id)).some(hasLineIn(state, season, playerId));
  return joinGameIds(state, week, season, playerId, hasJoined ? currentIds : NONE);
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

/** Which of his games of the week, given in the order of their days, a player can be locked in for. */
export function getNbaLockInModeDataForPlayer(
  state: RootState,
  leagueId: string,
  playerId: string,
  gameIds: readonly string[],
) {
  const games = gameIds.map((gameId) => {
    const { status, start_time } = state.score.scoresMap[gameId] ?? {};
    return { gameId, status, startTime: start_time ?? undefined };
  });
  const status = state.league.leaguePlayersStatusMap[leagueId]?.[playerId];
  return scanForLockIn(games, status?.settings?.last_substituted_as_starter);
}
