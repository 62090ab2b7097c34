import { getChangelogVersion } from '@/core/changelog';
import { createReducer } from '@/core/store';
import type { User } from '@/state/auth';
import { COUNTERS, DISMISSABLE, FLAG_MAPS, FLAGS, TABS_WITH_TOOLTIPS } from './fields';
import type { NativePopupState } from './types';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'native_popup/SET_FIELDS': { fields: Partial<NativePopupState> };
  }
}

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

export const initialState: NativePopupState = {
  ...fill(FLAGS, no),
  ...fill(COUNTERS, zero),
  ...initialAccountRecords,
  dismissedMap: fill(DISMISSABLE, no),
  tabTooltipCounter: fill(TABS_WITH_TOOLTIPS, zero),
  playerLeaderboardSort: 'ppr',
  bracketPromotionLastTimeShown: null,
  hasSeenMlbPromoBySeason: 2020,
};

/** Whoever knows the app from elsewhere is not shown around again. */
const skipIntroductions = (
  { dismissedMap, tabTooltipCounter }: typeof initialState,
  user?: User,
) =>
  user?.metadata?.onboarding === 'done'
    ? {
        dismissedMap: {
          ...dismissedMap,
          hasSeenTabTutorial: true,
          leagueSwipeTutorial: true,
          matchupSwipeTutorial: true,
        },
        // One step past the hints about direct messages.
        tabTooltipCounter: { ...tabTooltipCounter, fantasy: 1, global: 3 },
        changelogVersionSeen: getChangelogVersion(),
      }
    : undefined;

/** What has been shown on this device, so that it is not shown again. */
export const reducer = createReducer(initialState, {
  'native_popup/SET_FIELDS': (_state, { fields }) => fields,
  'auth/LOGIN_COMPLETED': (state, { user }) => skipIntroductions(state, user),
  DEV_AUTH_SET: (state, { data }) => skipIntroductions(state, data.user),
  'auth/LOGOUT_COMPLETED': () => initialAccountRecords,
});
