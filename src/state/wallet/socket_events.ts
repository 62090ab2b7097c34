import type { SocketEvents } from '@/core/realtime';
import { noted } from '@/state/live_changes';
import { onCurrenciesUpdated, onCurrencyTransactionUpdated } from './operations/ledger';

export const walletSocketEvents: SocketEvents = {
  user: {
    currencies_updated: noted(onCurrenciesUpdated),
    currency_transaction_updated: noted(onCurrencyTransactionUpdated),
  },
};
