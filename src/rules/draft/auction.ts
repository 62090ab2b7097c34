import type { DraftPick, DraftSettings } from './types';

/** The budget at which the players' auction values hold. */
export const getDefaultAuctionBudget = () => 200;

/** The seconds to name the next player, where the settings say nothing: none would wait for ever. */
export const USUAL_NOMINATION_TIMER = 60;

/** Slot → what it has paid, and → how many it has bought. One that has bought nobody is missing. */
export function tallyAuction(picks: readonly (DraftPick | undefined)[]) {
  const spent: Partial<Record<number, number>> = {};
  const bought: Partial<Record<number, number>> = {};
  for (const pick of picks) {
    const slot = Number(pick?.metadata?.slot);
    if (!slot) continue;
    spent[slot] = (spent[slot] ?? 0) + Number(pick?.metadata?.amount || 0);
    bought[slot] = (bought[slot] ?? 0) + 1;
  }
  return { spent, bought };
}

/**
 * The highest bid keeps one dollar for every place that is still to be filled after this one. Whom a
 * commissioner has charged too much for that fills his places all the same, for a dollar each.
 */
export function getAuctionBudget(
  settings: DraftSettings | null | undefined,
  slot: number,
  spent = 0,
  bought = 0,
) {
  const budget = settings?.[`budget_${slot}`] ?? settings?.budget ?? 0;
  const remainingBudget = Math.max(0, budget - spent);
  const places = Math.max(0, (settings?.rounds ?? 0) - bought);
  const placesAfter = Math.max(0, places - 1);
  return { remainingBudget, maxBid: Math.max(Math.min(1, places), remainingBudget - placesAfter) };
}
