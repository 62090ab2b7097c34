import type { PromoDetail } from '@/state/dfs';
import type { PaymentMethod, TransactionReference, TransactionStatus } from '@/state/wallet';

/**
 * What travels with a payment, from the press to the receipt. Every row, page and receipt takes it
 * whole and hands it on, so that nothing of it is lost on the way.
 */
export interface Payment {
  /** In dollars. */
  amount: number;
  /** What the caller needs at least. */
  minimumDeposit?: number;
  promo?: Partial<PromoDetail>;
  /** It began outside of the wallet, and ends there. */
  directNavigateToScreen?: boolean;
  onDepositComplete?: (status?: TransactionStatus | string) => void;
  /** The $1 that shows that a bank account is the user's own. */
  isAuthorization?: boolean;
  /** "connect_bank" when the account is only to be verified. */
  type?: string;
  /** The methods that were saved before it: any other was connected on its way. */
  savedBefore?: readonly PaymentMethod[];
  /** What is withdrawn afterwards, or by way of this page. */
  withdrawAmount?: number;
  /** The withdrawal that the page completes. */
  reference?: TransactionReference;
}
