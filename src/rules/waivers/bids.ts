import { type LeagueSettings, VALID, type ValidationResult } from '../league';
import { getRemainingBudget } from './pickups';

/** Whole dollars, from the league's least bid up to what the team has left. */
export function validateWaiverBid(
  bid: number,
  settings: LeagueSettings = {},
  budgetUsed = 0,
): ValidationResult {
  const least = settings.waiver_bid_min ?? 0;
  const left = getRemainingBudget(settings, { waiver_budget_used: budgetUsed });
  const message =
    (!Number.isInteger(bid) && 'Enter your bid in whole dollars.') ||
    (bid < least && `The minimum bid is $${least}.`) ||
    (bid > left && `You can bid at most $${left}.`);
  return message ? { isValid: false, message } : VALID;
}
