import {
  buildRegionMap,
  type CollegeTournament,
  LEFT_SEMIFINAL_ID,
  NO_TOURNAMENT,
  RIGHT_SEMIFINAL_ID,
} from '@/rules/brackets';
import { getSidePoints, getSideTeam, readSide } from '@/rules/games';
import { indexBy, keepEqual, withEntriesAt } from '@/utils/records';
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
  return withEntriesAt({} as CollegeTournament['firstFour'], entries);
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

/** Adds games to their tournaments, and works the tables of each out anew. */
export function indexCollegeTournament(
  { collegeTournaments }: ScoreState,
  _sport: string,
  changed: readonly Game[],
): Partial<ScoreState> {
  const next = { ...collegeTournaments };
  for (const season of new Set(changed.map((game) => game.season))) {
    const held = next[season] ?? NO_TOURNAMENT;
    const added = changed.filter((game) => game.season === season && game.season_type === 'post');
    if (added.length === 0) continue;
    const games = { ...held.games, ...indexBy(added, ({ game_id }) => game_id) };
    const all = Object.values(games) as Game[];
    next[season] = keepEqual(held, {
      games,
      firstFour: listFirstFour(all),
      eliminated: listEliminated(all),
      regionMap: findRegionMap(all) ?? held.regionMap,
    });
  }
  return { collegeTournaments: next };
}
