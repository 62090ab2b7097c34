import type { Player } from '@/core/services';
import type { LeagueSettings } from '../league';
import {
  BENCH,
  isStartingSlot,
  type Positions,
  positionsOf,
  RESERVE,
  slotAdmits,
  TAXI,
} from '../league';

type SomePlayer = Player | undefined;

const admitsPlayer = (slot: string, player: SomePlayer) =>
  player === undefined || slotAdmits(slot, positionsOf(player));

const isEmpty = (positions: Positions) => !positions?.length;

/**
 * Whether the players of two starting or bench slots may change places; a missing player leaves
 * an empty place behind. Each slot must admit the player who comes in.
 */
export function isPositionMatch(
  slotA: string,
  positionsA: Positions,
  slotB: string,
  positionsB: Positions,
): boolean {
  if ([slotA, slotB].some((slot) => slot === RESERVE || slot === TAXI)) return false;
  if (isEmpty(positionsA) && isEmpty(positionsB)) return false;
  return (
    (isEmpty(positionsA) || slotAdmits(slotB, positionsA)) &&
    (isEmpty(positionsB) || slotAdmits(slotA, positionsB))
  );
}

/** Basketball's slots have names of their own, so that one rule answers for both sports. */
export const isPositionMatchNba = isPositionMatch;

const RESERVE_SETTING_BY_STATUS: Record<string, keyof LeagueSettings | undefined> = {
  NA: 'reserve_allow_na',
  COV: 'reserve_allow_cov',
  DNR: 'reserve_allow_dnr',
  Out: 'reserve_allow_out',
  Sus: 'reserve_allow_sus',
  Doubtful: 'reserve_allow_doubtful',
  DTD: 'reserve_allow_dtd',
};

/** Whether the player's injury allows a place in reserve. */
export function isPlayerIREligible(player: SomePlayer, settings: LeagueSettings = {}): boolean {
  const status = player?.injury_status ?? '';
  if (status === 'IR' || status === 'PUP') return true;
  const setting = RESERVE_SETTING_BY_STATUS[status];
  return setting !== undefined && Boolean(settings[setting]);
}

/**
 * Whether the players of two rows, one of them a reserve row, may change places. Without an exchange
 * a reserve player goes to the bench only, and he is the one who is moved.
 */
export function isRowIRMatch(
  fromSlot: string,
  fromPlayer: SomePlayer,
  toSlot: string,
  toPlayer: SomePlayer,
  settings: LeagueSettings = {},
): boolean {
  if (fromSlot === TAXI || toSlot === TAXI) return false;
  if (fromSlot === RESERVE && toSlot === RESERVE) return true;
  if (!fromPlayer && !toPlayer) return false;
  const [active, entering, leaving] =
    toSlot === RESERVE ? [fromSlot, fromPlayer, toPlayer] : [toSlot, toPlayer, fromPlayer];
  if (!entering) return fromSlot === RESERVE && active === BENCH;
  return isPlayerIREligible(entering, settings) && admitsPlayer(active, leaving);
}

/** What decides about a place on the taxi squad: three league settings and the present week. */
export interface TaxiRules {
  years?: number;
  deadline?: number;
  allowVeterans?: boolean;
  week?: number;
}

export const taxiRulesOf = (settings: LeagueSettings = {}): TaxiRules => ({
  years: settings.taxi_years,
  deadline: settings.taxi_deadline,
  allowVeterans: Boolean(settings.taxi_allow_vets),
  week: settings.leg,
});

export const hasOutgrownTaxi = (player: Player, years = 0) =>
  years > 0 && (player.years_exp ?? 0) > years;

export function isPlayerTaxiEligible(player: SomePlayer, rules: TaxiRules): boolean {
  if (!player) return false;
  if (rules.deadline && (rules.week ?? 0) > rules.deadline) return false;
  // Whoever is beyond the limit of years would lock the lineup as soon as he is there.
  if (rules.years) return !hasOutgrownTaxi(player, rules.years);
  return Boolean(rules.allowVeterans) || !player.years_exp;
}

/** Whether a player may move between a taxi row and another one. */
export function isRowTaxiMatch(
  fromSlot: string,
  fromPlayer: SomePlayer,
  toSlot: string,
  toPlayer: SomePlayer,
  rules: TaxiRules,
  allowAny = false,
): boolean {
  const mayEnter = (player: SomePlayer) =>
    player !== undefined && (allowAny || isPlayerTaxiEligible(player, rules));
  if (fromSlot === RESERVE || toSlot === RESERVE) return false;
  if (fromSlot === TAXI) {
    return fromPlayer ? toSlot === BENCH && !toPlayer : mayEnter(toPlayer);
  }
  if (toSlot !== TAXI || !mayEnter(fromPlayer)) return false;
  return !isStartingSlot(fromSlot) || admitsPlayer(fromSlot, toPlayer);
}
