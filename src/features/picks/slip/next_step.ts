import {
  findAmountLimit,
  findSelectionFault,
  isLineGroupDisabledInArea,
  type MyPromoLinesMap,
  PARLAY_TYPES,
  type PlaceOfPlay,
} from '@/rules/picks';
import { formatMoney, toCents } from '@/rules/wallet';
import { priceSlip, type SlipLine } from './use_slip_lines';

/** What the slip's one button does, and why it may have to wait. */
export interface NextStep {
  kind: 'remove' | 'accept' | 'wait' | 'add_players' | 'add_funds' | 'place';
  label: string;
  /** The lines that it is about. */
  keys: readonly string[];
  isDisabled?: boolean;
  /** Stands above the button. */
  note?: string;
  /** Somewhere else it would be another step. */
  isAboutPlace?: boolean;
}

interface Situation {
  lines: readonly SlipLine[];
  amount: number;
  /** Nothing while it is not known: the platform then says whether it is enough. */
  balance: number | undefined;
  tier?: string;
  promotions?: MyPromoLinesMap;
  minMultiplier?: number | false;
  place?: PlaceOfPlay | null;
}

const count = (keys: readonly string[], one: string, several: string) =>
  keys.length > 1 ? several : one;

/** Why an amount can't be played on these lines, in words that say what can. */
function findAmountFault({ lines, amount, tier, promotions, minMultiplier }: Situation) {
  const groups = lines.map(({ latest, held }) => latest ?? held);
  const limit = findAmountLimit(amount, PARLAY_TYPES.ALL_IN, groups, promotions, tier);
  if (limit?.least) return `At least ${formatMoney(limit.least)} for an entry`;
  if (limit) return `At most ${formatMoney(limit.most ?? 0)} on these lines`;
  const isTooLow = minMultiplier && priceSlip(lines, amount).multiplier < minMultiplier;
  return isTooLow ? `These lines need a multiplier of ${minMultiplier}x: add a player` : undefined;
}

/** What stands between the slip and an entry comes first: its lines, then the money. */
export function findNextStep(situation: Situation): NextStep {
  const { lines, amount, balance, place } = situation;
  const keysOf = (isMeant: (line: SlipLine) => boolean) =>
    lines.filter(isMeant).map(({ key }) => key);
  const none: readonly string[] = [];

  const closed = keysOf(({ state }) => state === 'closed');
  if (closed.length > 0) {
    const label = count(closed, 'Remove closed line', 'Remove closed lines');
    return { kind: 'remove', keys: closed, label };
  }
  const barred = keysOf(({ held }) => isLineGroupDisabledInArea(held, place));
  if (barred.length > 0) {
    const label = count(barred, 'Remove this line', 'Remove these lines');
    const note = `${count(barred, 'A line is', 'Some lines are')} not offered where you are`;
    return { kind: 'remove', keys: barred, label, note, isAboutPlace: true };
  }
  const moved = keysOf(({ state }) => state === 'moved');
  if (moved.length > 0) {
    return {
      kind: 'accept',
      keys: moved,
      label: count(moved, 'Accept new line', 'Accept new lines'),
    };
  }
  const fault = findSelectionFault(lines.map(({ option }) => option));
  if (fault === 'too_few' || fault === 'one_team') {
    return { kind: 'add_players', keys: none, label: 'Add more players' };
  }
  const placing = {
    kind: 'place',
    keys: none,
    label: `Place ${formatMoney(amount)} entry`,
  } as const;
  const paused = keysOf(({ state }) => state === 'suspended');
  if (paused.length > 0) {
    const note = 'A paused line comes back soon, or can be removed';
    return { ...placing, kind: 'wait', keys: paused, isDisabled: true, note };
  }
  if (lines.some(({ state }) => state === 'loading')) {
    return { ...placing, kind: 'wait', isDisabled: true };
  }
  const note = findAmountFault(situation);
  if (note) return { ...placing, isDisabled: true, note };
  if (balance !== undefined && toCents(balance) < toCents(amount)) {
    return { kind: 'add_funds', keys: none, label: 'Add funds' };
  }
  return placing;
}
