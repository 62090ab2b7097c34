/*
 * Creates, copies and deletes drafts. newDraft and newMockFromLeague turn their arguments into a
 * Plan, createDraft pairs it with the operation that sends it, and makeDraft gives makeOnce the
 * means to recognise the result among the drafts in the store. For a league reset, or a copy of a
 * draft the store does not hold, sendingOnce wraps the dispatch instead. The plan also decides
 * which list is read again, so the same fields steer the request, the reload and the search.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { sendingOnce } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { type Draft, type DraftType, getDefaultAuctionBudget } from '@/rules/draft';
import { type Made, makeOnce } from '@/state/make_once';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import { layOutPicks } from '../merge';
import * as requests from '../requests';
import { selectOwnDraftUser } from '../selectors/people';
import { getDraftsByLeagueId, getUserDrafts, userLeagueMocksArray } from './reading';

type Counts = Readonly<Record<string, number>>;
type Creation = Operation<Promise<Made<{ draft: Draft }>>>;

const STARTING_BY_THEMSELVES = ['lcs', 'lec', 'lck'];

/**
 * Flattens a map into prefixed, lower-case keys and drops an entry whose key is empty:
 * withPrefix('slots_', { QB: 1, '': 2 }) gives { slots_qb: 1 }. Keys that differ only in case fall
 * together, and the later count wins.
 */
const withPrefix = (prefix: string, counts: Counts = {}) =>
  Object.fromEntries(
    Object.entries(counts).flatMap(([key, count]) =>
      key ? [[`${prefix}${key.toLowerCase()}`, count]] : [],
    ),
  );

/**
 * A league's own draft has league_id at the top level, while a mock of a league carries it inside
 * metadata. The reload and the search below both rely on that difference.
 */
type Plan = Pick<Draft, 'sport' | 'type' | 'season' | 'season_type' | 'settings' | 'metadata'> &
  Pick<requests.NewDraftArgs, 'league_id' | 'reset_league_draft'>;

/**
 * The top-level league id is tested first, so a plan holding both ids reads the league's drafts
 * and not its mocks. With neither id, the user's drafts of that sport and season are read.
 */
function reloadListOf({ league_id, metadata, sport, season_type, season }: Plan) {
  if (league_id) return getDraftsByLeagueId(league_id);
  if (metadata?.league_id) return userLeagueMocksArray(metadata.league_id);
  return getUserDrafts(sport, season_type, season);
}

/** Finds a new draft by what it has of its plan. */
const makeDraft =
  (wish: { name: string; details?: string }, plan: Plan, send: Creation): Creation =>
  (dispatch, getState) => {
    const { sport, type, season, metadata } = plan;
    // Name, team count and settings are not compared, so another draft of the same sport, type,
    // season and league matches too. The ?? undefined is needed because a null league_id would not
    // be === to the undefined of a plan without a league.
    const isSuch = (draft: Draft) =>
      draft.sport === sport &&
      draft.type === type &&
      draft.season === season &&
      (draft.league_id ?? undefined) === plan.league_id &&
      draft.metadata?.league_id === metadata?.league_id;
    return dispatch(
      makeOnce({
        ...wish,
        question: 'Your new draft may still be on its way. Create another?',
        makes: 'draft',
        id: 'draft_id',
        // Calls getState each time it is run, so drafts that the reload has brought into the store
        // are found; a list taken beforehand would miss them.
        list: () => Object.values(getState().draft.draftsMap).filter(isSuch),
        reload: reloadListOf(plan),
        make: () => dispatch(send),
      }),
    );
  };

const sendDraft =
  (plan: Plan, source?: string): Creation =>
  (dispatch, getState) => {
    // These two maps are split off because they travel as encoded key-value lists; the remaining
    // fields go into the request unchanged.
    const { settings, metadata, ...args } = plan;
    const creator = selectOwnDraftUser(getState());
    const request = async () => {
      const answer = await requests.createDraftRequest({
        ...args,
        ...encodeKeyValueLists('settings', settings),
        ...encodeKeyValueLists('metadata', metadata),
      });
      AnalyticsTracker.trackDraftboardCreate(source);
      AnalyticsTracker.branch_trackDraftboardCreate();
      AnalyticsTracker.fb_trackDraftboardCreate();
      return answer;
    };
    return dispatch(
      serverOperation({
        request,
        // The fields added here come after the spread and so win over fields of the same name in
        // the answer. The board starts with no picks made, at pick 1, and the creator is its one
        // user, or nobody when the store knows no own user.
        completed: (draft) =>
          draft && {
            type: 'draft/NEW_DRAFT_COMPLETED',
            draft: {
              ...draft,
              draftPicks: layOutPicks(draft, []),
              usersInDraft: creator ? [{ ...creator, user_is_bot: false }] : [],
              currentPickNumber: 1,
            },
          },
        failed: { type: 'draft/NEW_DRAFT_ERROR' },
        reload: reloadListOf(plan),
      }),
    );
  };

