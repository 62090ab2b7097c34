import { isDeepStrictEqual } from 'node:util';
import { type Resolver, refuseIf } from '../domain';
import { mapOf } from '../leagues/key_value_lists';
import type { Transaction } from '../leagues/types';
import { objectToBid, pendingClaims, teamOf } from './claims';
import { checkPickup } from './free_agents';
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
import { scheduleClaim } from './waiver_run';

interface ClaimArguments {
  transaction_id: string;
  k_settings?: string[];
  v_settings?: number[];
}

const isSameMove = (first: Transaction, second: Transaction) =>
  isDeepStrictEqual([first.adds, first.drops], [second.adds, second.drops]);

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
    refuseIf(
      earlier.some((other) => isSameMove(other, claim)) && 'You have made this claim already.',
    );
    const priority = Math.max(-1, ...earlier.map(({ settings }) => settings.priority)) + 1;
    claim.settings = { priority, ...mapOf(args.k_settings, args.v_settings) };
    refuseIf(objectToBid(state, team, claim));
    scheduleClaim(world, state, claim);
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
