import type { TourSamples } from '@/navigation';
import type { TermsAndConditionsScreensInterface } from './screens';

export const legalSamples = {
  TermsDetailScreen: {
    read: () => ({ document: 'general_terms' }),
    agree: () => ({
      document: 'paid_entry_contests_of_skill',
      leftNavIcon: 'close',
      hasAgreeButton: true,
      requireScroll: true,
    }),
  },
} satisfies TourSamples<typeof TermsAndConditionsScreensInterface>;
