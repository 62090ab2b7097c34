/*
 * Supplies the route parameters with which a tour opens the profile screens, joined with the
 * samples of the wallet and its limits. Some are fixed values, while others are looked up in the
 * demo's store when the sample is asked for.
 */
import { responsibleGamingSamples } from '@/features/wallet/limits/screens.tour';
import { walletSamples } from '@/features/wallet/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { CHANNEL_ID, getMetadataForChannels, myChannels } from '@/state/channel';
import { getHasBanPermission } from '@/state/role';
import { queryUsers } from '@/state/user';
import type { ProfileScreensInterface } from './screens';

/**
 * Takes a name now and returns the function that searches when the demo runs. The first match is
 * used, so the name should be distinctive.
 */
const person =
  (name: string) =>
  async ({ dispatch }: Demo) => {
    const found = await dispatch(queryUsers(name));
    return { userId: found.errors ? '' : found.users[0].user_id };
  };

/** As a moderator sees them. */
const inChannel = (name: string) => async (demo: Demo) => {
  // Channels come first, then their metadata, and the state is read after both so that the
  // permission check sees them.
  await demo.dispatch(myChannels());
  await demo.dispatch(getMetadataForChannels());
  const state = demo.getState();
  const channelId = state.channel.channels.find((id) => getHasBanPermission(state, id));
  return { ...(await person(name)(demo)), channelId };
};

/**
 * A screen with several samples has them under names of their own. `satisfies` checks the keys and
 * parameters against the declared screens while keeping the exact type.
 */
export const profileSamples = {
  ...responsibleGamingSamples,
  ...walletSamples,
  AccountSettingsLeagueAlertScreen: inLeague(),
  AccountSettingsChannelAlertScreen: () => ({ channelId: CHANNEL_ID.ALERT }),
  AccountSettingsPhoneEmailScreen: {
    email: () => ({ type: 'email', email: 'ada@example.com' }),
    phone: () => ({ type: 'phone' }),
  },
  AccountSettingsPhoneEmailVerifyScreen: () => ({ email: 'ada.marlow@example.com' }),
  UserProfileScreen: {
    own: ({ userId }) => ({ userId }),
    friend: person('ben'),
    stranger: person('edgar'),
    member: inChannel('elena'),
  },
} satisfies TourSamples<typeof ProfileScreensInterface>;
