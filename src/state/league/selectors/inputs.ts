import type { RootState } from '@/core/store';
import type { ById } from '@/utils/records';
import type { League, LeagueUser, Matchup, Roster } from '../types';

/** Shared, so that a league that isn't loaded gives the same nothing every time. */
export const NONE: readonly never[] = [];
export const NO_ENTRIES: ById<never> = {};

export const selectLeague = ({ league }: RootState, leagueId: string): League | undefined =>
  league.leaguesMap[leagueId];

export const selectRosters = ({ league }: RootState, leagueId: string): readonly Roster[] =>
  league.rostersInLeague[leagueId] ?? NONE;

export const selectMembers = ({ league }: RootState, leagueId: string): readonly LeagueUser[] =>
  league.usersInLeague[leagueId] ?? NONE;

export const selectMembersById = ({ league }: RootState, leagueId: string): ById<LeagueUser> =>
  league.usersInLeagueMap[leagueId] ?? NO_ENTRIES;

export const selectWeek = ({ league }: RootState, leagueId: string, week: number): ById<Matchup> =>
  league.matchupsInLeagueMap[leagueId]?.[week] ?? NO_ENTRIES;

export const selectOwnUserId = ({ auth }: RootState) => auth.user?.user_id;
