import { isLeagueOfLegends } from '@/constants/sports';
import type { Route } from '../../domain';
import { hashText } from '../../random';
import { recordIn } from '../route_frame';
import type { Season } from '../season';
import { CHAMPIONS, championsOf, ROLES } from './champions';
import type { RiftEvent } from './simulate_game';

const REGIONS = ['na1', 'euw1', 'kr', 'br1'];

/** Role → all its champions with how often a week's games have seen them, the most used first. */
function countUses(season: Season, week: number) {
  const played = season.games
    .filter((game) => game.week === week)
    .flatMap((game) =>
      Object.values((game.standing.latest as RiftEvent | undefined)?.heroMap ?? {}),
    );
  const usesOf = (role: string) =>
    championsOf(role)
      .map(({ hero_id }) => ({
        hero_id,
        count: played.filter((one) => one.hero_id === hero_id).length,
      }))
      .sort((first, second) => second.count - first.count);
  return ROLES.map((role) => [role, usesOf(role)] as const);
}

export const lolRoutes: Record<string, Route> = {
  '/heroes/:sport': ({ params }) => (isLeagueOfLegends(params.sport) ? CHAMPIONS : undefined),

  '/heroes/:sport/:seasonType/:season/:week/most_used': recordIn((season, { params }) =>
    Object.fromEntries(
      countUses(season, Number(params.week)).map(([role, uses]) => [
        role,
        uses.filter(({ count }) => count > 0),
      ]),
    ),
  ),

  // Whoever chooses no champion gets the favourite of the week before.
  '/matchup_picks/:sport/:seasonType/:season/:week/default': recordIn((season, { params }) =>
    Object.fromEntries(
      countUses(season, Number(params.week) - 1).map(([role, [first]]) => [role, first.hero_id]),
    ),
  ),

  // Everybody here also plays the game, under the same name and in two of its regions.
  '/lol/summoners/:name': ({ params }, { world }) => {
    const sought = params.name.trim().toLowerCase();
    const name = [...world.people.values()]
      .map(({ display_name }) => display_name)
      .find((one) => one.toLowerCase() === sought);
    const regions = REGIONS.filter((_region, index) => (hashText(sought) + index) % 2 === 0);
    return name ? regions.map((region) => ({ name, region })) : [];
  },
};
