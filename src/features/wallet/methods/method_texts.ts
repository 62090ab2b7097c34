import type { PackagedPicture } from '@/assets';
import { walletImages } from '@/assets/catalogues/wallet';
import type { PaymentMethod } from '@/state/wallet';
import { capitalize } from '@/utils/text';

interface Kind {
  picture: PackagedPicture;
  /** Its picture has colours of its own. */
  isBrand?: boolean;
  /** Before the number; without one there is no number either. */
  word?: string;
}

const KINDS: Partial<Record<string, Kind>> = {
  PC: { picture: walletImages.bank_icon, word: 'Checking' },
  PS: { picture: walletImages.bank_icon, word: 'Saving' },
  paypal: { picture: walletImages.paypal_icon, isBrand: true },
  venmo: { picture: walletImages.venmo_icon, isBrand: true },
  applepay: { picture: walletImages.apple_pay, isBrand: true, word: 'Applepay' },
};

/** Longer numbers show only their end. */
const SHOWN_DIGITS = 8;

/** "CHASE BANK" → "Chase Bank". */
const toName = (name: string) =>
  name === 'PayPal'
    ? name
    : name
        .split(/[^\p{L}\d]+/u)
        .filter(Boolean)
        .map(capitalize)
        .join(' ');

/** How a saved method is drawn: "Maple Street Bank", "Checking ••••6789". */
export function describeMethod({ type, name, label, status }: PaymentMethod) {
  const { word, ...look } = KINDS[type] ?? {
    picture: walletImages.credit_card_icon,
    word: type.slice(0, 1).toUpperCase() + type.slice(1),
  };
  const masked = (label ?? '').replaceAll('*', '•');
  const number = type === 'applepay' ? masked : masked.slice(-SHOWN_DIGITS);
  return {
    ...look,
    name: toName(name),
    detail: word && `${word} ${number}`,
    trouble: status === 'valid' ? undefined : status?.replaceAll('_', ' ').toUpperCase(),
  };
}
