import { OPEN_STATUSES } from '@/rules/league';
import { type Resolver, refuseIf } from '../../domain';
import { findRoster, isOwnedBy } from '../../leagues/state';
import type { Transaction } from '../../leagues/types';
import { paymentsIn, picksIn } from '../moves';
import {
  byCommissioner,
  byMember,
  type Call,
  draftTransaction,
  findOwnTeam,
  findTransaction,
  type MoveArguments,
  readMove,
  transactionRecord,
} from '../records';
import { agree, awaitedIn, type Dealing, propose, reject, settle } from './course';
import { objectToAgreement, objectToOffer } from './objections';

interface OfferArguments extends MoveArguments {
  draft_picks?: string[];
  waiver_budget?: string[];
  expires_at?: number;
  reject_transaction_id?: string;
}

const CLOSED = 'This trade is no longer open.';

const dealingOf = ({ world, state, person }: Call, trade: Transaction): Dealing => ({
  world,
  state,
  trade,
  actorId: person.user_id,
});

function checkAnswerable(call: Call, offer: Transaction): void {
  findOwnTeam(call, offer.roster_ids);
  refuseIf(!['proposed', 'rejected'].includes(offer.status) && CLOSED);
}

/** A decision on a trade, answered with the trade as it is afterwards. */
const decision =
  (decide: (call: Call, dealing: Dealing) => void) =>
  (call: Call, args: { transaction_id: string }) => {
    const trade = findTransaction(call.state, args.transaction_id, 'trade');
    decide(call, dealingOf(call, trade));
    return transactionRecord(call.world, trade);
  };

export const tradeMutations: Record<string, Resolver> = {
  propose_trade: byMember<OfferArguments>((call, args) => {
    const goods = { draft_picks: args.draft_picks ?? [], waiver_budget: args.waiver_budget ?? [] };
    const offer = draftTransaction(call, {
      type: 'trade',
      status: 'proposed',
      ...readMove(args),
      ...goods,
      roster_ids: [...picksIn(goods), ...paymentsIn(goods)].flatMap(({ from, to }) => [from, to]),
      settings: args.expires_at ? { expires_at: args.expires_at } : {},
    });
    offer.consenter_ids = [findOwnTeam(call, offer.roster_ids).roster_id];
    refuseIf(objectToOffer(call.world, call.state, offer));
    if (args.reject_transaction_id) {
      const countered = findTransaction(call.state, args.reject_transaction_id, 'trade');
      checkAnswerable(call, countered);
      reject(dealingOf(call, countered), 'replaced');
    }
    propose(dealingOf(call, offer), args.reject_transaction_id ? 'countered' : 'proposed');
    return transactionRecord(call.world, offer);
  }),

  accept_trade: byMember(
    decision((call, dealing) => {
      const { trade } = dealing;
      refuseIf(trade.status !== 'proposed' && CLOSED);
      const { roster_id: rosterId } = findOwnTeam(call, awaitedIn(trade));
      refuseIf(objectToAgreement(call.world, call.state, trade, rosterId));
      agree(dealing, rosterId);
      refuseIf(trade.status === 'failed' && trade.metadata.notes);
    }),
  ),

  reject_trade: byMember(
    decision((call, dealing) => {
      checkAnswerable(call, dealing.trade);
      const maker = findRoster(call.state, dealing.trade.consenter_ids[0]);
      reject(dealing, isOwnedBy(maker, call.person.user_id) ? 'withdrawn' : 'declined');
    }),
  ),

  force_cancel_transaction: byCommissioner(
    decision((_call, dealing) => {
      refuseIf(!OPEN_STATUSES.includes(dealing.trade.status) && CLOSED);
      reject(dealing, 'removed');
    }),
  ),

  process_transaction: byCommissioner(
    decision((_call, dealing) => {
      const { trade } = dealing;
      refuseIf(trade.status !== 'pending' && 'Only a trade under review can be processed.');
      settle(dealing);
      refuseIf(trade.status === 'failed' && trade.metadata.notes);
    }),
  ),
};
