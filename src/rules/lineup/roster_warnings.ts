/*
 * Turns a roster's faults into results with a message for its manager: players who no longer
 * qualify for reserve or taxi, and positions over their limit. The checks answer `VALID` while the
 * league or the roster is missing, and `validateRoster` runs them in turn. One count by position
 * serves both the limits and `getRosterCountForPosition`, so the two agree on who is counted.
 */
import type { Player } from '@/core/services';
import { counted } from '@/utils/text';
import type { LeagueRules, LeagueSettings, RosterRules } from '../league';
import { VALID, type ValidationResult } from '../league';
import { getPositionLimit } from '../waivers/pickups';
import { hasOutgrownTaxi, isPlayerIREligible } from './slot_exchange';

type Some<Record> = Record | undefined;

/**
 * An id that the player map does not know becomes an empty list, which `flatMap` drops, so such a
 * player is not reported.
 */
const playersIn = (roster: Some<RosterRules>, list: 'reserve' | 'taxi'): Player[] =>
  (roster?.[list] ?? []).flatMap((id) => roster?.player_map?.[id] ?? []);

const countPlayers = (count: number) => counted(count, 'player');

const noLongerEligible = (count: number, place: string): ValidationResult =>
  count === 0
    ? VALID
    : {
        isValid: false,
        message: `You have ${countPlayers(count)} no longer eligible in ${place}. Please move them out of ${place}.`,
      };

export function validateReservePlayers(league: Some<LeagueRules>, roster: Some<RosterRules>) {
  // Without reserve slots the check is off, whatever the reserve list holds.
  if (!league || !roster || !league.settings?.reserve_slots) return VALID;
  const misplaced = playersIn(roster, 'reserve').filter(
    (player) => !isPlayerIREligible(player, league.settings),
  );
  return noLongerEligible(misplaced.length, 'IR');
}

export function validateTaxiPlayers(league: Some<LeagueRules>, roster: Some<RosterRules>) {
  if (!league || !roster || !league.settings?.taxi_slots) return VALID;
  // A limit of 2 years reports a player with 3 but not one with 2; a missing or zero limit reports
  // nobody.
  const outgrown = playersIn(roster, 'taxi').filter((player) =>
    hasOutgrownTaxi(player, league.settings?.taxi_years),
  );
  return noLongerEligible(outgrown.length, 'Taxi');
}

function countByPosition(roster: Some<RosterRules>, droppedIds: readonly string[] = []) {
  const uncounted = new Set([...(roster?.taxi ?? []), ...(roster?.reserve ?? []), ...droppedIds]);
  const counts = new Map<string, number>();
  // The count runs over the player map, not over the roster's list of players, so it is only as
  // complete as that map.
  for (const [id, player] of Object.entries(roster?.player_map ?? {})) {
    const position = player.position ?? '';
    // Players left out add 0 instead of being skipped, so their position still gets an entry.
    counts.set(position, (counts.get(position) ?? 0) + (uncounted.has(id) ? 0 : 1));
  }
  return counts;
}

/** Counts the roster as it will be: with one player added and some dropped. */
export function validatePositionLimits(
  league: Some<LeagueRules>,
  roster: Some<RosterRules>,
  addedPosition?: string,
  droppedIds: readonly string[] = [],
): ValidationResult {
  if (!league || !roster) return VALID;
  const counts = countByPosition(roster, droppedIds);
  // The new player counts as if he were already there: two at a position plus one added make 3,
  // which is 1 over a limit of 2.
  if (addedPosition) counts.set(addedPosition, (counts.get(addedPosition) ?? 0) + 1);
  // Only the first position over its limit is reported, in the order in which positions first
  // occur in the player map; a position new to the roster comes last.
  for (const [position, count] of counts) {
    const limit = getPositionLimit(league.settings, position);
    // A limit of zero means that the position is not limited.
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
export function validateRoster(
  league: Some<LeagueRules>,
  roster: Some<RosterRules>,
): ValidationResult {
  // The order decides which message is shown when several things are wrong. Each check gets just
  // the league and the roster, so the position limits judge the roster as it stands, with nobody
  // added or dropped.
  const checks = [validateReservePlayers, validatePositionLimits, validateTaxiPlayers];
  for (const check of checks) {
    const result = check(league, roster);
    if (!result.isValid) return result;
  }
  return VALID;
}

/**
 * Unlike `validateTaxiPlayers`, this does not ask whether the league has taxi slots.
 */
export const hasExpiredTaxiPlayers = (settings: Some<LeagueSettings>, roster: Some<RosterRules>) =>
  playersIn(roster, 'taxi').some((player) => hasOutgrownTaxi(player, settings?.taxi_years));

/** As the position limits count: without the reserve and the taxi squad. */
export const getRosterCountForPosition = (roster: Some<RosterRules>, position: string): number =>
  countByPosition(roster).get(position) ?? 0;
