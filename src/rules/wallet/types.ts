/** An entry of the ledger, under the names of the wire. Money that comes in is positive. */
export interface CurrencyTransaction {
  completed?: unknown;
  /** In milliseconds. */
  created: number;
  /** In dollars. */
  currency_amount: number;
  currency_type: string;
  display_data?: TransactionDisplayData | null;
  /** What happened, to what kind of thing, and to which one: a deposit, by card, with that number. */
  reference_action: string;
  reference_type: string;
  reference_id: string;
  status?: string | null;
  user_id?: string;
}

export interface TransactionDisplayData {
  payment_method?: Partial<PaymentMethod> | null;
  /** Of a withdrawal that staff handle: "ach" or "paper_check". */
  withdrawal_type?: string;
  /** Why a draft was canceled. */
  reason?: string;
  /** The place that was won. */
  standing?: number;
  /** Status → when money that is in it clears. */
  status_info?: Partial<Record<string, { clears_at?: number | string }>> | null;
  [detail: string]: unknown;
}

/** A card, an account or a service that the user has paid with before. */
export interface PaymentMethod {
  /** The number, all but its end masked. */
  label: string;
  name: string;
  provider: string;
  /** "credit", "debit", "paypal", "venmo", "applepay", or a kind of bank account. */
  type: string;
  /** "valid" when it can be used. */
  status?: string;
}
