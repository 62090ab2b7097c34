import { DFS_LIMITED_STATES } from '@/constants/dfs_states';
import { toCents } from '@/rules/wallet/money';
import type { ById } from '@/utils/records';
import { findLine, getUniqueIdForLineGroup, isPromoLine } from './line_groups';
import type { LineGroup, LineOption, MyPromoLinesMap, Parlay } from './types';
import { isFantasyPointsWagerType } from './wager_types';

/** How a user plays: `BP` is everybody without a tier. */
export const BettingTier = { BP: 'BP', HEP: 'HEP' } as const;

/** What an entry may hold, cost and pay, in dollars. */
export const LIMITS = {
  fewestLegs: 2,
  mostLegs: 8,
  /** By tier. */
  leastAmount: { BP: 1, HEP: 5 } as ById<number>,
  mostAmount: 500,
  mostMultiplier: 100,
} as const;

/** What the highest amount pays at the highest multiplier. */
export const MAX_PAYOUT = LIMITS.mostAmount * LIMITS.mostMultiplier;

type Multiplier = number | string | null | undefined;

/** Money is reckoned in whole cents and tenths of a multiplier, so that all get the same sum. */
const payAt = (tenths: number, amount: number | string) =>
  Math.round((tenths * toCents(amount)) / 10) / 100;

/**
 * What an entry of lines with these multipliers pays if all of them come true. The multiplier is
 * cut to the one decimal that is shown, and pays exactly that.
 */
export function priceEntry(
  multipliers: readonly Multiplier[],
  amount: number | string,
): { multiplier: number; payout: number } {
  if (multipliers.length === 0) return { multiplier: 0, payout: 0 };
  // Eight factors in thousandths are more than a plain number can hold.
  const product = multipliers.reduce(
    (sum, multiplier) => sum * BigInt(Math.round(1000 * (Number(multiplier) || 0))),
    BigInt(10),
  );
  const exact = product / BigInt(`1${'000'.repeat(multipliers.length)}`);
  const tenths = Math.min(Number(exact), 10 * LIMITS.mostMultiplier);
  return { multiplier: tenths / 10, payout: payAt(tenths, amount) };
}

export const calculatePayoutFromMultipliers = (
  multipliers: readonly Multiplier[],
  amount: number | string,
) => priceEntry(multipliers, amount).payout;

export const calculatePayoutFromLines = (lines: readonly LineOption[], amount: number | string) =>
  calculatePayoutFromMultipliers(
    lines.map(({ payout_multiplier }) => payout_multiplier),
    amount,
  );

const toTenths = (odds: number) => Math.floor(Number((10 * odds).toPrecision(12)));

/** Odds that are known already, as they are shown. */
export const cutOdds = (odds: number) => toTenths(odds) / 10;

/** What those pay. */
export const calculatePayout = (odds: number, amount: number | string) =>
  payAt(toTenths(odds), amount);

/** What a placed entry pays, or has paid. The platform lowers it when a pick falls out. */
export const calculatePayoutForParlay = ({
  max_payout: payout,
  multiplier,
  currency_amount: amount,
}: Parlay) => payout ?? calculatePayout((multiplier ?? 0) + 1, amount);

export const getMaxDynamicMultipierOdds = () => LIMITS.mostMultiplier;

/** The chosen lines as they stand now. A line that is no longer there is left out. */
export const getSelectedLines = (
  latestGroups: ById<LineGroup>,
  lineIds: ById<string>,
): LineOption[] =>
  Object.entries(lineIds).flatMap(([key, lineId]) => findLine(latestGroups[key], lineId) ?? []);

/** Nothing without a line. */
export function getDynamicMultiplierOdds(
  latestGroups: ById<LineGroup>,
  lineIds: ById<string>,
): number | undefined {
  const lines = getSelectedLines(latestGroups, lineIds);
  return lines.length === 0
    ? undefined
    : priceEntry(
        lines.map(({ payout_multiplier }) => payout_multiplier),
        0,
      ).multiplier;
}

export const getBettingAmountMinimum = (tier: string = BettingTier.BP) =>
  LIMITS.leastAmount[tier] ?? LIMITS.leastAmount.BP;

