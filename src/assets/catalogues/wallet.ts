import { icon, pair, plate } from '../art/marks';
import { paymentCard } from '../art/prizes';
import { scene } from '../art/scenes';

/** The wallet, its ways to pay, and the check of identity. */
export const walletImages = {
  apple_pay: paymentCard('phone-portrait', 'slate'),
  bank_icon: icon('business'),
  credit_card_icon: icon('card'),
  mail_icon: icon('mail'),
  google_pay: paymentCard('wallet', 'green'),
  mastercard: paymentCard('card', 'orange'),
  paypal_icon: paymentCard('at', 'blue'),
  venmo_icon: paymentCard('paper-plane', 'aqua'),
  visa: paymentCard('card', 'purple'),
  ibt_bank_icon_dark: pair('business', 'flash', 'white', 'mint'),
  ibt_bank_icon_light: pair('business', 'flash', 'navy', 'mint'),
  instant_bank_transfer_dark: plate('INSTANT', 'mint'),
  instant_bank_transfer_light: plate('INSTANT', 'blue'),
  deposit_reminder: scene('cash', 'green', { mark: ['add', 'lilac'] }),
  kyc_coverage_dark: scene('location', 'mint', { mark: ['checkmark', 'green'] }),
  kyc_coverage_light: scene('location', 'mint', { mark: ['checkmark', 'green'], shade: 'light' }),
  kyc_coverage_failed_dark: scene('location', 'slate', { mark: ['close', 'red'] }),
  kyc_coverage_failed_light: scene('location', 'slate', { mark: ['close', 'red'], shade: 'light' }),
  kyc_results_dark: scene('document-text', 'purple', { mark: ['time', 'yellow'] }),
  kyc_results_light: scene('document-text', 'purple', { mark: ['time', 'yellow'], shade: 'light' }),
  kyc_scan_id_dark: scene('id-card', 'aqua', { mark: ['scan', 'mint'] }),
  kyc_scan_id_light: scene('id-card', 'aqua', { mark: ['scan', 'mint'], shade: 'light' }),
  kyc_verification_dark: scene('shield-checkmark', 'mint', { mark: ['person', 'purple'] }),
  kyc_verification_light: scene('shield-checkmark', 'mint', {
    mark: ['person', 'purple'],
    shade: 'light',
  }),
  statement: scene('document-text', 'aqua', { mark: ['checkmark', 'green'] }),
  picks_map: scene('map', 'lilac', { mark: ['location', 'mint'] }),
  daily_draft_map: scene('map', 'aqua', { mark: ['location', 'mint'] }),
  kyc_failed: scene('person', 'slate', { mark: ['close', 'red'] }),
  self_exclusion: scene('hand-left', 'purple', { mark: ['checkmark', 'green'] }),
  play_unavailable: scene('hand-left', 'slate', { mark: ['time', 'yellow'] }),
  transaction_empty: scene('receipt', 'slate'),
  transaction_success: scene('wallet', 'mint', { mark: ['checkmark', 'green'] }),
  wallet_icon: icon('wallet'),
  wallet_transactions_icon: icon('receipt'),
} as const;
