/** The road of a trade: offered, agreed to by each team, reviewed by the league, carried out. */
import { isOfferExpired } from '@/rules/league';
import { getReviewEnd, getVetoVotesNeeded } from '@/rules/trades/review';
import { SECOND } from '../../clock';
import type { Happenings, World } from '../../domain';
import { findLeague } from '../../leagues/state';
import type { LeagueState, Transaction } from '../../leagues/types';
import { carryOut, fail, objectToHoldings } from '../moves';
import { saveTransaction, tradesIn } from '../records';
import { objectToFullTeams } from './objections';

/** How an offer or a trade can end without anything changing hands, and what its record then says. */
const ENDINGS = {
  withdrawn: 'This offer was withdrawn.',
  declined: 'This offer was declined.',
  replaced: 'This offer was countered.',
  vetoed: 'The league vetoed this trade.',
  removed: 'The commissioner canceled this trade.',
};

export type TradeStep =
  | keyof typeof ENDINGS
  | 'proposed'
  | 'countered'
  | 'expired'
  /** By one team, while another has yet to answer. */
  | 'agreed'
  | 'under_review'
  | 'completed'
  | 'failed';

declare module '../../domain' {
  interface Happenings {
    /** Without an actor, the clock or the league as a whole has taken the step. */
    trade_moved: { state: LeagueState; trade: Transaction; step: TradeStep; actorId?: string };
  }
}

/** A trade, and whoever is moving it on. */
export interface Dealing extends Omit<Happenings['trade_moved'], 'step'> {
  world: World;
}

const tell = ({ world, ...dealing }: Dealing, step: TradeStep) =>
  world.tell('trade_moved', { ...dealing, step });

function save(dealing: Dealing, step: TradeStep, status?: Transaction['status']): void {
  saveTransaction(dealing.world, dealing.state, dealing.trade, status);
  tell(dealing, step);
}

const expiryOf = ({ settings }: Transaction) => settings.expires_at * SECOND;

/** When an offer expires, or the review of a trade ends. */
const dueTimeOf = ({ league }: LeagueState, trade: Transaction) =>
  trade.status === 'proposed'
    ? expiryOf(trade)
    : getReviewEnd(trade.status_updated, league.settings);

/** Makes the appointment that an open trade is waiting for. */
export function watchTrade(world: World, state: LeagueState, trade: Transaction): void {
  const { status } = trade;
  const dueTime = dueTimeOf(state, trade);
  if (!(dueTime > world.now())) return;
  world.at(dueTime, () => {
    if (trade.status !== status || !world.leagues.has(trade.league_id)) return;
    if (dueTimeOf(state, trade) !== dueTime) return;
    if (status === 'proposed') tell({ world, state, trade }, 'expired');
    else settle({ world, state, trade });
  });
}

/** The league has changed how long it reviews its trades: that also holds for those under review. */
export function followReviewTime(
  world: World,
  { state, before }: Happenings['settings_changed'],
): void {
  if (state.league.settings.trade_review_days === before.trade_review_days) return;
  for (const trade of tradesIn(state, 'pending')) {
    if (dueTimeOf(state, trade) > world.now()) watchTrade(world, state, trade);
    else settle({ world, state, trade });
  }
}

export function propose(dealing: Dealing, step: 'proposed' | 'countered'): void {
  save(dealing, step);
  watchTrade(dealing.world, dealing.state, dealing.trade);
}

/** A lapsed offer stays "proposed": its time tells everybody that it is over. */
export function expire(dealing: Dealing): void {
  dealing.trade.settings = { expires_at: Math.floor(dealing.world.now() / SECOND) };
  save(dealing, 'expired');
}

export const awaitedIn = ({ roster_ids, consenter_ids }: Transaction) =>
  roster_ids.filter((id) => !consenter_ids.includes(id));

export function agree(dealing: Dealing, rosterId: number): void {
  const { world, state, trade } = dealing;
  const { trade_review_days: days, veto_auto_poll: hasVote } = state.league.settings;
  trade.consenter_ids = [...trade.consenter_ids, rosterId];
  if (awaitedIn(trade).length > 0) save(dealing, 'agreed');
  else if (!days) settle(dealing);
  else {
    // The league's chat opens the poll under this id.
    if (hasVote) trade.metadata = { ...trade.metadata, poll_id: world.nextId() };
    save(dealing, 'under_review', 'pending');
    watchTrade(world, state, trade);
  }
}

/** A counter-offer and the refusal of the old offer may leave together: the second changes nothing. */
export function reject(dealing: Dealing, ending: keyof typeof ENDINGS): void {
  const { trade, actorId } = dealing;
  if (trade.status === 'rejected') return;
  const notes = ENDINGS[ending];
  trade.metadata = { ...trade.metadata, notes, ...(actorId && { rejecter_id: actorId }) };
  save(dealing, ending, 'rejected');
}

/** What an owner has offered or agreed to doesn't bind whoever has the team after him. */
export function releaseTeam(world: World, { roster, from }: Happenings['team_lost']): void {
  const state = findLeague(world, roster.league_id);
  for (const trade of tradesIn(state, 'proposed')) {
    const isOpen = !isOfferExpired(trade, world.now());
    if (isOpen && trade.consenter_ids.includes(roster.roster_id))
      reject({ world, state, trade, actorId: from }, 'withdrawn');
  }
}

/** Carries a trade out, unless something in it has moved meanwhile or a team has filled up. */
export function settle(dealing: Dealing): void {
  const { world, state, trade } = dealing;
  const objection = objectToHoldings(world, state, trade) ?? objectToFullTeams(world, state, trade);
  if (objection) fail(world, state, trade, objection);
  else carryOut(world, state, trade);
  tell(dealing, objection ? 'failed' : 'completed');
}

/** The first choice of a trade's poll is the veto. */
export function countVetoes(world: World, { poll }: Happenings['poll_voted']): void {
  const state = world.leagues.get(poll.chat?.id ?? '');
  const trade =
    state && tradesIn(state, 'pending').find(({ metadata }) => metadata.poll_id === poll.poll_id);
  if (!trade) return;
  const [veto] = Object.keys(poll.choices);
  const vetoes = poll.ballots.filter(({ choice_id }) => choice_id === veto).length;
  if (vetoes >= getVetoVotesNeeded(state.league)) reject({ world, state, trade }, 'vetoed');
}
