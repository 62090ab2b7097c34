import type { Demo, TourSamples } from '@/navigation';
import { queryUsers } from '@/state/user';
import type { ProfileScreensInterface } from './screens';

const person =
  (name: string) =>
  async ({ dispatch }: Demo) => {
    const found = await dispatch(queryUsers(name));
    return { userId: found.errors ? '' : found.users[0].user_id };
  };

export const profileSamples = {
  AccountSettingsPhoneEmailScreen: {
    email: () => ({ type: 'email', email: 'ada@example.com' }),
    phone: () => ({ type: 'phone' }),
  },
  AccountSettingsPhoneEmailVerifyScreen: () => ({ email: 'ada.marlow@example.com' }),
  UserProfileScreen: {
    own: ({ userId }) => ({ userId }),
    friend: person('carla'),
    stranger: person('edgar'),
  },
} satisfies TourSamples<typeof ProfileScreensInterface>;
