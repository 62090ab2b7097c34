import { createReducer } from '@/core/store';

/** What the link that opened the app says, until somebody has acted on it. */
export interface ReferringParams {
  type?:
    | 'channel_invite'
    | 'draft_invite'
    | 'league_invite'
    | 'picks_invite'
    | 'friend_invite'
    | 'deep_link_league_invite_code'
    | 'conversion_deep_link';
  code?: string;
  deep_link_screen?: string;
  [parameter: string]: unknown;
}

export interface BranchState {
  referringParams: ReferringParams;
  /** The contest whose rules the user has agreed to, until its invitation is taken up. */
  acceptedRulesOf: string | null;
  /** The user came in through an invitation to the picks. */
  isPicksInvite: boolean;
  /** An invitation and a query that were set by hand. */
  data: ReferringParams | null;
  queryData: ReferringParams | null;
}

declare module '@/core/store/types' {
  interface RootState {
    branch: BranchState;
  }
  interface ActionPayloads {
    'branch/SET_REFERRING_BRANCH_DATA': { data?: ReferringParams };
    'branch/CLEAR_REFERRING_BRANCH_DATA': object;
    'branch/CLEAR_CODE': object;
    'branch/ACCEPT_RULES': { leagueId: string };
    'branch/SET_IS_PICKS_INVITE': { isPicksInvite: boolean };
    'branch/MANUAL_SET_INVITE_DATA': { data: ReferringParams };
    'branch/CLEAR_BRANCH_DATA': object;
    'branch/MANUAL_SET_QUERY_DATA': { data: ReferringParams };
  }
}

export const initialState: BranchState = {
  referringParams: {},
  acceptedRulesOf: null,
  isPicksInvite: false,
  data: null,
  queryData: null,
};

export const reducer = createReducer(initialState, {
  'branch/SET_REFERRING_BRANCH_DATA': ({ referringParams }, { data }) =>
    data && { referringParams: { ...referringParams, ...data } },
  'branch/CLEAR_REFERRING_BRANCH_DATA': () => ({
    referringParams: initialState.referringParams,
    acceptedRulesOf: null,
  }),
  'branch/CLEAR_CODE': ({ referringParams }) =>
    referringParams.code ? { referringParams: { ...referringParams, code: undefined } } : undefined,
  'branch/ACCEPT_RULES': (_, { leagueId }) => ({ acceptedRulesOf: leagueId }),
  'branch/SET_IS_PICKS_INVITE': (_, { isPicksInvite }) => ({ isPicksInvite }),
  'branch/MANUAL_SET_INVITE_DATA': (_, { data }) => ({ data }),
  'branch/CLEAR_BRANCH_DATA': () => ({ data: null }),
  'branch/MANUAL_SET_QUERY_DATA': (_, { data }) => ({ queryData: data }),
});
