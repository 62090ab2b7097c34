import { navigateMainNested, PreferencesMenu } from '@/navigation';
import { useAppTheme } from '@/ui/theme';
import { openChannelBrowser } from '../channels/feed_channel_selection';

const ENTRIES = [
  {
    value: 'notification-settings',
    text: 'Notification Settings',
    icon: 'notifications-outline',
    open: () => navigateMainNested('ChannelManagementStack', 'AllChannelNotificationsScreen'),
  },
  {
    value: 'manage-channels',
    text: 'Manage Channels',
    icon: 'compass-outline',
    open: openChannelBrowser,
  },
] as const;

/** What concerns all of the user's channels. */
export function FeedMenu() {
  const { gray200, primaryText } = useAppTheme();
  return <PreferencesMenu color={gray200} entries={ENTRIES} iconColor={primaryText} />;
}
