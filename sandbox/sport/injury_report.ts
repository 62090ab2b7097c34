import type { World } from '../domain';
import type { SeasonGame } from './game';
import { playersOf } from './players';
import type { Season } from './season';
import type { Player } from './types';

declare module '../domain' {
  interface Happenings {
    /** These players' injury statuses are other ones than before. */
    injuries_changed: { season: Season; players: Player[] };
  }
}

const DOUBTFUL = 'Questionable';

type Report = Pick<Player, 'injury_status' | 'injury_notes' | 'injury_body_part'>;

const CLEARED: Report = { injury_status: null, injury_notes: null, injury_body_part: null };

function report(world: World, season: Season, players: Player[], find: (id: string) => Report) {
  if (players.length === 0) return;
  for (const player of players) {
    const { injury_status, injury_notes, injury_body_part } = find(player.player_id);
    Object.assign(player, { injury_status, injury_notes, injury_body_part });
  }
  world.tell('injuries_changed', { season, players });
}

/** An hour before a game, whoever is questionable proves fit: all of them play, or else they are out. */
export function clearForGames(
  world: World,
  { season, games }: { season: Season; games: SeasonGame[] },
): void {
  const teams = games.flatMap(({ fixture }) => [fixture.home, fixture.away]);
  const doubtful = [...season.players.values()].filter(
    ({ team, injury_status: status }) => status === DOUBTFUL && teams.includes(team ?? ''),
  );
  report(world, season, doubtful, () => CLEARED);
}

/** In the next week's practice they are limited again. */
export function renewDoubts(world: World, { season }: { season: Season }): void {
  const made = new Map(playersOf(season.sport).map((player) => [player.player_id, player]));
  const fit = [...season.players.values()].filter(
    ({ player_id: id, injury_status: status }) =>
      !status && made.get(id)?.injury_status === DOUBTFUL,
  );
  report(world, season, fit, (id) => made.get(id)!);
}
