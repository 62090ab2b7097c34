import type { IdentityVerification } from '@/state/wallet/types';
import { dayjs } from '@/utils/dates';
import { findPerson } from '../accounts/contacts';
import {
  type Command,
  type Domain,
  type Person,
  Refusal,
  requireUser,
  type World,
} from '../domain';

/** What the check finds: all is well, only enough for deposits, a document is missing, or nothing helps. */
const OUTCOMES = ['verified', 'deposits_only', 'needs_document', 'refused'] as const;

type Outcome = (typeof OUTCOMES)[number];

declare module '../domain' {
  interface WorldRecords {
    /** By user id; who has none may do nothing with money. National ids are never kept. */
    identities: Map<string, IdentityVerification>;
    /** By user id, where it was chosen. */
    identityOutcomes: Map<string, Outcome>;
  }
}

export const isVerified = (world: World, userId: string) => world.identities.has(userId);

export function requireVerified(world: World, { user_id }: Person) {
  if (!isVerified(world, user_id)) {
    throw new Refusal('Please verify your identity first.', 'kyc_required');
  }
}

export function requireVerifiedForWithdrawals(world: World, { user_id }: Person) {
  if (!world.identities.get(user_id)?.national_id_verification) {
    throw new Refusal('Please verify your identity before you withdraw.', 'kyc_required');
  }
}

const LEAST_AGE = 18;

function check(
  world: World,
  userId: string,
  { national_id, document_uuid, date_of_birth }: Record<string, string>,
) {
  if (dayjs(date_of_birth).add(LEAST_AGE, 'year').valueOf() > world.now()) {
    throw new Refusal('You have to be 18 years old.', 'under_age');
  }
  const outcome = world.identityOutcomes.get(userId) ?? 'verified';
  const isMissing = outcome === 'needs_document' && !document_uuid;
  if (outcome === 'refused' || isMissing) {
    throw new Refusal('Your information could not be matched.', 'kyc_failed');
  }
  const isWhole = outcome !== 'deposits_only' && (national_id || document_uuid);
  return isWhole ? 'full' : null;
}

/** `{ to, outcome }`: how somebody's next checks end. */
export const chooseOutcome: Command = (
  world,
  { to, outcome }: { to: string; outcome: Outcome },
) => {
  const person = findPerson(world, to);
  if (!person) throw new Refusal(`There is nobody called "${to}".`, 'not_found');
  if (!OUTCOMES.includes(outcome)) {
    throw new Refusal(`The outcome is one of: ${OUTCOMES.join(', ')}.`, 'invalid_request');
  }
  world.identityOutcomes.set(person.user_id, outcome);
  return { outcome };
};

export function describeIdentity({ user_id, real_name }: Person): IdentityVerification {
  const [first_name, last_name] = real_name.split(' ');
  return {
    user_id,
    first_name,
    last_name,
    address1: '12 Maple Street',
    address2: null,
    region: 'CO',
    city: 'Denver',
    postal_code: '80202',
    country_code: 'US',
    date_of_birth: '1990-04-12',
    national_id_verification: 'full',
  };
}

export const identityResolvers: Domain['resolvers'] = {
  Query: {
    my_profile: (_, __, context) => context.world.identities.get(requireUser(context).user_id),
  },
  Mutation: {
    verify_user_profile(_, { national_id, document_uuid, ...profile }, context) {
      const { world } = context;
      const { user_id } = requireUser(context);
      const national_id_verification = check(world, user_id, {
        ...profile,
        national_id,
        document_uuid,
      });
      const identity = { ...profile, user_id, national_id_verification };
      world.identities.set(user_id, identity);
      return identity;
    },
  },
};
