/*
 * Checks a roster against its league's rules for reserve, taxi and positions, and words a warning
 * for what breaks them. Each validator returns a result with a message, and `validateRoster` runs
 * them in turn and stops at the first failure. Data that has not loaded counts as valid, so no
 * warning shows too early.
 */
import type { League, LeagueSettings, Roster } from '@/state/league';
import type { Player } from '@/state/player';
import { hasOutgrownTaxi, isPlayerIREligible } from './slot_exchange';

export interface ValidationResult {
  isValid: boolean;
  message: string;
}

/**
 * `Record` is the type parameter here and not TypeScript's utility type.
 */
type Some<Record> = Record | undefined;

const VALID: ValidationResult = { isValid: true, message: '' };

/**
 * Ids without an entry in `player_map` drop out, since `flatMap` flattens the empty array to
 * nothing.
 */
const playersIn = (roster: Some<Roster>, list: 'reserve' | 'taxi'): Player[] =>
  (roster?.[list] ?? []).flatMap((id) => roster?.player_map?.[id] ?? []);

const countPlayers = (count: number) => `${count} player${count > 1 ? 's' : ''}`;

const noLongerEligible = (count: number, place: string): ValidationResult =>
  count === 0
    ? VALID
    : {
        isValid: false,
        message: `You have ${countPlayers(count)} no longer eligible in ${place}. Please move them out of ${place}.`,
      };

export function validateReservePlayers(league: Some<League>, roster: Some<Roster>) {
  // A league with no reserve slots skips the check, even if the list still holds ids.
  if (!league || !roster || !league.settings?.reserve_slots) return VALID;
  const misplaced = playersIn(roster, 'reserve').filter(
    (player) => !isPlayerIREligible(player, league.settings),
  );
  return noLongerEligible(misplaced.length, 'IR');
}

export function validateTaxiPlayers(league: Some<League>, roster: Some<Roster>) {
  if (!league || !roster || !league.settings?.taxi_slots) return VALID;
  const outgrown = playersIn(roster, 'taxi').filter((player) =>
    hasOutgrownTaxi(player, league.settings?.taxi_years),
  );
  return noLongerEligible(outgrown.length, 'Taxi');
}

/** Counts the roster as it will be: with one player added and some dropped. */
export function validatePositionLimits(
  league: Some<League>,
  roster: Some<Roster>,
  addedPosition?: string,
  droppedIds: readonly string[] = [],
): ValidationResult {
  if (!league || !roster) return VALID;
  // Players on taxi or reserve and those about to be dropped take up no place under a position
  // limit.
  const uncounted = new Set([...(roster.taxi ?? []), ...(roster.reserve ?? []), ...droppedIds]);
  const counts = new Map<string, number>();
  for (const [id, player] of Object.entries(roster.player_map ?? {})) {
    const position = player.position ?? '';
    counts.set(position, (counts.get(position) ?? 0) + (uncounted.has(id) ? 0 : 1));
  }
  // The added player comes on top of the count. With a limit of 3 and 3 held, adding one makes 4
  // and fails by "1 player"; dropping one of the same position as well brings it back to 3, which
  // passes.
  if (addedPosition) counts.set(addedPosition, (counts.get(addedPosition) ?? 0) + 1);
  for (const [position, count] of counts) {
    // The setting's key ends in the position in lower case, for example `position_limit_qb`. A
    // missing limit or one of 0 means unlimited.
    const limit = league.settings?.[`position_limit_${position.toLowerCase()}`] ?? 0;
    if (limit > 0 && count > limit) {
      return {
        isValid: false,
        message: `You have ${countPlayers(count - limit)} over the position limit for ${position}(${limit}). Please cut some ${position}s from your roster.`,
      };
    }
  }
  return VALID;
}

/** The first thing that is wrong with a roster. */
export function validateRoster(league: Some<League>, roster: Some<Roster>): ValidationResult {
  // The order decides which warning is seen when several apply. Only league and roster are passed,
  // so position limits judge the roster as it stands.
  const checks = [validateReservePlayers, validatePositionLimits, validateTaxiPlayers];
  for (const check of checks) {
    const result = check(league, roster);
    if (!result.isValid) return result;
  }
  return VALID;
}

/**
 * Does not look at `taxi_slots`, unlike `validateTaxiPlayers`; a caller who cares has to check
 * that first.
 */
export const hasExpiredTaxiPlayers = (settings: Some<LeagueSettings>, roster: Some<Roster>) =>
  playersIn(roster, 'taxi').some((player) => hasOutgrownTaxi(player, settings?.taxi_years));

/**
 * Counts everyone in `player_map`, taxi and reserve included, so it can exceed the count that the
 * position limits use.
 */
export const getRosterCountForPosition = (roster: Some<Roster>, position: string) =>
  Object.values(roster?.player_map ?? {}).filter((player) => player.position === position).length;
