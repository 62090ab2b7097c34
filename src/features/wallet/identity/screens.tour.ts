/*
 * Sample parameters for the identity check as a deposit and as a withdrawal; both ignore the
 * current verification, so that a verified user isn't sent away from the landing step.
 */
import type { TourSamples } from '@/navigation';
import type { identityScreens } from './screens';

export const identitySamples = {
  KYCVerificationScreen: {
    deposit: () => ({ ignoreCurrentVerification: true }),
    withdrawal: () => ({ ignoreCurrentVerification: true, isWithdrawal: true }),
  },
} satisfies Partial<TourSamples<typeof identityScreens>>;
