import type { SocketEvents } from '@/core/realtime';
import { noted } from '@/core/store';
import { onCurrenciesUpdated, onCurrencyTransactionUpdated } from './operations/ledger';

export const walletSocketEvents: SocketEvents = {
  user: {
    currencies_updated: noted(onCurrenciesUpdated),
    currency_transaction_updated: noted(onCurrencyTransactionUpdated),
  },
};
