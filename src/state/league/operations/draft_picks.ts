import { serverOperation } from '@/core/store';
import * as requests from '../requests/draft_picks';
import { startupDraftRequest, supplementalDraftRequest } from '../requests/leagues';
import { reloadLeague, reloadLeagueList } from './reloads';
import { getLeagueDraftPicks } from './transaction_lists';

/** Who held which pick of one draft: `getDraftPickTrades` reads it. The league's own rows stay. */
export const getLeagueDraftPicksByDraft = (leagueId: string, draftId: string) =>
  serverOperation({
    request: () => requests.draftPicksByDraftRequest({ draft_id: draftId }),
    completed: (rosterDraftPicks = []) => ({
      type: 'league/GET_LEAGUE_DRAFT_PICKS_COMPLETED',
      leagueId,
      draftId,
      rosterDraftPicks,
    }),
    failed: { type: 'league/GET_LEAGUE_DRAFT_PICKS_ERROR' },
  });

/** A commissioner moves a pick, written as by `formatPickTrade`. */
export const assignRosterDraftPick = (leagueId: string, draftPick: string) =>
  serverOperation({
    request: () => requests.assignPickRequest({ league_id: leagueId, draft_pick: draftPick }),
    completed: () => ({ type: 'league/ASSIGN_ROSTER_DRAFT_PICK_COMPLETED', leagueId }),
    failed: { type: 'league/ASSIGN_ROSTER_DRAFT_PICK_ERROR' },
    reload: getLeagueDraftPicks(leagueId),
  });

/** A commissioner gives a pick back to the roster that it began with. */
export const unassignRosterDraftPick = (
  leagueId: string,
  rosterId: number,
  season: string,
  round: number,
) =>
  serverOperation({
    request: () =>
      requests.unassignPickRequest({ league_id: leagueId, roster_id: rosterId, season, round }),
    completed: () => ({ type: 'league/UNASSIGN_ROSTER_DRAFT_PICK_COMPLETED', leagueId }),
    failed: { type: 'league/UNASSIGN_ROSTER_DRAFT_PICK_ERROR' },
    reload: getLeagueDraftPicks(leagueId),
  });

/** One more draft in the same season; the teams keep their players. */
export const createSupplementalDraft = (leagueId: string) =>
  serverOperation({
    request: () => supplementalDraftRequest({ league_id: leagueId }),
    completed: (league) =>
      league && {
        type: 'league/CREATE_SUPPLEMENTAL_DRAFT_COMPLETED',
        leagueId: league.league_id,
        previousLeagueId: league.previous_league_id,
        draftId: league.draft_id,
        status: league.status,
      },
    failed: { type: 'league/CREATE_SUPPLEMENTAL_DRAFT_ERROR' },
    reload: reloadLeague(leagueId),
  });

/** Empties every team, to be drafted anew. */
export const resetToStartupDraft = (leagueId: string) =>
  serverOperation({
    request: () => startupDraftRequest({ league_id: leagueId }),
    completed: (league) => league && { type: 'league/RESET_TO_STARTUP_DRAFT_COMPLETE', league },
    failed: { type: 'league/RESET_TO_STARTUP_DRAFT_ERROR' },
    reload: reloadLeagueList(),
  });
