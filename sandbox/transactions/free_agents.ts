import { checkIsAllowDropping, checkIsAllowPickupPlayers, isHeldByGame } from '@/rules/league';
import { getRosterCountForPosition } from '@/rules/lineup/roster_warnings';
import { getPositionLimit } from '@/rules/waivers';
import { Refusal, type Resolver, refuseIf, type World } from '../domain';
import { hasFixedChoice } from '../leagues/game_choices';
import { admits, startingSlots } from '../leagues/slots';
import {
  findManagedLeague,
  findRoster,
  isRenewed,
  playerName,
  rosterRecord,
} from '../leagues/state';
import type { LeagueState, Roster, Transaction } from '../leagues/types';
import { findPlayer, seasonOf } from '../sport/sports';
import { carryOut, objectToHoldings } from './moves';
import {
  byMember,
  type Call,
  draftTransaction,
  findOwnTeam,
  findPromised,
  type MoveArguments,
  readMove,
  sayPromised,
} from './records';
import { waitOf } from './waiver_times';

interface Pickup {
  world: World;
  state: LeagueState;
  team: Roster;
  added: string[];
  dropped: string[];
  isClaim: boolean;
}

/** What speaks against a team's own adding and dropping; the first objection is the answer. */
const OBJECTIONS: ((pickup: Pickup) => string | undefined)[] = [
  ({ world, state: { league }, added }) =>
    added.length &&
    !checkIsAllowPickupPlayers(league, { isRenewed: isRenewed(world, league.league_id) })
      ? 'Players cannot be added now.'
      : undefined,
  ({ world, state: { league }, dropped }) =>
    dropped.length &&
    !checkIsAllowDropping(league, { isRenewed: isRenewed(world, league.league_id) })
      ? 'Players cannot be dropped now.'
      : undefined,
  ({ world, state, dropped }) => {
    const promised = findPromised(state, dropped);
    return promised && sayPromised(playerName(world, promised));
  },
  ({ world, state, added }) => {
    const slots = startingSlots(state.league);
    const misfit = added.find((id) => !slots.some((slot) => admits(slot, findPlayer(world, id)!)));
    return misfit && `This league has no slot for ${playerName(world, misfit)}.`;
  },
  ({ world, state, added }) =>
    added.some((id) => waitOf(world, state, id).isLocked)
      ? 'Adding players is locked in this league.'
      : undefined,
  ({ world, state: { league, legs }, team, dropped, isClaim }) => {
    const season = seasonOf(world, league);
    if (isClaim || !season) return undefined;
    const { leg: week, best_ball: isBestBall } = league.settings;
    const leg = legs.get(week)?.get(team.roster_id);
    const posted = [...team.starters, ...(isBestBall ? [] : [...team.reserve, ...team.taxi])];
    const locked = dropped.find(
      (id) =>
        isHeldByGame(league, !posted.includes(id)) &&
        (hasFixedChoice(season, leg, id) || season.hasPlayed(id, week)),
    );
    return locked && `${playerName(world, locked)} has already played this week.`;
  },
  objectToRoom,
];

/** Whether a team can hold the players it gets: in all, and at their positions. */
export function objectToRoom({ world, state, team, added, dropped }: Omit<Pickup, 'isClaim'>) {
  const players = [...team.players.filter((id) => !dropped.includes(id)), ...added];
  const size = players.filter((id) => ![...team.reserve, ...team.taxi].includes(id)).length;
  const { roster_positions: slots, settings } = state.league;
  if (added.length && size > slots.length && !settings.capacity_override) {
    return 'The roster is full. Drop a player first.';
  }
  const after = rosterRecord(world, { ...team, players });
  const crowded = added
    .map((id) => findPlayer(world, id)!.position)
    .find((position) => {
      const limit = getPositionLimit(state.league.settings, position);
      return limit > 0 && getRosterCountForPosition(after, position) > limit;
    });
  return crowded && `The team would be over the position limit for ${crowded}.`;
}

export function objectToPickup(
  world: World,
  state: LeagueState,
  transaction: Transaction,
): string | undefined {
  const pickup = {
    world,
    state,
    team: findRoster(state, transaction.roster_ids[0]),
    added: Object.keys(transaction.adds),
    dropped: Object.keys(transaction.drops),
    isClaim: transaction.type === 'waiver',
  };
  return OBJECTIONS.reduce(
    (found, object) => found ?? object(pickup),
    objectToHoldings(world, state, transaction),
  );
}

/** Gives the caller's team, if it is the only one that the transaction concerns and may make it. */
export function checkPickup(call: Call, transaction: Transaction): Roster {
  const team = findOwnTeam(call, transaction.roster_ids.length === 1 ? transaction.roster_ids : []);
  refuseIf(objectToPickup(call.world, call.state, transaction));
  return team;
}

export const freeAgentMutations: Record<string, Resolver> = {
  league_create_transaction: byMember<MoveArguments & { type: string }>(
    (call, { type, ...args }) => {
      const { world, state, person } = call;
      if (type !== 'free_agent' && type !== 'commissioner') {
        throw new Refusal('Claims and trades are made in their own ways.', 'invalid_request');
      }
      const transaction = draftTransaction(call, { type, status: 'complete', ...readMove(args) });
      if (type === 'commissioner') {
        findManagedLeague(world, state.league.league_id, person);
        refuseIf(objectToHoldings(world, state, transaction));
      } else {
        checkPickup(call, transaction);
        const waiting = Object.keys(transaction.adds).find((id) => waitOf(world, state, id).until);
        refuseIf(waiting && `${playerName(world, waiting)} is on waivers. Place a claim.`);
      }
      return carryOut(world, state, transaction);
    },
  ),
};
