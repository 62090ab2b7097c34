import { declareScreens, modal, screen, stack } from '@/navigation';

/** The screens stand in the profile's stack. */
export const walletScreens = declareScreens({
  GlobalFullscreenModals: {
    WalletOfflineWithdrawalModal: stack('OfflineWithdrawalIndexScreen', {
      OfflineWithdrawalIndexScreen: screen(
        () => import('./withdrawal/offline/offline_withdrawal_index_screen'),
      ),
      OfflineWithdrawalAchScreen: screen(
        () => import('./withdrawal/offline/offline_withdrawal_ach_screen'),
      ),
      OfflineWithdrawalCheckScreen: screen(
        () => import('./withdrawal/offline/offline_withdrawal_check_screen'),
      ),
      OfflineWithdrawalSuccessScreen: screen(
        () => import('./withdrawal/offline/offline_withdrawal_success_screen'),
        { gestureEnabled: false },
      ),
    }),
  },
  GenericStackScreens: {
    WalletIndexScreen: screen(() => import('./home/wallet_index_screen')),
    WalletTransactionDetailScreen: screen(() => import('./home/wallet_transaction_detail_screen')),
    WalletUnclearedTransactionsScreen: screen(
      () => import('./home/wallet_uncleared_transactions_screen'),
    ),
    WalletPaymentMethodsScreen: screen(() => import('./methods/wallet_payment_methods_screen')),
    WalletWithdrawalScreen: screen(() => import('./withdrawal/wallet_withdrawal_screen')),
    WalletWithdrawalFaqScreen: screen(() => import('./help/wallet_withdrawal_faq_screen')),
    WalletBankWithdrawalAuthorizationScreen: screen(
      () => import('./withdrawal/wallet_bank_withdrawal_authorization_screen'),
    ),
    WalletStatementsDateSelectionScreen: screen(
      () => import('./statements/wallet_statement_date_selection_screen'),
      'WalletStatementDateSelectionScreen',
    ),
    WalletVerifyCodeScreen: screen(
      () => import('@/features/sign_in/verify_code_screen'),
      'VerifyCodeScreen',
    ),
    WalletStatementsGeneratedScreen: screen(
      () => import('./statements/wallet_statements_generated_screen'),
      { gestureDirection: 'vertical' },
    ),
    WalletDepositScreen: screen(() => import('./deposit/wallet_deposit_screen'), {
      identity: ['minimumDeposit', 'defaultPromoCode'],
    }),
    WalletPromotionsScreen: screen(() => import('./deposit/wallet_promotions_screen')),
    WalletDepositIframeScreen: screen(() => import('./payment_page/wallet_deposit_iframe_screen')),
    WalletDepositCreditCardIframeScreen: screen(
      () => import('./payment_page/wallet_deposit_credit_card_iframe_screen'),
    ),
    WalletDepositReturnRedirectScreen: screen(
      () => import('./payment_page/wallet_deposit_return_redirect_screen'),
    ),
    WalletDepositReceiptScreen: screen(() => import('./receipts/wallet_deposit_receipt_screen')),
    WalletWithdrawalReceiptScreen: screen(
      () => import('./receipts/wallet_withdrawal_receipt_screen'),
      { gestureEnabled: false },
    ),
  },
  sheets: {
    wallet_custom_deposit_amount: modal(
      () => import('./deposit/wallet_custom_deposit_amount_modal'),
      'WalletCustomDepositAmountModal',
      { label: 'Enter custom amount', hideGrabHandle: true },
    ),
    wallet_promo_code_entry: modal(
      () => import('./deposit/wallet_promo_code_entry_modal'),
      'WalletPromoCodeEntryModal',
      { label: 'Add promo code', hideGrabHandle: true },
    ),
  },
});
