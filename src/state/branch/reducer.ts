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
}

declare module '@/core/store/types' {
  interface RootState {
    branch: BranchState;
  }
  interface ActionPayloads {
    'branch/SET_REFERRING_BRANCH_DATA': { data: ReferringParams };
    'branch/CLEAR_REFERRING_BRANCH_DATA': object;
  }
}

export const initialState: BranchState = { referringParams: {} };

export const reducer = createReducer(initialState, {
  'branch/SET_REFERRING_BRANCH_DATA': ({ referringParams }, { data }) =>
    data && { referringParams: { ...referringParams, ...data } },
  'branch/CLEAR_REFERRING_BRANCH_DATA': () => initialState,
});
