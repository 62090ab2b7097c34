import { createRandom } from '../../random';
import { seasonLine } from '../lines';
import type { Season } from '../season';
import { fantasyPoints, usualScoring } from '../stats';

/** How many players an auction sells. */
const SOLD = 180;
/** How many players a usual league holds, and how many it starts. */
const HELD_OF_ALL = [110, 75];
const OUT = ['Out', 'IR', 'PUP'];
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
  return Object.fromEntries(ids.slice(0, SOLD).map((id, place) => [id, priceAt(place)]));
}

/** Player id → in how many of a hundred leagues he is on a roster, and in a lineup. */
export function ownership(season: Season, week: number) {
  const { sport, players, averages } = season;
  const scoring = usualScoring(sport);
  const ids = rankBy(season, (playerId) => {
    const average = averages.get(playerId);
    const mood = 0.99 + 0.02 * createRandom(`${playerId}:${week}`)();
    return average && mood * fantasyPoints(average, scoring);
  });
  const share = (place: number, taken: number) =>
    Math.round(1000 / (1 + Math.exp((6 * (place - taken)) / taken))) / 10;
  const counted: Record<string, number> = {};
  return Object.fromEntries(
    ids.map((id) => {
      const { position, injury_status: injury } = players.get(id)!;
      const group = sport.usuallyHeld ? position : 'all';
      const [rostered, started] = sport.usuallyHeld?.[position] ?? HELD_OF_ALL;
      const place = counted[group] ?? 0;
      counted[group] = place + 1;
      const isOut = OUT.includes(injury ?? '');
      return [
        id,
        {
          owned: share(place, rostered),
          started: share(isOut ? place + 2 * started : place, started),
        },
      ];
    }),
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
