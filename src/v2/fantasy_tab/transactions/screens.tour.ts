import type { Demo, TourSamples } from '@/navigation';
import type { transactionScreens } from './screens';

const inLeague = async ({ loadLeague }: Demo, name?: string) => ({
  leagueId: (await loadLeague(name)).leagueId,
});

export const transactionSamples = {
  LeagueTransactionsOverviewScreen: (demo) => inLeague(demo),
  LeagueTransactionsScreen: (demo) => inLeague(demo, 'The Long Haul'),
  EditWaiverPriorityScreen: {
    bids: (demo) => inLeague(demo, 'The Long Haul'),
    rolling: (demo) => inLeague(demo, 'Third Floor Rivals'),
  },
  transactions_filter: async (demo) => ({ ...(await inLeague(demo)), onUpdateFilters: () => {} }),
} satisfies TourSamples<typeof transactionScreens>;
