import { declareScreens, modal, screen, stack } from '@/navigation';

export const transactionScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueTransactionsOverviewScreen: screen(() => import('./league_transactions_overview_screen')),
    LeagueTransactionsScreenStack: stack(
      'LeagueTransactionsScreen',
      {
        LeagueTransactionsScreen: screen(() => import('./league_transactions_screen')),
        EditWaiverPriorityScreen: screen(
          () => import('@/features/waivers/claims/edit_waiver_priority_screen'),
        ),
      },
      { headerShown: false },
    ),
  },
  sheets: {
    transactions_filter: modal(
      () => import('./transaction_filters_modal'),
      'TransactionFiltersModal',
      {
        label: 'Transaction Filters',
      },
    ),
  },
});
