import { byStartTime, getDateOfGameId, getTeamsOfGame, layGamesOnWeek } from '@/rules/games';
import { keepEqual, withEntryAt } from '@/utils/records';
import { findGamesOfWeek } from '../held_games';
import { getNbaWeekKey, getWeekKey, getWeekOfGame } from '../keys';
import type { ScoreState } from '../state';
import type { Game } from '../types';

const idsOf = (games: readonly Game[]) => games.map(({ game_id }) => game_id);

const dayOf = ({ game_id }: Game) => getDateOfGameId(game_id);

/** A postponed game does not take its day from another one. */
const takesItsDay = (game: Game, index: number, games: readonly Game[]) =>
  game.status !== 'postponed' || !games.slice(0, index).some((one) => dayOf(one) === dayOf(game));

/** Lays out anew the weeks of the teams concerned, from all their games that are held. */
export function indexBasketballWeeks(
  state: ScoreState,
  _sport: string,
  changed: readonly Game[],
  { scoresMap: before }: ScoreState,
) {
  let { nbaScoreIdsForTeam: lists, nbaScoreIdsByWeekForTeam: days } = state;
  const done = new Set<string>();
  // A game that has been moved also leaves a gap in its old week.
  const concerned = [...changed, ...changed.flatMap(({ game_id }) => before[game_id] ?? [])];
  for (const game of concerned.filter(({ season_type }) => season_type !== 'pre')) {
    const gameWeek = getWeekOfGame(game);
    const week = getNbaWeekKey(gameWeek.season, gameWeek.week);
    for (const team of getTeamsOfGame(game)) {
      const key = `${getWeekKey(gameWeek)}_${team}`;
      if (done.has(key)) continue;
      done.add(key);
      const games = findGamesOfWeek(state, gameWeek)
        .filter((one) => getTeamsOfGame(one).includes(team))
        .sort(byStartTime);
      const laidOut = layGamesOnWeek(idsOf(games.filter(takesItsDay)));
      lists = withEntryAt(lists, [week, team], keepEqual(lists[week]?.[team], idsOf(games)));
      days = withEntryAt(days, [week, team], keepEqual(days[week]?.[team], laidOut));
    }
  }
  return { nbaScoreIdsForTeam: lists, nbaScoreIdsByWeekForTeam: days };
}
