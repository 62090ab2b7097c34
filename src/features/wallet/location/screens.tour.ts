import type { TourSamples } from '@/navigation';
import type { locationScreens } from './screens';

export const locationSamples = {
  CheckLocationScreen: {
    picks: () => ({ onLocationVerified: (close: () => void) => close(), showCloseButton: true }),
    drafts: () => ({
      onLocationVerified: (close: () => void) => close(),
      dailyDraftStates: ['Colorado', 'Texas'],
    }),
  },
  LocationAvailabilityCheckScreen: {
    area: () => ({}),
    pick: () => ({ variant: 'unsupported-line' as const }),
  },
} satisfies TourSamples<typeof locationScreens>;