const createDraft = (plan: Plan, source?: string): Creation => {
  const send = sendDraft(plan, source);
  // A league that begins anew twice has one draft all the same.
  if (plan.reset_league_draft) return (dispatch) => sendingOnce(() => dispatch(send));
  // The name holds just the league id, so wishes for different drafts can share it; the serialised
  // plan in details is what tells them apart.
  const wish = { name: `draft of ${plan.league_id}`, details: JSON.stringify(plan) };
  return makeDraft(wish, plan, send);
};

export interface NewDraft {
  sport: string;
  type: DraftType;
  teams: number;
  rounds: number;
  /** Position → how many slots of it there are. */
  slots?: Counts;
  scoringType?: string;
  seasonType: string;
  season: string;
  pickTimer?: number;
  name?: string;
  description?: string;
  /** Makes it that league's draft; without one it is a mock draft. */
  leagueId?: string;
  /** Also when the league's draft has begun: its picks are taken back. */
  resetLeagueDraft?: boolean;
  /**
   * Sets the metadata type to 'live'; false and missing both leave that type undefined.
   */
  live?: boolean;
  positionLimits?: Counts;
  nominationTimer?: number;
}

/**
 * With || a timer of 0 or an empty league id becomes undefined, while ?? keeps an empty name. The
 * budget is set for auctions alone. autostart is a number: 'lck' is in the list and gives 1, a
 * sport outside it gives 0.
 */
export const newDraft = ({ sport, type, season, teams, rounds, ...wish }: NewDraft) =>
  createDraft({
    sport,
    type,
    season,
    season_type: wish.seasonType,
    league_id: wish.leagueId || undefined,
    reset_league_draft: wish.resetLeagueDraft || undefined,
    settings: {
      teams,
      rounds,
      budget: type === 'auction' ? getDefaultAuctionBudget() : undefined,
      pick_timer: wish.pickTimer || undefined,
      nomination_timer: wish.nominationTimer || undefined,
      cpu_autopick: 1,
      autostart: Number(STARTING_BY_THEMSELVES.includes(sport)),
      ...withPrefix('slots_', wish.slots),
      ...withPrefix('position_limit_', wish.positionLimits),
    },
    metadata: {
      scoring_type: wish.scoringType,
      name: wish.name ?? '',
      description: wish.description ?? '',
      type: wish.live ? 'live' : undefined,
    },
  });

/** A rehearsal of a league's draft, with its settings and its traded picks. */
export const newMockFromLeague = (
  sport: string,
  type: DraftType,
  seasonType: string,
  season: string,
  leagueId: string,
  { settings, metadata }: Pick<Draft, 'settings' | 'metadata'>,
) =>
  createDraft(
    {
      sport,
      type,
      season,
      season_type: seasonType,
      settings: { ...settings, cpu_autopick: 1 },
      metadata: { ...metadata, type: 'league_mock', league_id: leagueId, mock_traded_picks: 'on' },
    },
    'league_mock',
  );

const reloadOwnList =
  (draftId: string): Operation<Promise<{ errors?: string[] }>> =>
  async (dispatch, getState) => {
    // The draft is looked up when the reload runs, since its sport and season say which list to
    // read. Once it has left the store, nothing is sent and an empty errors list is returned.
    const held = getState().draft.draftsMap[draftId];
    if (!held) return { errors: [] };
    return dispatch(getUserDrafts(held.sport, held.season_type, held.season));
  };

export const cloneDraft =
  (sport: string, draftId: string): Creation =>
  (dispatch, getState) => {
    const send = serverOperation({
      start: { type: 'draft/CLONE_DRAFT', draftId },
      request: () => requests.cloneRequest({ sport, draft_id: draftId }),
      completed: (draft) => draft && { type: 'draft/CLONE_DRAFT_COMPLETED', draft },
      failed: { type: 'draft/CLONE_DRAFT_ERROR' },
      reload: reloadOwnList(draftId),
    });
    const held = getState().draft.draftsMap[draftId];
    // Without the held draft there is no type, season or metadata to search by, so the copy cannot
    // go through makeDraft.
    if (!held) return sendingOnce(() => dispatch(send));
    const { type, season, season_type, metadata } = held;
    // The plan serves the search and the reload here, not the request: cloneRequest gets just the
    // sport and the id. It has no league_id, so a copy is looked for among drafts without a
    // top-level league.
    const plan = { sport, type, season, season_type, metadata };
    return dispatch(makeDraft({ name: `copy of ${draftId}` }, plan, send));
  };

/**
 * Takes draftId before sport, the reverse of cloneDraft; both are strings, so a swap compiles.
 */
export const deleteDraft = (draftId: string, sport: string) =>
  serverOperation({
    start: { type: 'draft/DELETE_DRAFT', draftId },
    request: () => requests.deleteRequest({ sport, draft_id: draftId }),
    completed: (draft) => draft && { type: 'draft/DELETE_DRAFT_COMPLETED', draft },
    failed: { type: 'draft/DELETE_DRAFT_ERROR' },
    reload: reloadOwnList(draftId),
  });
