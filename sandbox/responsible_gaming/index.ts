import { BLOCK_LOCK_PERIOD, type LimitIdentifier, PLAY_LIMITS } from '@/constants/play_limits';
import { setMetadata } from '../accounts/own_record';
import { DAY, SECOND } from '../clock';
import { type Context, type Domain, Refusal, requireUser } from '../domain';
import { isOverLimit, limitOf, type PlayLimit } from './limits';

const heldLimit = (context: Context, name: string) =>
  limitOf(context.world, requireUser(context), name);

function keep(context: Context, name: string, limit: PlayLimit | null) {
  setMetadata(context.world, requireUser(context), { [name]: limit });
  return limit;
}

const inSeconds = (time: number) => Math.floor(time / SECOND);

function findRules(identifier: string) {
  if (!Object.hasOwn(PLAY_LIMITS, identifier)) {
    throw new Refusal('There is no such limit.', 'not_found');
  }
  return PLAY_LIMITS[identifier as LimitIdentifier];
}

/** No limit at all is the highest one. */
function refuseEarlyRaise(context: Context, identifier: string, amount = Infinity) {
  const held = heldLimit(context, identifier);
  if (findRules(identifier).kind !== 'block' || !held || amount <= held.amount) return;
  if (context.world.now() < held.created * SECOND + BLOCK_LOCK_PERIOD) {
    throw new Refusal('This limit can only be lowered in the 90 days after it was set.');
  }
}

/** Limits and the self-exclusion are kept in the account's metadata. */
export const responsibleGamingDomain: Domain = {
  directory: __dirname,
  resolvers: {
    Query: {
      check_responsible_gaming_limits(_, { limits_to_test: planned }, context) {
        if (!Array.isArray(planned)) throw new Refusal('A list is needed.', 'invalid_request');
        return planned.map(({ identifier, amount }) => ({
          identifier,
          is_over_limit: isOverLimit(context.world, requireUser(context), identifier, amount),
        }));
      },
    },

    Mutation: {
      set_user_exclusion(_, { num_days: days = null }, context) {
        if (days !== null && days < 1) {
          throw new Refusal('An exclusion lasts at least a day.', 'invalid_request');
        }
        const now = context.world.now();
        const expiration = days && inSeconds(now + days * DAY);
        const held = heldLimit(context, 'self_exclusion');
        if (held && (expiration ?? Infinity) < (held.expiration ?? Infinity)) {
          throw new Refusal('An exclusion cannot be shortened.');
        }
        const exclusion = { amount: 0, created: inSeconds(now), expiration, frequency: 'single' };
        return keep(context, 'self_exclusion', exclusion);
      },

      set_responsible_gaming_limit(_, { identifier, frequency, amount }, context) {
        const { least, most, frequency: allowed } = findRules(identifier);
        if (frequency !== allowed || amount < least || amount > most) {
          throw new Refusal(
            `This limit is ${allowed}, from ${least} to ${most}.`,
            'invalid_request',
          );
        }
        refuseEarlyRaise(context, identifier, amount);
        const created = inSeconds(context.world.now());
        return keep(context, identifier, { amount, created, expiration: null, frequency });
      },

      clear_responsible_gaming_limit(_, { identifier }, context) {
        refuseEarlyRaise(context, identifier);
        keep(context, identifier, null);
        return true;
      },
    },
  },
};
