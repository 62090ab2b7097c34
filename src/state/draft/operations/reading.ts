/*
 * Reads drafts into the store: one draft with its board and users, a league's drafts, a user's
 * drafts by season or status, and a user's mocks of a league. getDraft also serves as the reload
 * after other operations, and it turns an answer without a usable board into an error. Lists
 * default to empty arrays. getDraftCurrentPickNumber differs from the rest: it reads the store at
 * once and sends nothing.
 */
import { type CacheTimes, cachedQuery, prepareQuery, sendQuery } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { type DraftStatus, getDraftSize } from '@/rules/draft';
import { layOutPicks } from '../merge';
import * as requests from '../requests';

const NO_BOARD = 'Missing draft settings teams or draft settings rounds';

export const getDraft = (sport: string, draftId: string, withPicks = false) =>
  serverOperation({
    request: async () => {
      // The draft is checked inside the request, so that a missing board reaches serverOperation
      // as errors in the answer and not as a good draft with nothing to lay out.
      const answer = await sendQuery('get_draft', requests.draftFields(sport, draftId, withPicks));
      // A size of 0 picks, as when teams or rounds are missing, is treated as having no board. The
      // Set removes repeats: errors ['x', 'x'] become ['x', NO_BOARD], and undefined errors become
      // [NO_BOARD].
      const hasBoard = getDraftSize(answer.data?.draft).picks > 0;
      // Each of the fields is refused for the same reason.
      return hasBoard ? answer : { ...answer, errors: [...new Set(answer.errors), NO_BOARD] };
    },
    // Picks that were not asked for and picks not yet made both give an empty layout, so withPicks
    // goes along in the action to tell the two apart.
    completed: (data) =>
      data?.draft && {
        type: 'draft/GET_DRAFT_COMPLETED',
        draft: {
          ...data.draft,
          draftPicks: layOutPicks(data.draft, data.picks ?? []),
          usersInDraft: data.users ?? [],
        },
        withPicks,
      },
    failed: { type: 'draft/GET_DRAFT_ERROR' },
  });

/**
 * The league id is part of the query key, which keeps the cached lists of different leagues apart.
 */
export const getDraftsByLeagueId = (leagueId: string, times?: CacheTimes) =>
  cachedQuery({
    query: prepareQuery('drafts_by_league_id', { drafts: requests.leagueDraftsField(leagueId) }),
    queryKey: ['drafts_by_league_id', leagueId],
    ...times,
    completed: ({ drafts = [] }) => ({
      type: 'draft/GET_DRAFTS_BY_LEAGUE_COMPLETED',
      leagueId,
      drafts,
    }),
    failed: { type: 'draft/GET_DRAFTS_BY_LEAGUE_ERROR' },
  });

export const getUserDrafts = (sport: string, seasonType: string, season: string) =>
  serverOperation({
    request: () => requests.userDraftsRequest({ sport, season_type: seasonType, season }),
    completed: (drafts = []) => ({ type: 'draft/GET_USER_DRAFTS_COMPLETED', sport, drafts }),
    failed: { type: 'draft/GET_USER_DRAFTS_ERROR' },
  });

/** The drafts come grouped in the order of the statuses. */
export function getUserDraftsByStatus(
  sport: string,
  seasonType: string,
  season: string,
  statuses: readonly DraftStatus[],
) {
  // Each status serves as the name of its field in the query, so a status given twice is asked for
  // once.
  const fieldOf = (status: string) =>
    [
      status,
      requests.draftsOfStatusField({ sport, season_type: seasonType, season }, status),
    ] as const;
  return serverOperation({
    request: () => sendQuery('user_drafts_by_status', Object.fromEntries(statuses.map(fieldOf))),
    // One status may come back as null while others hold drafts; it then adds nothing to the
    // joined list.
    completed: (lists = {}) => ({
      type: 'draft/GET_USER_DRAFTS_COMPLETED',
      sport,
      drafts: Object.values(lists).flatMap((list) => list ?? []),
    }),
    failed: { type: 'draft/GET_USER_DRAFTS_ERROR' },
  });
}

const getLeagueMocks = (leagueId: string) =>
  serverOperation({
    request: () => requests.leagueMocksRequest({ league_id: leagueId }),
    completed: (drafts = []) => ({ type: 'draft/GET_USER_LEAGUE_MOCKS', drafts }),
    failed: { type: 'draft/GET_USER_LEAGUE_MOCKS_ERROR' },
  });

/** The user's mock drafts of a league. */
export const userLeagueMocksArray =
  (
    leagueId: string | undefined,
  ): Operation<Promise<Awaited<ReturnType<ReturnType<typeof getLeagueMocks>>> | undefined>> =>
  async (dispatch) =>
    leagueId ? dispatch(getLeagueMocks(leagueId)) : undefined;

/**
 * A pick number of 0 is returned as undefined, the same as for a draft the store does not hold.
 */
export const getDraftCurrentPickNumber =
  (draftId: string): Operation<{ currentPickNumber?: number }> =>
  (_dispatch, getState) => ({
    currentPickNumber: getState().draft.draftsMap[draftId]?.currentPickNumber || undefined,
  });
