import { getErrorMessageByErrorCode } from '@/utils/error_messages';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { capitalize, toStartCase } from '@/utils/text';
import type { CurrencyTransaction } from './types';

const PROVIDERS: Partial<Record<string, string>> = { mazooma: 'Bank Transfer' };

/** The card processor also carries these. */
const CARD_LIKE: Partial<Record<string, string>> = {
  credit: 'Credit Card',
  applepay: 'Apple Pay',
  paypal: 'PayPal',
  venmo: 'Venmo',
};

const BY_STAFF: Partial<Record<string, string>> = {
  ach: 'ACH Transfer',
  paper_check: 'Paper Check',
};

const PROMOTIONS: Partial<Record<string, string>> = {
  deposit_match: 'Deposit Match',
  refer_a_friend_referred: 'Friend Referral',
  refer_a_friend: 'Referred A Friend',
  protected_pick: 'Protected Pick',
  give_get: 'GIVE/GET Referral',
  affiliate_referred: 'Deposit Match',
};

function getProvider({ reference_type: type, display_data }: CurrencyTransaction): string {
  const { payment_method: method, withdrawal_type: road = '' } = display_data ?? {};
  const named = { nuvei: CARD_LIKE[method?.type ?? ''], offline: BY_STAFF[road] }[type];
  return named ?? PROVIDERS[type] ?? capitalize(type);
}

function getDefaultTitle({ reference_action, reference_type }: CurrencyTransaction): string {
  return `${capitalize(reference_action)} ${capitalize(reference_type)}`;
}

/** "daily_draft_$5_2" is a bonus draft for two at $5; the plain one is for eight. */
function readDraft(type: string) {
  if (type === 'daily_draft') return { groupSize: 8, isBonus: false };
  const groupSize = /_\$\d+_(\d+)/.exec(type)?.[1];
  return groupSize ? { groupSize: Number(groupSize), isBonus: true } : undefined;
}

/** `game` names it where the title doesn't do so anyway. */
function getDraftTitle(transaction: CurrencyTransaction, game = 'Daily Draft '): string {
  const { reference_action: action, reference_type: type, display_data } = transaction;
  const draft = readDraft(type);
  if (!draft) return getDefaultTitle(transaction);

  const { groupSize, isBonus } = draft;
  const group = groupSize === 2 ? 'H2H' : `${groupSize}-Team`;
  const name = isBonus ? `${game}Bonus (${group})` : 'Daily Draft';
  const { reason = '', standing } = display_data ?? {};
  switch (action) {
    case 'create':
      return `Enter ${name}`;
    case 'cancel': {
      const why = getErrorMessageByErrorCode(reason)?.message ?? toStartCase(reason);
      return `Canceled ${game}- ${why}`;
    }
    case 'won':
      return groupSize > 2 && standing
        ? `Won ${name} - ${getOrdinalFromNumber(standing)} Place`
        : `Won ${name}`;
    default:
      return getDefaultTitle(transaction);
  }
}

/** The short form, for a list of nothing but drafts. */
export const getDisplayTextForDailyDraft = (transaction: CurrencyTransaction): string =>
  getDraftTitle(transaction, '');

/** What a ledger entry is called: "Deposit - Bank Transfer", "Won Daily Draft - 2nd Place". */
export function getTransactionTitle(transaction: CurrencyTransaction): string {
  const { reference_action: action, reference_type: type = '', reference_id: id } = transaction;
  if (type.includes('daily_draft')) return getDraftTitle(transaction);
  switch (action) {
    case 'deposit':
    case 'withdrawal':
      return `${capitalize(action)} - ${getProvider(transaction)}`;
    case 'promo': {
      const isBonus = type === 'give_get' && id?.includes('bonus');
      return `${PROMOTIONS[type] ?? `Promo ${toStartCase(type)}`}${isBonus ? ' Bonus' : ''}`;
    }
    case 'marketing':
      return toStartCase(type);
    case 'conditional':
      if (type === 'free' && id === 'wallet_launch_promo') return 'New League Promo';
  }
  if (type !== 'parlay') return getDefaultTitle(transaction);
  return action === 'create' ? 'Join Contest' : `${capitalize(action)} VUZER Contest`;
}
