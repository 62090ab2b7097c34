import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { transactionScreens } from './screens';

export const transactionSamples = {
  LeagueTransactionsOverviewScreen: inLeague(),
  LeagueTransactionsScreen: inLeague('The Long Haul'),
  EditWaiverPriorityScreen: {
    bids: inLeague('The Long Haul'),
    rolling: inLeague('Third Floor Rivals'),
  },
  transactions_filter: async (demo) => ({ ...(await inLeague()(demo)), onUpdateFilters: () => {} }),
} satisfies TourSamples<typeof transactionScreens>;
