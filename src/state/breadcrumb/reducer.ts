/*
 * Remembers by league id whether the user joined through an invitation. Both actions share one
 * handler factory and differ only in the flag it writes.
 */
import { type Change, createReducer } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';

export interface BreadcrumbState {
  /** Leagues joined by a link, until analytics know whether that filled them. */
  joinedFromLeagueInviteMap: ById<boolean>;
}

declare module '@/core/store/types' {
  interface RootState {
    breadcrumb: BreadcrumbState;
  }
  interface ActionPayloads {
    'breadcrumb/JOINED_FROM_LEAGUE_INVITE': { leagueId?: string };
    'breadcrumb/RESET_JOINED_FROM_LEAGUE_INVITE': { leagueId?: string };
  }
}

export const initialState: BreadcrumbState = { joinedFromLeagueInviteMap: {} };

/**
 * Typed for the join action, but it serves the reset too because their payloads have the same
 * shape. A reset passes false as the entry's value, so readers should test the value, not the
 * key's presence.
 */
const mark =
  (isJoined: boolean): Change<BreadcrumbState, 'breadcrumb/JOINED_FROM_LEAGUE_INVITE'> =>
  ({ joinedFromLeagueInviteMap: joined }, { leagueId }) =>
    leagueId ? { joinedFromLeagueInviteMap: withEntry(joined, leagueId, isJoined) } : undefined;

export const reducer = createReducer(initialState, {
  'breadcrumb/JOINED_FROM_LEAGUE_INVITE': mark(true),
  'breadcrumb/RESET_JOINED_FROM_LEAGUE_INVITE': mark(false),
});