/** A line on better terms can hold an entry's amount down. */
export function getBettingAmountMaximum(
  _entryType: string,
  groups: readonly LineGroup[] = [],
  promotions: MyPromoLinesMap = {},
): number {
  const limits = groups
    .filter(isPromoLine)
    .map((group) => promotions[group.sport]?.[getUniqueIdForLineGroup(group)]?.amount_limit);
  return Math.min(LIMITS.mostAmount, ...limits.map((limit) => limit ?? LIMITS.mostAmount));
}

const PRESETS = { [BettingTier.BP]: [1, 5, 10, 20, 100], others: [5, 10, 25, 50, 100] };
const SHOWN_PRESETS = 5;

/** The usual amounts of a tier, in which the user's own recent ones have replaced the nearest. */
export function getBettingAmountPresets(
  tier: string = BettingTier.BP,
  recentAmounts: readonly number[] = [],
): (number | 'OTHER')[] {
  const ascending = (one: number, other: number) => one - other;
  const recent = [...new Set(recentAmounts)].slice(0, SHOWN_PRESETS).sort(ascending);
  const presets = [...(tier === BettingTier.BP ? PRESETS.BP : PRESETS.others)];
  for (const amount of recent) {
    const distance = (place: number) => Math.abs(presets[place] - amount);
    const nearest = [...presets.keys()].sort((one, other) => distance(one) - distance(other));
    const place = nearest.find(
      (index) => presets[index] === amount || !recent.includes(presets[index]),
    );
    if (place !== undefined) presets[place] = amount;
  }
  return [...presets.sort(ascending), 'OTHER'];
}

/** The bound that an amount lies beyond; something that isn't a number lies below the least. */
export function findAmountLimit(
  amount: number,
  entryType: string,
  groups: readonly LineGroup[],
  promotions?: MyPromoLinesMap,
  tier?: string,
): { least: number; most?: undefined } | { most: number; least?: undefined } | undefined {
  const least = getBettingAmountMinimum(tier);
  const most = getBettingAmountMaximum(entryType, groups, promotions);
  if (!(amount >= least)) return { least };
  return amount > most ? { most } : undefined;
}

interface AmountCheck {
  isSkipUserBalanceCheck?: boolean;
}

/** Why an amount can't be played; nothing for one that can. */
export function validateEntryAmount(
  entryType: string,
  amount: number | string,
  balance: number,
  groups: readonly LineGroup[],
  promotions: MyPromoLinesMap,
  { isSkipUserBalanceCheck }: AmountCheck = {},
  tier?: string,
): string | undefined {
  const value = Number(amount);
  if (Number.isNaN(value)) return 'Entry amount must be a number';
  const limit = findAmountLimit(value, entryType, groups, promotions, tier);
  if (limit?.least) return `Minimum entry amount: $${limit.least}`;
  if (limit) return `Maximum entry amount: $${limit.most}`;
  return !isSkipUserBalanceCheck && value > balance ? 'Entry amount exceeds balance' : undefined;
}

export interface PlaceOfPlay {
  state?: string | null;
  country?: string | null;
}

/** In some states only fantasy points may be picked, and no single statistic. */
export const isLineGroupDisabledInArea = (group: LineGroup, place?: PlaceOfPlay | null) =>
  DFS_LIMITED_STATES.includes(place?.state ?? '') &&
  !isFantasyPointsWagerType(group.wager_type || group.options[0]?.wager_type);

/** Why the platform would not take these lines together; it asks the same. */
export type SelectionFault = 'too_few' | 'too_many' | 'same_player' | 'one_team';

export function findSelectionFault(lines: readonly LineOption[]): SelectionFault | undefined {
  if (lines.length < LIMITS.fewestLegs) return 'too_few';
  if (lines.length > LIMITS.mostLegs) return 'too_many';
  const players = new Set(lines.map(({ sport, subject_id }) => `${sport} ${subject_id}`));
  if (players.size < lines.length) return 'same_player';
  const teams = new Set(lines.map(({ sport, subject }) => `${sport} ${subject?.team}`));
  return teams.size < 2 ? 'one_team' : undefined;
}
