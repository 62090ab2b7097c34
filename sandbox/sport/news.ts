import { HOUR } from '../clock';
import type { World } from '../domain';
import { fullName } from './players';
import type { Season } from './season';
import type { Player } from './types';

export const counted = (count: number, noun: string) => `${count} ${noun}${count === 1 ? '' : 's'}`;

/** The latest first: the player's injury, then what he did in the games that are over. */
export function newsAbout(world: World, season: Season, player: Player, limit: number) {
  const { player_id: playerId } = player;
  const name = fullName(player);
  const item = (published: number, key: string, title: string, description: string) => ({
    player_id: playerId,
    sport: player.sport,
    published,
    source: 'sandbox',
    source_key: `${playerId}-${key}`,
    metadata: { title, description },
  });

  const news = player.injury_status
    ? [
        item(
          world.setup.now - 6 * HOUR,
          'injury',
          `${name} is listed as ${player.injury_status}`,
          `${player.injury_notes} (${player.injury_body_part?.toLowerCase()}).`,
        ),
      ]
    : [];
  for (let week = season.leg; week > 0 && news.length < limit; week -= 1) {
    for (const game of season.gamesOf(playerId, week).toReversed()) {
      const stats = game.status === 'complete' && season.statsIn(game, playerId, 'stat');
      if (!stats) continue;
      const { gameId, home, away } = game.fixture;
      const summary = season.sport.summarise(player, stats);
      const description = `${name} ${summary} against ${home === player.team ? away : home} in week ${week}.`;
      news.push(item(game.endTime, gameId, `Week ${week}: ${name}`, description));
    }
  }
  return news.sort((first, second) => second.published - first.published).slice(0, limit);
}
