import { createReducer, domainActionTypes, resetOnLogout, type StateModule } from '@/core/store';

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
}

declare module '@/core/store/types' {
  interface RootState {
    branch: BranchState;
  }
}

export const branchActionTypes = domainActionTypes('branch', [
  'SET_REFERRING_BRANCH_DATA',
  'CLEAR_REFERRING_BRANCH_DATA',
]);
const types = branchActionTypes;

export const setReferringBranchData = (data: ReferringParams) => ({
  type: types.SET_REFERRING_BRANCH_DATA,
  data,
});

export const clearReferringBranchData = () => ({
  type: types.CLEAR_REFERRING_BRANCH_DATA,
});

const initialState: BranchState = { referringParams: {} };

const reducer = createReducer(initialState, {
  [types.SET_REFERRING_BRANCH_DATA]: ({ referringParams }, { data }) =>
    data && { referringParams: { ...referringParams, ...data } },
  [types.CLEAR_REFERRING_BRANCH_DATA]: () => initialState,
});

export const branchModule: StateModule<BranchState> = {
  actions: { setReferringBranchData, clearReferringBranchData },
  actionTypes: types,
  initialState,
  reducer: resetOnLogout(reducer, initialState),
  selectors: {},
};
