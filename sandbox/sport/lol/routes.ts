import { isLeagueOfLegends } from '@/constants/sports';
import type { Route } from '../../domain';
import { hashText } from '../../random';
import { recordIn } from '../route_frame';
import { countUses, defaultChampions } from './champion_uses';
import { CHAMPIONS } from './champions';

const REGIONS = ['na1', 'euw1', 'kr', 'br1'];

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

  '/matchup_picks/:sport/:seasonType/:season/:week/default': recordIn((season, { params }) =>
    defaultChampions(season, Number(params.week)),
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
