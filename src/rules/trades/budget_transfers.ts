import { getOwnerName, type MembersById, type RostersById } from './owner_name';

/** Waiver budget on its way from one roster to another. */
export interface BudgetTransfer {
  from: number;
  to: number;
  amount: number;
}

/** Reads an entry of a trade's `waiver_budget`. */
export function parseBudgetTransfer(text: string): BudgetTransfer | undefined {
  const fields = text.split(',');
  const [from, to, amount] = fields.map(Number);
  return fields.length === 3 ? { from, to, amount } : undefined;
}

export const formatBudgetTransfer = ({ from, to, amount }: BudgetTransfer) =>
  [from, to, amount].join(',');

/** "$12"; in both display modes followed by who gives it. */
export function getTextFromWaiverFormat(
  text: string,
  rosters?: RostersById,
  members?: MembersById,
  mode: 'amount' | 'display-sender' | 'display-receiver' = 'amount',
): string {
  const transfer = parseBudgetTransfer(text);
  if (!transfer) return '';
  const amount = `$${transfer.amount}`;
  return mode === 'amount'
    ? amount
    : `${amount} (${getOwnerName(transfer.from, rosters, members)})`;
}
