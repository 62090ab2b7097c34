import { buildRegionMap, LEFT_SEMIFINAL_ID, RIGHT_SEMIFINAL_ID } from '@/rules/brackets';
import { getSidePoints, getSideTeam, readSide } from '@/rules/games';
import { keepEqual, withEntriesAt, withEntry } from '@/utils/records';
import { findGamesOfSeason } from '../held_games';
import type { ScoreState } from '../state';
import type { Game } from '../types';

/** Winner and loser of a game that is over. With equal points the away team counts as the winner. */
function getOutcome(game: Game) {
  if (game.status !== 'complete') return [];
  const teams = [getSideTeam(game, 'home'), getSideTeam(game, 'away')];
  return getSidePoints(game, 'home') > getSidePoints(game, 'away') ? teams : teams.reverse();
}

function listFirstFour(games: readonly Game[]) {
  const entries = games.flatMap((game) => {
    const { team: homeTeam, seed } = readSide(game, 'home');
    const [awayTeam, region] = [getSideTeam(game, 'away'), game.metadata?.bracket];
    if (game.week !== 0 || !region || !seed || !homeTeam || !awayTeam) return [];
    const [winner] = getOutcome(game);
    return [[[region, seed], { homeTeam, awayTeam, ...(winner && { winner }) }] as const];
  });
  return withEntriesAt({} as ScoreState['cbbFirstFourGameTeamData'], entries);
}

/** Who loses a play-in game is out as of the first round. */
const listEliminated = (games: readonly Game[]): Record<string, number> =>
  Object.fromEntries(
    games.flatMap((game) => {
      const [, loser] = getOutcome(game);
      return loser ? [[loser, Math.max(1, game.week)]] : [];
    }),
  );

/** The semifinals tell which region stands where: the home sides are those at the top. */
function findRegionMap(games: readonly Game[]) {
  const [left, right] = [LEFT_SEMIFINAL_ID, RIGHT_SEMIFINAL_ID].map((id) =>
    games.find(({ game_id }) => game_id === id),
  );
  if (!left || !right) return undefined;
  const regions = [
    readSide(left, 'home'),
    readSide(right, 'home'),
    readSide(right, 'away'),
    readSide(left, 'away'),
  ].flatMap(({ bracket }) => bracket ?? []);
  return new Set(regions).size === 4 ? buildRegionMap(regions) : undefined;
}

/** Works the tournament's tables out anew, from all that is held of the one that has changed. */
export function indexCollegeTournament(state: ScoreState, sport: string, changed: readonly Game[]) {
  const season = changed.findLast(({ season_type }) => season_type === 'post')?.season;
  if (!season) return {};
  const games = findGamesOfSeason(state, sport, season, 'post');
  const regionMaps = state.cbbBracketRegionMap;
  const regionMap = findRegionMap(games);
  return {
    cbbFirstFourGameTeamData: keepEqual(state.cbbFirstFourGameTeamData, listFirstFour(games)),
    cbbTeamEliminatedMap: keepEqual(state.cbbTeamEliminatedMap, listEliminated(games)),
    cbbBracketRegionMap: regionMap
      ? withEntry(regionMaps, season, keepEqual(regionMaps[season], regionMap))
      : regionMaps,
  };
}
