import { isFaabLeague } from '@/rules/waivers';
import { findRoster } from '../leagues/state';
import type { LeagueState, Roster, Transaction } from '../leagues/types';
import { budgetLeft } from './moves';

export const bidOf = (state: LeagueState, { settings }: Pick<Transaction, 'settings'>) =>
  isFaabLeague(state.league.settings) ? (settings.waiver_bid ?? 0) : 0;

export const pendingClaims = ({ transactions }: LeagueState) =>
  transactions.filter(({ type, status }) => type === 'waiver' && status === 'pending');

export const teamOf = (state: LeagueState, claim: Transaction) =>
  findRoster(state, claim.roster_ids[0]);

export function objectToBid(
  state: LeagueState,
  team: Roster,
  claim: Pick<Transaction, 'settings'>,
): string | undefined {
  if (!isFaabLeague(state.league.settings)) return undefined;
  const least = state.league.settings.waiver_bid_min ?? 0;
  if (bidOf(state, claim) < least) return `The smallest bid is $${least}.`;
  const left = budgetLeft(state, team);
  return bidOf(state, claim) > left ? `There is only $${left} left to bid.` : undefined;
}
