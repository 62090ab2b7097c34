/*
 * Holds what minis need from the app: users, draft picks, the developer's connection, and the
 * user's choices about minis. Handlers return only the fields that change, or undefined to leave
 * the slice as it is. Besides its own actions it listens to those of leagues and drafts, so data
 * loaded elsewhere in the app reaches minis without another fetch.
 */
import type { MiniManifest } from '@/core/services';
import { type Change, createReducer } from '@/core/store';
import type { DraftPick } from '@/rules/draft';
import { type ById, indexBy, mergeRecord, withEntry } from '@/utils/records';

export interface MiniUser {
  /**
   * Also the key under which the user is filed in userMap.
   */
  user_id: string;
  /** Only of users who were fetched for a mini. */
  username?: string;
  display_name?: string;
  avatar?: string | null;
}

/**
 * The manifest type is joined with an id because the version map gives the id as a key, outside
 * the manifest.
 */
export type Mini = MiniManifest & { id: string };

/** The developer's machine that is connected, and the mini that it serves. */
export interface MiniClientData {
  ip?: string;
  mini?: MiniManifest;
}

/** Entitlement → true, for those that the user has granted. */
export type Entitlements = Readonly<Record<string, boolean>>;

export interface MiniState {
  userMap: ById<MiniUser>;
  /**
   * Draft id → its picks, replaced as a whole by each new answer.
   */
  draftPicksInDraftMap: ById<readonly DraftPick[]>;
  overlayVisible: boolean;
  /** Of the developer's server. */
  hostIP: string;
  clientData: MiniClientData | null;
  dropdownLeagueId: string | null;
  /** Mini id → the `notificationVersion` that the user has seen. */
  viewedMiniVersions: ById<number>;
  /** Mini id → true, for those that the user keeps at hand. */
  savedMinis: ById<boolean>;
  /**
   * Null until the first toggle, which makes it true. While no switch is stored, null lets
   * getEnvironment fall back on the configured default; a stored switch wins over both.
   */
  useTestCDN: boolean | null;
  /**
   * Keyed as approvals does it: a mini from a developer's machine is filed under "developer/" and
   * its id, a published one under its id alone.
   */
  approvedEntitlements: ById<Entitlements>;
}

/**
 * Adds this slice and its actions to the store's own interfaces, so that dispatches and selectors
 * are type-checked. It has no effect at run time.
 */
declare module '@/core/store/types' {
  interface RootState {
    mini: MiniState;
  }
  interface ActionPayloads {
    'mini/FETCH_USER_COMPLETED': MiniUser;
    'mini/FETCH_DRAFT_PICKS_COMPLETED': { draftId: string; draftPicks: readonly DraftPick[] };
    'mini/SET_HOST_IP': { hostIP: string };
    'mini/SET_CLIENT_DATA': { clientData: MiniClientData | null };
    'mini/TOGGLE_OVERLAY_VISIBLE': object;
    'mini/SET_DROPDOWN_LEAGUE_ID': { leagueId: string | null };
    'mini/VIEW_MINIS': { minis: readonly Mini[] };
    'mini/SAVE_MINI': { miniId: string; isSaved: boolean };
    'mini/TOGGLE_MINI_TEST_CDN': object;
    'mini/SET_ENTITLEMENTS': { miniId: string; entitlements: Entitlements };
  }
}

const initialState: MiniState = {
  userMap: {},
  draftPicksInDraftMap: {},
  overlayVisible: false,
  hostIP: '',
  clientData: null,
  dropdownLeagueId: null,
  viewedMiniVersions: {},
  savedMinis: {},
  useTestCDN: null,
  approvedEntitlements: {},
};

const takeUsers = ({ userMap }: MiniState, users: MiniUser[]) => ({
  userMap: mergeRecord(
    userMap,
    indexBy(users, (user) => user.user_id),
  ),
});

/**
 * The league actions may come without users, which then adds none. Only three fields are copied,
 * so a username never enters the slice from a member list.
 */
const takeMembers = (state: MiniState, { users = [] }: { users?: readonly MiniUser[] }) =>
  takeUsers(
    state,
    users.map(({ user_id, display_name, avatar }) => ({ user_id, display_name, avatar })),
  );

/**
 * Serves the draft action too, which calls it only when the draft came with its picks. Without
 * that condition the default empty list would wipe out picks already held. Empty slots are dropped
 * there before the list is stored.
 */
const takePicks: Change<MiniState, 'mini/FETCH_DRAFT_PICKS_COMPLETED'> = (state, action) => ({
  draftPicksInDraftMap: withEntry(state.draftPicksInDraftMap, action.draftId, action.draftPicks),
});

export const reducer = createReducer(initialState, {
  'mini/FETCH_USER_COMPLETED': (state, { user_id, username, display_name, avatar }) =>
    takeUsers(state, [{ user_id, username, display_name, avatar }]),
  'league/GET_LEAGUE_DETAIL_DATA_COMPLETED': takeMembers,
  'league/GET_LEAGUE_USERS_COMPLETED': takeMembers,

  'mini/FETCH_DRAFT_PICKS_COMPLETED': takePicks,
  'draft/GET_DRAFT_COMPLETED': (state, { draft: { draft_id, draftPicks = [] }, withPicks }) =>
    withPicks
      ? takePicks(state, { draftId: draft_id, draftPicks: draftPicks.filter((pick) => !!pick) })
      : undefined,

  'mini/SET_HOST_IP': (_, { hostIP }) => ({ hostIP }),
  'mini/SET_CLIENT_DATA': (_, { clientData }) => ({ clientData }),
  'mini/SET_DROPDOWN_LEAGUE_ID': (_, { leagueId }) => ({ dropdownLeagueId: leagueId }),
  'mini/TOGGLE_OVERLAY_VISIBLE': (state) => ({ overlayVisible: !state.overlayVisible }),
  'mini/TOGGLE_MINI_TEST_CDN': (state) => ({ useTestCDN: !state.useTestCDN }),
  'mini/VIEW_MINIS': (state, { minis }) => ({
    viewedMiniVersions: mergeRecord(
      state.viewedMiniVersions,
      Object.fromEntries(minis.map((mini) => [mini.id, mini.notificationVersion])),
    ),
  }),
  'mini/SAVE_MINI': (state, { miniId, isSaved }) => ({
    savedMinis: withEntry(state.savedMinis, miniId, isSaved),
  }),
  'mini/SET_ENTITLEMENTS': (state, { miniId, entitlements }) => ({
    approvedEntitlements: withEntry(state.approvedEntitlements, miniId, entitlements),
  }),
});
