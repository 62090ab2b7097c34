import { declareScreens, modal, screen, stack } from '@/navigation';

export const tradeScreens = declareScreens({
  GlobalFullscreenModals: {
    TradeCenterModal: stack(
      'TradeCenterRostersScreen',
      {
        TradeCenterRostersScreen: screen(() => import('./columns/trade_center_rosters_screen')),
        TradeCenterPartnersScreen: screen(() => import('./columns/trade_center_partners_screen')),
        TradeCenterPlayersScreen: screen(() => import('./composer/trade_center_players_screen'), {
          // Whatever else a trade begins with, it takes the place of none that is unsent.
          identity: [
            ...['leagueId', 'rosterIds', 'modifyTradeData', 'counterTradeData'],
            ...['addMap', 'dropMap', 'addPicksMap', 'dropPicksMap'],
            ...['addWaiverMap', 'dropWaiverMap'],
          ],
        }),
        TradeCenterTransactionScreen: screen(
          () => import('./offer/trade_center_transaction_screen'),
        ),
        TradeCenterPreviewScreen: screen(() => import('./sending/trade_center_preview_screen')),
      },
      { fillsTablet: true },
    ),
  },
  GlobalBottomOverlayModals: {
    TradeFaabModal: screen(() => import('./composer/send_faab_modal'), 'TradeFaabOverlayModal'),
  },
  sheets: {
    trade_interest: modal(() => import('./block/trade_interest_modal'), 'TradeInterestModal', {
      label: 'Trade interest',
    }),
    trade_select_roster: modal(
      () => import('./composer/select_roster_to_send_modal'),
      'SelectRosterToSendModal',
      { label: 'Select Roster To Send' },
    ),
  },
});
