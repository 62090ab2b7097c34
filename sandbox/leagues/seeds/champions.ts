import type { World } from '../../domain';
import { createRandom } from '../../random';
import { championsOf } from '../../sport/lol/champions';
import { scoreLeg } from '../scoring';
import { startingSlots } from '../slots';
import type { LeagueState, MatchupLeg } from '../types';

/** A choice is left open now and then. */
const CARE = 0.85;

/** Everybody picks and bans for the league's present week, mostly what is popular. */
export function seedChampions(world: World, state: LeagueState): void {
  const { league, legs } = state;
  const present = [...(legs.get(league.settings.leg)?.values() ?? [])];
  const choose = (leg: MatchupLeg, kind: string) =>
    Object.fromEntries(
      startingSlots(league).flatMap((position) => {
        const random = createRandom(
          [league.name, leg.round, leg.roster_id, kind, position].join(':'),
        );
        const champions = championsOf(position);
        const { hero_id } = champions[Math.floor(random() ** 2 * champions.length)];
        return random() < CARE ? [[position, hero_id]] : [];
      }),
    );
  for (const leg of present)
    Object.assign(leg, { picks: choose(leg, 'pick'), bans: choose(leg, 'ban') });
  for (const leg of present) scoreLeg(world, state, leg);
}
