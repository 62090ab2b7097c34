/*
 * Prepares the params that the conversation screens are shown with in a tour, some of them by
 * asking through the demo's store first.
 */
import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { type DmType, listDms } from '@/state/dm';
import { queryUsers } from '@/state/user';
import type { conversationScreens } from './screens';

/** One of the demo user's conversations. */
export const conversationOf =
  (type: DmType) =>
  async ({ dispatch, getState }: Demo) => {
    // Has to finish first, because the lookup below reads what the store holds.
    await dispatch(listDms());
    const dm = Object.values(getState().dm.dmsMap).find((one) => one.dm_type === type);
    return { dmId: dm?.dm_id ?? '' };
  };

/**
 * Takes the first match at most. If the answer has no users, `selectedUsers` is undefined.
 */
const writingTo =
  (name: string) =>
  async ({ dispatch }: Demo) => ({
    selectedUsers: (await dispatch(queryUsers(name))).users?.slice(0, 1),
  });

export const leagueDmSamples = { LeagueDmScreen: inLeague(), LeagueDmCreationScreen: inLeague() };

/**
 * `satisfies` checks the samples against the declared screens, yet keeps their own narrower types.
 */
export const conversationSamples = {
  ...leagueDmSamples,
  DmCreateModalScreen: { nobody: () => ({}), known: writingTo('ben'), new: writingTo('edgar') },
  DmSettingsScreen: { single: conversationOf('single'), group: conversationOf('group') },
} satisfies TourSamples<typeof conversationScreens>;
