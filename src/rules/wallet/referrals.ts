import { sumBy } from '@/utils/numbers';

/** In dollars, for each friend who makes a first deposit with the user's code. */
export const REFERRAL_CREDIT = 25;

/** More friends than these bring no further bonus. */
export const REFERRAL_CAP = 20;

/** How many friends it takes for each bonus, and its dollars. */
export const REFERRAL_BONUSES = [
  { count: 5, amount: 25 },
  { count: 10, amount: 75 },
  { count: 15, amount: 125 },
  { count: 20, amount: 175 },
] as const;

const PREFIX = 'RF-';

export const getReferralCode = (displayName = ''): string => PREFIX + displayName;

/** The name in a referral's code, in whatever case it was typed. */
export const readReferralCode = (code: string): string | undefined =>
  code.toUpperCase().startsWith(PREFIX) ? code.slice(PREFIX.length) : undefined;

/** All that so many friends have brought, in dollars. */
export const getReferralEarnings = (friends: number): number =>
  friends * REFERRAL_CREDIT +
  sumBy(
    REFERRAL_BONUSES.filter(({ count }) => friends >= count),
    ({ amount }) => amount,
  );
