import { accountScreens } from '@/features/account/screens';
import { signInScreens } from '@/features/sign_in/screens';
import { responsibleGamingScreens } from '@/features/wallet/limits/screens';
import { walletScreens } from '@/features/wallet/screens';
import { declareScreens, screen, stack } from '@/navigation';

/** One stack holds all about the user's own account, and other people's profiles. */
export const ProfileScreensInterface = declareScreens({
  GlobalFullscreenModals: {
    ProfileModal: stack('ProfileScreen', {
      ProfileScreen: screen(() => import('./profile_screen')),
      AvatarSelectorScreen: screen(() => import('./avatar_selector_screen')),
      AppAndSupportScreen: screen(() => import('./app_and_support_screen')),
      InviteFriendsScreen: screen(() => import('@/features/invites/invite_friends_screen')),
      UserProfileScreen: screen(() => import('./user_profile/user_profile_screen')),
      UserTopicsScreen: screen(() => import('./user_profile/activity_screens')),
      UserCommentsScreen: screen(() => import('./user_profile/activity_screens')),
      AccountSettingsLeagueAlertScreen: screen(
        () => import('@/v2/fantasy_tab/league_settings/own_team/league_alert_pref_screen'),
        'LeagueAlertPrefScreen',
      ),
      AccountSettingsChannelAlertScreen: screen(
        () => import('@/v2/feed_tab/channels/channel_notifications_screen'),
        'ChannelNotificationsScreen',
      ),
      ...accountScreens.GenericStackScreens,
      ...signInScreens.GenericStackScreens,
      ...responsibleGamingScreens.GenericStackScreens,
      ...walletScreens.GenericStackScreens,
    }),
  },
});
