import { getBettingAmountMinimum, LIMITS, MAX_PAYOUT } from '@/rules/picks';
import { toCents } from '@/rules/wallet';

export interface AmountRules {
  tier?: string;
  /** 0 while the entry has none. */
  odds?: number;
  maxPayout?: number;
  isPick8Bundle?: boolean;
}

const MOST_FOR_BUNDLE = 20;

/** What is wrong with an amount as it was typed: a short text, and perhaps more to say about it. */
export function findAmountObjection(
  text: string,
  { tier, odds = 0, maxPayout = MAX_PAYOUT, isPick8Bundle = false }: AmountRules,
): readonly [primary: string, secondary?: string] | undefined {
  // "1e2" and "0x10" are numbers to a computer only.
  if (!/^\d+\.?\d*$|^\.\d+$/.test(text)) return ['Invalid Entry'];
  const value = Number(text);
  const least = getBettingAmountMinimum(tier);
  if (value < least) return [`Min. Entry: $${least}`, ' — see game rules for entry restrictions'];
  if (isPick8Bundle && value > MOST_FOR_BUNDLE) {
    return [`You've exceeded the 8-leg maximum: $${MOST_FOR_BUNDLE}`];
  }
  const payout = toCents(odds * value) / 100;
  if (payout > maxPayout) {
    return [`Payout of $${payout} exceeds maximum contest payout: $${maxPayout}`];
  }
  return value > LIMITS.mostAmount ? [`Maximum contest entry: $${LIMITS.mostAmount}`] : undefined;
}
