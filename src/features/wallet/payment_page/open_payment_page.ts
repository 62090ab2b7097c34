import { navigateMain } from '@/navigation';
import type { PaymentMethod } from '@/state/wallet';
import type { Payment } from '../payment';
import type { PaymentPageKind } from './page_courses';

export interface PaymentPageParams extends Payment {
  depositUrl: string;
  /** The saved one that is paid with. */
  paymentMethod?: PaymentMethod;
  isApplePay?: boolean;
}

/** Opens the provider's page, which ends in the receipt. */
export function openPaymentPage(kind: PaymentPageKind, params: PaymentPageParams): void {
  if (kind === 'bank') navigateMain('WalletDepositIframeScreen', params);
  else navigateMain('WalletDepositCreditCardIframeScreen', params);
}
