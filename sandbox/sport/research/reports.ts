import { HOUR } from '../../clock';
import type { World } from '../../domain';
import { seasonLine } from '../lines';
import { newsAbout } from '../news';
import { fullName } from '../players';
import type { Season } from '../season';
import type { Player } from '../types';

/** Position → ids, the first choice first: the order in which a club's players were made. */
export function depthChart(season: Season, team: string) {
  const chart: Record<string, string[]> = {};
  for (const player of season.players.values()) {
    if (player.team !== team || player.player_id === team) continue;
    chart[player.position] = [...(chart[player.position] ?? []), player.player_id];
  }
  return season.sport.arrangeDepthChart?.(chart) ?? chart;
}

/** Player id → when his latest news came, if that was within so many hours. */
export function newsTimes(world: World, season: Season, hours: number) {
  const since = world.now() - hours * HOUR;
  // An injury is listed before the games are looked at, and may be the older of the two.
  const latest = [...season.players.values()].flatMap((player) =>
    newsAbout(world, season, player, 2).slice(0, 1),
  );
  return Object.fromEntries(
    latest
      .filter(({ published }) => published >= since)
      .map((news) => [news.player_id, news.published]),
  );
}

/** What is expected of a player's season, in a few sentences; none for one who will hardly play. */
function describeProspects(season: Season, player: Player): string[] | undefined {
  const stats = seasonLine(season, player.player_id, 'proj')?.stats;
  const average = stats && (stats.pts_std / stats.gp).toFixed(1);
  if (!Number(average)) return undefined;
  return [
    `${fullName(player)} is expected to end the season as ${player.position} number ${stats?.pos_rank_std}.`,
    `That takes about ${average} points in each of ${stats?.gp} games for ${player.team}.`,
  ];
}

export function outlook(season: Season, player: Player) {
  const sentences = describeProspects(season, player);
  return (
    sentences && {
      player_id: player.player_id,
      sport: player.sport,
      published: season.games[0].fixture.startTime,
      source: 'sandbox',
      source_key: `${player.player_id}-outlook-${season.name}`,
      metadata: { title: `${season.name} outlook`, description: sentences.join(' ') },
    }
  );
}

export function highlights(season: Season, player: Player) {
  const sentences = describeProspects(season, player) ?? [];
  const lines = sentences.map((sentence, index) => [`line${index + 1}`, sentence]);
  return {
    player_id: player.player_id,
    sport: player.sport,
    metadata: { ...Object.fromEntries(lines), blurb: sentences.join(' ') },
  };
}
