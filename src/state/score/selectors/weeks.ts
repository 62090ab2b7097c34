import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { getTeamsOfGame, hasStarted } from '@/rules/games';
import { getFirstOpenRound } from '@/rules/league';
import { sameList } from '@/utils/selectors';
import { findGamesOfWeek } from '../held_games';
import { getHeldWeekKey, getNbaWeekKey, getTeamScoreKey, getWeekKey } from '../keys';
import type { Game, GameWeek } from '../types';

type Round = [sport: string, season: string, seasonType: string, week: number];

/** The game that a team plays in a week; none in its free week. */
export function getTeamGame(
  { score }: RootState,
  gameWeek: GameWeek,
  team: string,
): Game | undefined {
  const gameId = score.teamScoreMap[gameWeek.sport]?.[getTeamScoreKey(gameWeek, team)];
  const game = gameId === undefined ? undefined : score.scoresMap[gameId];
  // It may have been moved since.
  return game?.week === gameWeek.week ? game : undefined;
}

/** Whether all games of a week are here. */
export const areGamesHeld = ({ score }: Pick<RootState, 'score'>, week: GameWeek): boolean =>
  !!score.heldWeeks[getHeldWeekKey(week)];

/** The games of a week, of the regular season unless another part is named. */
export const getScoresForRound = (
  { score }: RootState,
  { seasonType = 'regular', ...round }: Omit<GameWeek, 'seasonType'> & Partial<GameWeek>,
) => sameList(findGamesOfWeek(score, { ...round, seasonType }));

const getRound = ({ score }: RootState, ...[sport, season, seasonType, week]: Round) =>
  findGamesOfWeek(score, { sport, season, seasonType, week });

export const getHasStartedGamesForRound = (state: RootState, ...round: Round) =>
  getRound(state, ...round).some(hasStarted);

export const getHasActiveGamesForSport = (state: RootState, ...round: Round) =>
  getRound(state, ...round).some(({ status }) => status === 'in_game');

/** Whether a football game of the week is running; with rosters, one in which they have a player. */
export function getIsMatchupGamesInProgress(
  { score, league }: RootState,
  leagueId: string,
  sport: string,
  weekKey: string,
  rosterIds?: readonly number[],
): boolean {
  const statuses = score.scoreStatusMap[sport]?.[weekKey] ?? {};
  const teams = rosterIds?.flatMap((rosterId) =>
    Object.values(league.rostersInLeagueMap[leagueId]?.[rosterId]?.player_map ?? {}).flatMap(
      (player) => player?.team ?? [],
    ),
  );
  return (teams ?? Object.keys(statuses)).some((team) => statuses[team] === 'in_game');
}

const isRoundUnderWay = ({ score }: RootState, sport: string, key: string): boolean =>
  Object.values(score.scoreStatusMap[sport]?.[key] ?? {}).some((status) => hasStarted({ status }));

/** Whether a round of a season's college tournament has begun, or a later one. */
export function getHasCollegeRoundBegun(state: RootState, season: string, round: number): boolean {
  const calendar = state.sportInfo.cbb;
  // The calendar tells most of it before any score has been loaded.
  if (calendar && season !== calendar.season) return season < calendar.season;
  if (calendar?.season_type === 'post' && calendar.week > round) return true;
  return isRoundUnderWay(state, 'cbb', getWeekKey({ season, seasonType: 'post', week: round }));
}

const FINAL_ROUND = 6;

/**
 * The week of a season's college tournament, 0 while there is none. After the final it stays the
 * last one, whatever the calendar says.
 */
export function getTournamentWeek(state: RootState, season: string): number {
  if (getHasCollegeRoundBegun(state, season, FINAL_ROUND)) return FINAL_ROUND;
  const calendar = state.sportInfo.cbb;
  return calendar?.season === season && calendar.season_type === 'post' ? calendar.week : 0;
}

/** Whether a pool's picks are locked. A weekly pool's are open again before every second round. */
export function getHasTournamentStarted(
  state: RootState,
  leagueId: string,
  sport: string,
  statusKey: string,
): boolean {
  if (sport !== 'cbb') return isRoundUnderWay(state, sport, statusKey);
  const pool = state.league.leaguesMap[leagueId];
  const [season] = statusKey.split('_');
  const first = pool ? getFirstOpenRound(pool, getTournamentWeek(state, season)) : 1;
  return getHasCollegeRoundBegun(state, season, first);
}

const listOpponents = weakMapMemoize((team: string, ...games: Game[]) =>
  games.flatMap((game) => getTeamsOfGame(game).filter((one) => one !== team)),
);

/** Whom a basketball team meets in a week, in the order of play. */
export const getNbaOpponentsForWeek = (
  { score }: RootState,
  season: string,
  week: number,
  team: string,
) =>
  listOpponents(
    team,
    ...(score.nbaScoreIdsForTeam[getNbaWeekKey(season, week)]?.[team] ?? []).map(
      (gameId) => score.scoresMap[gameId],
    ),
  );
