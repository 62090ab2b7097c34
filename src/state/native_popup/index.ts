import { createReducer, type StateModule } from '@/core/store';
import { authActionTypes } from '@/state/auth/action_types';
import * as ownActions from './actions';
import { nativePopupActionTypes } from './change';
import { COUNTERS, DISMISSABLE, FLAG_MAPS, FLAGS, TABS_WITH_TOOLTIPS } from './fields';
import * as flagActions from './flag_actions';
import * as selectors from './selectors';
import type { NativePopupState } from './types';

export * from './actions';
export { nativePopupActionTypes } from './change';
export * from './flag_actions';
export * from './selectors';
export type * from './types';

const fill = <Key extends string, Value>(keys: readonly Key[], makeValue: () => Value) =>
  Object.fromEntries(keys.map((key) => [key, makeValue()])) as Record<Key, Value>;

const no = () => false as boolean;
const zero = () => 0 as number;

/** Names leagues, players, messages and promotions of one account, and goes with it. */
const initialAccountRecords = {
  ...fill(FLAG_MAPS, (): Record<string, boolean> => ({})),
  playerNewsLastRead: {},
  lastSeenNewSeasonPromo: {},
  mentionMessageIdLastDismissed: '',
  createLeagueIdsSeen: [],
};

const initialState: NativePopupState = {
  ...fill(FLAGS, no),
  ...fill(COUNTERS, zero),
  ...initialAccountRecords,
  dismissedMap: fill(DISMISSABLE, no),
  tabTooltipCounter: fill(TABS_WITH_TOOLTIPS, zero),
  playerLeaderboardSort: 'ppr',
  bracketPromotionLastTimeShown: null,
  hasSeenMlbPromoBySeason: 2020,
};

const { motivationCreated: _, ...actions } = ownActions;

/** What has been shown on this device, so that it is not shown again. */
export const nativePopupModule: StateModule<NativePopupState> = {
  actions: { ...actions, ...flagActions },
  actionTypes: nativePopupActionTypes,
  initialState,
  reducer: createReducer(initialState, {
    [nativePopupActionTypes.SET_FIELDS]: (_state, { fields }) => fields,
    [authActionTypes.LOGOUT_COMPLETED]: () => initialAccountRecords,
  }),
  selectors: { ...selectors },
};
