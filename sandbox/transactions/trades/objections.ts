import {
  checkIsAllowTrading,
  getPickKey,
  getTradableSeasons,
  hasPassedTradeDeadline,
  isOfferExpired,
} from '@/rules/league';
import type { World } from '../../domain';
import { findRoster, isRenewed, playerName } from '../../leagues/state';
import type { LeagueState, Transaction } from '../../leagues/types';
import { objectToRoom } from '../free_agents';
import { objectToHoldings, paymentsIn, picksIn } from '../moves';
import { findPromised, playersIn, sayPromised, tradesIn } from '../records';

type Objection = (
  offer: Transaction,
  state: LeagueState,
  world: World,
) => string | false | undefined;

/** The first objection is the answer. */
const OBJECTIONS: Objection[] = [
  (_offer, { league }, world) =>
    !checkIsAllowTrading(league, { isRenewed: isRenewed(world, league.league_id) }) &&
    (hasPassedTradeDeadline(league)
      ? 'The trade deadline has passed.'
      : 'Trades are closed in this league.'),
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
  (offer, { league }, world) => {
    if (!offer.draft_picks.length) return false;
    if (!league.settings.pick_trading) return 'Picks cannot be traded in this league.';
    const { rounds } = world.drafts.get(league.draft_id ?? '')?.draft.settings ?? {};
    const seasons = getTradableSeasons(league, rounds);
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
  (offer, _state, world) => isOfferExpired(offer, world.now()) && 'This offer has expired.',
  (offer, state, world) => objectToHoldings(world, state, offer),
  (offer, state, world) => {
    const player = findPromised(state, playersIn(offer));
    const picks = tradesIn(state, 'pending').flatMap(picksIn).map(getPickKey);
    const hasPick = picksIn(offer).some((pick) => picks.includes(getPickKey(pick)));
    const name = player ? playerName(world, player) : hasPick && 'This pick';
    return name && sayPromised(name);
  },
];

/** What speaks against an offer, also when it is made: a team without room may still make some. */
export const objectToOffer = (world: World, state: LeagueState, offer: Transaction) =>
  OBJECTIONS.reduce<ReturnType<Objection>>(
    (found, object) => found || object(offer, state, world),
    undefined,
  );

function objectToCrowding(
  world: World,
  state: LeagueState,
  { adds, drops }: Transaction,
  rosterId: number,
): string | undefined {
  const ofTeam = (moves: typeof adds) => Object.keys(moves).filter((id) => moves[id] === rosterId);
  const team = findRoster(state, rosterId);
  return objectToRoom({ world, state, team, added: ofTeam(adds), dropped: ofTeam(drops) });
}

export const objectToFullTeams = (
  world: World,
  state: LeagueState,
  trade: Transaction,
  rosterIds = trade.roster_ids,
) =>
  rosterIds.some((id) => objectToCrowding(world, state, trade, id))
    ? 'A team has no room left for the players it would get.'
    : undefined;

/** What speaks against a team's agreeing to an offer: it needs room, and so do those who agreed before. */
export const objectToAgreement = (
  world: World,
  state: LeagueState,
  offer: Transaction,
  rosterId: number,
) =>
  objectToOffer(world, state, offer) ||
  objectToCrowding(world, state, offer, rosterId) ||
  objectToFullTeams(world, state, offer, offer.consenter_ids);
