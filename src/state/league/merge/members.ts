/*
 * Keeps a league's members in three forms: the list, the ids in the same order, and a map by user
 * id. Setting, merging and removing work out a new list and hand it to withMembers, which derives
 * the other two from it. A change that went round withMembers could leave the three out of step.
 */
import { indexBy, keepEqual, mergeRecord, withEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { LeagueUser } from '../types';

/**
 * Replaces the members of a league; who is in both lists keeps the fields that are not new. Every
 * league has members: an empty list is an answer that failed, and changes nothing.
 */
export function setMembers(
  state: LeagueState,
  leagueId: string,
  answers: readonly Partial<LeagueUser>[],
): LeagueState {
  if (!answers.length) return state;
  const held = state.usersInLeagueMap[leagueId];
  // Answers without a user_id are dropped, since the map couldn't file them.
  const members = answers
    .filter((answer) => answer?.user_id)
    .map((answer) => mergeRecord(held?.[answer.user_id as string], answer));
  return withMembers(state, leagueId, members);
}

/** Adds a member, or merges the returned fields into the held one. */
export function mergeMember(
  state: LeagueState,
  leagueId: string,
  answer: Partial<LeagueUser> | null | undefined,
): LeagueState {
  if (!answer?.user_id) return state;
  const members = state.usersInLeague[leagueId] ?? [];
  // The map is built from the very objects of the list, which is why the held member can be found
  // in the list by identity and replaced where it stands. A new member goes to the end.
  const held = state.usersInLeagueMap[leagueId]?.[answer.user_id];
  const merged = mergeRecord(held, answer);
  return withMembers(
    state,
    leagueId,
    held ? members.map((member) => (member === held ? merged : member)) : [...members, merged],
  );
}

export function mergeMembers(
  state: LeagueState,
  leagueId: string,
  answers: readonly Partial<LeagueUser>[],
): LeagueState {
  return answers.reduce<LeagueState>((next, answer) => mergeMember(next, leagueId, answer), state);
}

export function removeMember(
  state: LeagueState,
  leagueId: string,
  userId: string | undefined,
): LeagueState {
  const members = state.usersInLeague[leagueId] ?? [];
  return withMembers(
    state,
    leagueId,
    members.filter((member) => member.user_id !== userId),
  );
}

function withMembers(
  state: LeagueState,
  leagueId: string,
  members: readonly LeagueUser[],
): LeagueState {
  const list = keepEqual(state.usersInLeague[leagueId], members);
  if (list === state.usersInLeague[leagueId]) return state;
  // When a change touches other fields of a member, the ids come out equal and their old array is
  // kept.
  const ids = list.map((member) => member.user_id);
  return {
    ...state,
    usersInLeague: withEntry(state.usersInLeague, leagueId, list),
    userIdsInLeague: withEntry(
      state.userIdsInLeague,
      leagueId,
      keepEqual(state.userIdsInLeague[leagueId], ids),
    ),
    usersInLeagueMap: withEntry(
      state.usersInLeagueMap,
      leagueId,
      indexBy(list, (member) => member.user_id),
    ),
  };
}
