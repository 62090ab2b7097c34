import { createRandom } from '../../random';
import { seasonLine } from '../lines';
import type { Season } from '../season';
import { fantasyPoints, usualScoring } from '../stats';

/** How many players a usual league holds, and how many it starts. */
const ROSTERED = 180;
const STARTED = 110;
const BEST_PRICE = 62;

/** Ids by what is expected of the players, the best first. */
function rankBy(season: Season, worthOf: (playerId: string) => number | undefined): string[] {
  return [...season.players.keys()]
    .flatMap((playerId) => {
      const worth = worthOf(playerId);
      return worth === undefined ? [] : { playerId, worth };
    })
    .sort((first, second) => second.worth - first.worth)
    .map(({ playerId }) => playerId);
}

/** Player id → his price in an auction. A way of drafting that isn't known counts as the usual. */
export function auctionValues(season: Season, order: string) {
  const ids = rankBy(season, (playerId) => {
    const stats = seasonLine(season, playerId, 'proj')?.stats;
    return stats && -(stats[`adp_${order}`] ?? stats.adp_std);
  });
  const priceAt = (place: number) => Math.max(1, Math.round(BEST_PRICE * Math.exp(-place / 38)));
  return Object.fromEntries(ids.slice(0, ROSTERED).map((id, place) => [id, priceAt(place)]));
}

/** Player id → in how many of a hundred leagues he is on a roster, and in a lineup. */
export function ownership(season: Season, week: number) {
  const scoring = usualScoring(season.sport);
  // As drafters value them: by points alone, every free quarterback would be on a roster elsewhere.
  const worthOf = season.sport.draftOrders.season.std;
  const ids = rankBy(season, (playerId) => {
    const average = season.averages.get(playerId);
    if (!average) return undefined;
    const mood = 0.9 + 0.2 * createRandom(`${playerId}:${week}`)();
    return (
      mood * worthOf({ pts_std: fantasyPoints(average, scoring) }, season.players.get(playerId)!)
    );
  });
  const share = (place: number, taken: number) =>
    Math.round(1000 / (1 + Math.exp((6 * (place - taken)) / taken))) / 10;
  return Object.fromEntries(
    ids.map((id, place) => [id, { owned: share(place, ROSTERED), started: share(place, STARTED) }]),
  );
}

/** Player id → game id → how many managers have chosen that game of his week to count. */
export function gamePickCounts(season: Season, week: number) {
  const countsOf = (playerId: string) =>
    season.gamesOf(playerId, week).map(({ fixture: { gameId } }) => {
      const luck = createRandom(`${playerId}:${gameId}`)();
      return [gameId, 20 + Math.round(900 * luck)];
    });
  return Object.fromEntries(
    [...season.averages.keys()].map((id) => [id, Object.fromEntries(countsOf(id))]),
  );
}
