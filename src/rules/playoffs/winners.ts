/*
 * Reads the finishers from a bracket by the place that a match decides, and joins the champion's
 * roster with its owner's profile. The roster id leads to the roster, whose `owner_id` leads to
 * the member; a gap on the way leaves fields out instead of failing.
 */
import type { ById } from '@/utils/records';
import type { MemberRules, RosterRules } from '../league';
import type { PlayoffBracketMatch } from './types';

type Bracket = readonly PlayoffBracketMatch[] | null | undefined;

/** Empty until the final is decided. */
export interface BracketWinner extends Partial<Omit<MemberRules, 'metadata'>> {
  roster_id?: number;
  wins?: number;
  losses?: number;
  ties?: number;
}

export function getTopThreeBracketWinner(bracket: Bracket) {
  // Matches are found by `p`, not by round, since the last round may also hold games for lesser
  // places. Null entries are skipped.
  const [final, forThird] = [1, 3].map((place) => bracket?.findLast((match) => match?.p === place));
  return {
    firstPlaceRosterId: final?.w ?? undefined,
    secondPlaceRosterId: final?.l ?? undefined,
    thirdPlaceRosterId: forThird?.w ?? undefined,
  };
}

/** Rosters and members may each come as a list, or by their ids. */
export function getBracketWinner(
  bracket: Bracket,
  rosters: readonly RosterRules[] | ById<RosterRules> | null | undefined,
  members: readonly MemberRules[] | ById<MemberRules> | null | undefined,
): BracketWinner {
  const rosterId = getTopThreeBracketWinner(bracket).firstPlaceRosterId;
  if (!rosterId) return {};
  // `Object.values` reads a list and a record by id alike.
  const roster = Object.values(rosters ?? {}).find(({ roster_id }) => roster_id === rosterId);
  if (!roster?.settings) return { roster_id: rosterId };
  const { wins, losses, ties } = roster.settings;
  // An owner who isn't among the members leaves the profile fields undefined, while the record
  // still shows.
  const { user_id, display_name, avatar } =
    Object.values(members ?? {}).find((member) => member.user_id === roster.owner_id) ?? {};
  return { roster_id: rosterId, wins, losses, ties, user_id, display_name, avatar };
}
