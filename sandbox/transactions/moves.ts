import { getPickHolder, getPickKey, movePicks, parsePickTrade } from '@/rules/league';
import { objectToSharedRole } from '@/rules/lol/exclusive';
import { DAY, SECOND } from '../clock';
import type { World } from '../domain';
import { hasKeeperOn } from '../drafts/state';
import { followPlayers } from '../leagues/lineup';
import { findRoster, playerName } from '../leagues/state';
import type { LeagueState, Roster, Transaction } from '../leagues/types';
import { findPlayer } from '../sport/sports';
import { changeStatus, teamHolding } from './player_statuses';
import { playersIn, saveTransaction } from './records';
import { nextRunAfter } from './waiver_times';

const USUAL_BUDGET = 100;

export const budgetLeft = ({ league }: LeagueState, { settings }: Roster) =>
  (league.settings.waiver_budget ?? USUAL_BUDGET) - (settings.waiver_budget_used ?? 0);

export function spend({ settings }: Roster, amount: number): void {
  settings.waiver_budget_used = (settings.waiver_budget_used ?? 0) + amount;
}

export const paymentsIn = ({ waiver_budget }: Pick<Transaction, 'waiver_budget'>) =>
  waiver_budget.map((text) => {
    const [from, to, amount] = text.split(',').map(Number);
    return { from, to, amount };
  });

export const picksIn = ({ draft_picks }: Pick<Transaction, 'draft_picks'>) =>
  draft_picks.flatMap((text) => parsePickTrade(text) ?? []);

/** Whether everything is where the transaction expects it: asked when it is made, and when it is carried out. */
export function objectToHoldings(
  world: World,
  state: LeagueState,
  transaction: Transaction,
): string | undefined {
  const { adds, drops } = transaction;
  for (const id of playersIn(transaction)) {
    if (findPlayer(world, id)?.sport !== state.league.sport) return 'There is no such player.';
    if (teamHolding(state, id)?.roster_id === drops[id]) continue;
    return `${playerName(world, id)} is ${id in drops ? 'not on this team' : 'already on a team'}.`;
  }
  const staying = [...state.rosters.values()].flatMap(({ players }) =>
    players.flatMap((id) => (id in drops ? [] : (findPlayer(world, id) ?? []))),
  );
  for (const id of Object.keys(adds).filter((one) => !(one in drops))) {
    const fault = objectToSharedRole(findPlayer(world, id)!, staying);
    if (fault) return fault;
  }
  const strayed = picksIn(transaction).find(
    (pick) => getPickHolder(state.draftPicks, pick) !== pick.from,
  );
  if (strayed) return `The ${strayed.season} pick of round ${strayed.round} is with another team.`;
  const draft = world.drafts.get(state.league.draft_id ?? '');
  if (draft && picksIn(transaction).some((pick) => hasKeeperOn(world, draft, pick)))
    return 'A keeper stands on this pick.';
  const payments = paymentsIn(transaction);
  const owedBy = (id: number) =>
    payments.reduce((sum, { from, amount }) => (from === id ? sum + amount : sum), 0);
  const isShort = payments.some(
    ({ from }) => owedBy(from) > budgetLeft(state, findRoster(state, from)),
  );
  return isShort ? 'A team does not have that much budget left.' : undefined;
}

/** Moves all that the transaction names and writes it down as complete. */
export function carryOut(world: World, state: LeagueState, transaction: Transaction) {
  const { adds, drops, type } = transaction;
  for (const { from, to, amount } of paymentsIn(transaction)) {
    spend(findRoster(state, from), amount);
    spend(findRoster(state, to), -amount);
  }
  state.draftPicks = movePicks(state.draftPicks, transaction.draft_picks);
  for (const rosterId of transaction.roster_ids) {
    const roster = findRoster(state, rosterId);
    const coming = Object.keys(adds).filter((id) => adds[id] === rosterId);
    roster.players = [...roster.players.filter((id) => drops[id] !== rosterId), ...coming];
    if (type !== 'commissioner') roster.settings.total_moves += coming.length;
    followPlayers(world, state, roster);
  }

  // The marks of the trade block concerned the old owner, and whoever is let go waits on waivers.
  const waitingTime = (state.league.settings.waiver_clear_days ?? 0) * DAY;
  for (const id of [...playersIn(transaction), ...picksIn(transaction).map(getPickKey)]) {
    const isWaiting = waitingTime > 0 && id in drops && !(id in adds);
    changeStatus(world, state, id, ({ metadata: { likes: _likes, ...metadata } }) => ({
      settings: (isWaiting
        ? { waiver_clears_at: nextRunAfter(state.league, world.now() + waitingTime) / SECOND }
        : {}) as Record<string, number>,
      metadata,
    }));
  }
  return saveTransaction(world, state, transaction, 'complete');
}

/** Ends a transaction that can no longer be carried out, and says why. */
export function fail(world: World, state: LeagueState, transaction: Transaction, reason: string) {
  transaction.metadata = { ...transaction.metadata, notes: reason };
  return saveTransaction(world, state, transaction, 'failed');
}
