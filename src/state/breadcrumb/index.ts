import { storeAction } from '@/core/store';

export type { BreadcrumbState } from './reducer';

export const joinedFromLeagueInvite = (leagueId?: string) =>
  storeAction({ type: 'breadcrumb/JOINED_FROM_LEAGUE_INVITE', leagueId });

export const resetJoinedFromLeagueInvite = (leagueId?: string) =>
  storeAction({ type: 'breadcrumb/RESET_JOINED_FROM_LEAGUE_INVITE', leagueId });
