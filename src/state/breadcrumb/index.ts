/*
 * Marks a league as joined through an invitation, or withdraws the mark; without an id the reducer
 * changes nothing.
 */
import { storeAction } from '@/core/store';

export const joinedFromLeagueInvite = (leagueId?: string) =>
  storeAction({ type: 'breadcrumb/JOINED_FROM_LEAGUE_INVITE', leagueId });

export const resetJoinedFromLeagueInvite = (leagueId?: string) =>
  storeAction({ type: 'breadcrumb/RESET_JOINED_FROM_LEAGUE_INVITE', leagueId });
