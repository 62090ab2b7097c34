/*
 * Works out the daily offers from seeds instead of storing them. The day's number is part of each
 * seed, so offers change by themselves when the clock passes into a new day. Only the number of
 * paid refreshes is kept, and it is part of a lineup's seed.
 */
import { DAY } from '../clock';
import { type Context, type Domain, Refusal, requireUser, type World } from '../domain';
import { createRandom } from '../random';
import { mascotTypes } from './item_types';
import { spendCookies } from './state';

const LINEUP_SIZE = 5;
const FEATURED_SIZE = 3;
const MOST_PAID_ROTATIONS = 5;
const ROTATION_COST = 1;

const today = (world: World) => Math.floor(world.now() / DAY);

/** So many mascots: always the same ones for one seed. */
function pickMascots(world: World, seed: string, count: number) {
  const random = createRandom(seed);
  const left = mascotTypes(world);
  // splice() takes each pick out of the list, so no mascot comes twice. The count must not exceed
  // the number of mascots, or undefined would fill the rest.
  return Array.from({ length: count }, () => left.splice(Math.floor(random() * left.length), 1)[0]);
}

function findRotation(context: Context) {
  // A new day means a new key, so the count starts at 0 again.
  const key = `${requireUser(context).user_id}_${today(context.world)}`;
  return { key, paid: context.world.paidRotations.get(key) ?? 0 };
}

function lineupOf(context: Context) {
  const { key, paid } = findRotation(context);
  return pickMascots(context.world, `${key}_${paid}`, LINEUP_SIZE);
}

/** The featured mascots are the same for all; everybody has a lineup of their own. Both last a day. */
export const rotationResolvers: Domain['resolvers'] = {
  Query: {
    get_featured_mascots: (_, __, { world }) =>
      pickMascots(world, `featured_${today(world)}`, FEATURED_SIZE),
    // The start of the next day: at 2.5 days the number is 2 and the refresh comes at 3 days.
    purchasable_item_refresh: (_, __, { world }) => ({ refresh_at: (today(world) + 1) * DAY }),
    my_purchasable_mascots: (_, __, context) => lineupOf(context),
  },
  Mutation: {
    rotate_purchasable_mascots(_, __, context) {
      const { key, paid } = findRotation(context);
      if (paid >= MOST_PAID_ROTATIONS) {
        throw new Refusal('There are no refreshes left today.', 'no_refreshes_left');
      }
      spendCookies(context.world, requireUser(context), ROTATION_COST);
      // Follows the payment, which may refuse, and precedes lineupOf(), which reads the new count
      // for its seed.
      context.world.paidRotations.set(key, paid + 1);
      return lineupOf(context);
    },
  },
};
