/*
 * Gives screens that take props named samples, each a function that builds its props.
 */
import type { TourSamples } from '@/navigation';
import type { responsibleGamingScreens } from './screens';

export const responsibleGamingSamples = {
  SelfExclusionConfirmationScreen: {
    months: () => ({ duration: 180 }),
    // Null means without end, not that the duration is missing.
    indefinite: () => ({ duration: null }),
  },
  SelfExclusionStatusScreen: {
    confirmed: () => ({ isPostConfirmation: true }),
    active: () => ({}),
  },
} satisfies TourSamples<typeof responsibleGamingScreens>;
