import {
  checkIsAllowTrading,
  getPickKey,
  getTradableSeasons,
  isOfferExpired,
  OPEN_STATUSES,
} from '@/rules/league';
import { type Resolver, refuseIf, type World } from '../domain';
import { findRoster } from '../leagues/state';
import type { LeagueState, Transaction } from '../leagues/types';
import { carryOut, fail, objectToHoldings, paymentsIn, picksIn } from './moves';
import {
  byCommissioner,
  byMember,
  type Call,
  draftTransaction,
  findOwnTeam,
  findTransaction,
  type MoveArguments,
  playersIn,
  readMove,
  saveTransaction,
  transactionRecord,
} from './records';

interface OfferArguments extends MoveArguments {
  draft_picks?: string[];
  waiver_budget?: string[];
  expires_at?: number;
  reject_transaction_id?: string;
}

interface Decision {
  transaction_id: string;
}

const CLOSED = 'This trade is no longer open.';

/** What speaks against an offer, whoever holds what; the first objection is the answer. */
const OBJECTIONS: ((offer: Transaction, state: LeagueState) => string | false)[] = [
  (_offer, { league }) => !checkIsAllowTrading(league) && 'Trades are closed in this league.',
  (offer, state) =>
    offer.roster_ids.some((id) => !findRoster(state, id).owner_id) &&
    'A team without an owner cannot trade.',
  (offer) => {
    const players = playersIn(offer).map((id) => ({ from: offer.drops[id], to: offer.adds[id] }));
    // A player without a new team is dropped to make room.
    const isCrooked = [...players, ...picksIn(offer), ...paymentsIn(offer)].some(
      ({ from, to }) => !from || from === to,
    );
    return (
      (isCrooked || offer.roster_ids.length < 2) && 'A trade moves things from one team to another.'
    );
  },
  (offer, { league }) => {
    if (!offer.draft_picks.length) return false;
    if (!league.settings.pick_trading) return 'Picks cannot be traded in this league.';
    const seasons = getTradableSeasons(league, league.roster_positions.length);
    const tradable = picksIn(offer).filter(({ season, round }) =>
      seasons.some((open) => open.season === season && round >= 1 && round <= open.rounds),
    );
    return (
      new Set(tradable.map(getPickKey)).size < offer.draft_picks.length &&
      'This pick cannot be traded.'
    );
  },
  (offer) =>
    paymentsIn(offer).some(({ amount }) => !Number.isInteger(amount) || amount < 1) &&
    'Budget is traded in whole dollars.',
];

function checkOffer({ world, state }: Call, offer: Transaction): void {
  for (const object of OBJECTIONS) refuseIf(object(offer, state));
  refuseIf(isOfferExpired(offer, world.now()) && 'This offer has expired.');
  refuseIf(objectToHoldings(world, state, offer));
}

/** A counter-offer and the refusal of the old offer leave together, so either may find it rejected. */
function reject(call: Call, offer: Transaction) {
  if (offer.status !== 'rejected')
    offer.metadata = { ...offer.metadata, rejecter_id: call.person.user_id };
  return saveTransaction(call.world, call.state, offer, 'rejected');
}

function findOwnOffer(call: Call, transactionId: string): Transaction {
  const offer = findTransaction(call.state, transactionId, 'trade');
  findOwnTeam(call, offer.roster_ids);
  refuseIf(!['proposed', 'rejected'].includes(offer.status) && CLOSED);
  return offer;
}

/** Ends a trade's review: it is carried out, unless something in it has moved meanwhile. */
function settleTrade(world: World, state: LeagueState, trade: Transaction) {
  const objection = objectToHoldings(world, state, trade);
  return objection ? fail(world, state, trade, objection) : carryOut(world, state, trade);
}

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
    checkOffer(call, offer);
    if (args.reject_transaction_id) reject(call, findOwnOffer(call, args.reject_transaction_id));
    return saveTransaction(call.world, call.state, offer);
  }),

  accept_trade: byMember<Decision>((call, args) => {
    const { world, state } = call;
    const offer = findOwnOffer(call, args.transaction_id);
    refuseIf(offer.status !== 'proposed' && CLOSED);
    checkOffer(call, offer);
    const awaited = offer.roster_ids.filter((id) => !offer.consenter_ids.includes(id));
    offer.consenter_ids = [...offer.consenter_ids, findOwnTeam(call, awaited).roster_id];
    if (awaited.length > 1) return saveTransaction(world, state, offer);
    return state.league.settings.trade_review_days
      ? saveTransaction(world, state, offer, 'pending')
      : carryOut(world, state, offer);
  }),

  reject_trade: byMember<Decision>((call, args) =>
    reject(call, findOwnOffer(call, args.transaction_id)),
  ),

  force_cancel_transaction: byCommissioner<Decision>((call, args) => {
    const trade = findTransaction(call.state, args.transaction_id, 'trade');
    refuseIf(!OPEN_STATUSES.includes(trade.status) && CLOSED);
    return reject(call, trade);
  }),

  process_transaction: byCommissioner<Decision>(({ world, state }, args) => {
    const trade = findTransaction(state, args.transaction_id, 'trade');
    refuseIf(trade.status !== 'pending' && 'Only a trade under review can be processed.');
    const { status, metadata } = settleTrade(world, state, trade);
    refuseIf(status === 'failed' && metadata.notes);
    return transactionRecord(world, trade);
  }),
};
