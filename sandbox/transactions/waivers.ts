import { WAIVER_TYPE } from '@/constants/league';
import { type Resolver, refuseIf, type World } from '../domain';
import { announceRoster } from '../leagues/announcements';
import { mapOf } from '../leagues/key_value_lists';
import { standingsAfter } from '../leagues/standings';
import { findRoster } from '../leagues/state';
import type { LeagueState, Roster, Transaction } from '../leagues/types';
import { checkPickup, objectToPickup } from './free_agents';
import { budgetLeft, carryOut, fail, spend } from './moves';
import {
  byMember,
  type Call,
  draftTransaction,
  findOwnTeam,
  findTransaction,
  type MoveArguments,
  readMove,
  saveTransaction,
} from './records';

interface ClaimArguments {
  transaction_id: string;
  k_settings?: string[];
  v_settings?: number[];
}

const isBidding = ({ league }: LeagueState) => league.settings.waiver_type === WAIVER_TYPE.FAAB;

const bidOf = (state: LeagueState, { settings }: Pick<Transaction, 'settings'>) =>
  isBidding(state) ? (settings.waiver_bid ?? 0) : 0;

const pendingClaims = ({ transactions }: LeagueState) =>
  transactions.filter(({ type, status }) => type === 'waiver' && status === 'pending');

const teamOf = (state: LeagueState, claim: Transaction) => findRoster(state, claim.roster_ids[0]);

function objectToBid(
  state: LeagueState,
  team: Roster,
  claim: Pick<Transaction, 'settings'>,
): string | undefined {
  if (!isBidding(state)) return undefined;
  const least = state.league.settings.waiver_bid_min ?? 0;
  if (bidOf(state, claim) < least) return `The smallest bid is $${least}.`;
  const left = budgetLeft(state, team);
  return bidOf(state, claim) > left ? `There is only $${left} left to bid.` : undefined;
}

function findOwnClaim(call: Call, transactionId: string): Transaction {
  const claim = findTransaction(call.state, transactionId, 'waiver');
  findOwnTeam(call, claim.roster_ids);
  refuseIf(claim.status !== 'pending' && 'This claim is no longer open.');
  return claim;
}

export const waiverMutations: Record<string, Resolver> = {
  submit_waiver_claim: byMember<MoveArguments & ClaimArguments>((call, args) => {
    const { world, state } = call;
    const claim = draftTransaction(call, { type: 'waiver', status: 'pending', ...readMove(args) });
    refuseIf(Object.keys(claim.adds).length === 0 && 'A claim needs a player to add.');
    const team = checkPickup(call, claim);
    const earlier = pendingClaims(state).filter((other) => teamOf(state, other) === team);
    const priority = Math.max(-1, ...earlier.map(({ settings }) => settings.priority)) + 1;
    claim.settings = { priority, ...mapOf(args.k_settings, args.v_settings) };
    refuseIf(objectToBid(state, team, claim));
    return saveTransaction(world, state, claim);
  }),

  update_waiver_claim: byMember<ClaimArguments>((call, args) => {
    const { world, state } = call;
    const claim = findOwnClaim(call, args.transaction_id);
    const settings = { ...claim.settings, ...mapOf(args.k_settings, args.v_settings) };
    refuseIf(objectToBid(state, teamOf(state, claim), { settings }));
    claim.settings = settings;
    return saveTransaction(world, state, claim);
  }),

  cancel_waiver_claim: byMember<ClaimArguments>((call, args) =>
    saveTransaction(call.world, call.state, findOwnClaim(call, args.transaction_id), 'canceled'),
  ),
};

function setWaiverOrder(world: World, teams: Roster[]): void {
  for (const [index, team] of teams.entries()) {
    if (team.settings.waiver_position === index + 1) continue;
    team.settings.waiver_position = index + 1;
    announceRoster(world, team);
  }
}

const placeOf = (team: Roster) => team.settings.waiver_position;

/** Decides a league's pending claims: by bid, then by the teams' order, in which a winner goes last. */
export function settleClaims(world: World, state: LeagueState): void {
  const { waiver_type: type, last_scored_leg: lastScored } = state.league.settings;
  if (type === WAIVER_TYPE.REVERSE_STANDINGS && lastScored) {
    const table = standingsAfter(state, lastScored).map((row) => findRoster(state, row.roster_id));
    setWaiverOrder(world, table.reverse());
  }
  const takeNext = () =>
    pendingClaims(state).sort(
      (first, second) =>
        bidOf(state, second) - bidOf(state, first) ||
        placeOf(teamOf(state, first)) - placeOf(teamOf(state, second)) ||
        first.settings.priority - second.settings.priority,
    )[0];

  const claims: Transaction[] = [];
  for (let claim = takeNext(); claim; claim = takeNext()) {
    claims.push(claim);
    const team = teamOf(state, claim);
    const objection = objectToPickup(world, state, claim) ?? objectToBid(state, team, claim);
    if (objection) {
      fail(world, state, claim, objection);
      continue;
    }
    spend(team, bidOf(state, claim));
    carryOut(world, state, claim);
    const others = [...state.rosters.values()].filter((other) => other !== team);
    setWaiverOrder(world, [
      ...others.sort((first, second) => placeOf(first) - placeOf(second)),
      team,
    ]);
  }
  world.tell('claims_settled', { state, claims });
}
