/*
 * Draws a header's bell button, whose badge and accessibility label share one count of waiting
 * requests.
 */
import { StyleSheet, View } from 'react-native';
import { DefaultHeader, navigateMain } from '@/navigation';
import { Icon } from '@/ui/icons';
import { CountBadge } from '@/ui/indicators';
import { useAppTheme } from '@/ui/theme';
import { useRequests } from './use_requests';

/** For a header: counts all requests that wait for an answer, and opens them. */
export function NotificationsBell() {
  const theme = useAppTheme();
  // Without a filter, requests of all kinds count. At zero the label is plain "Notifications"; at
  // three it reads "Notifications, 3 waiting".
  const count = useRequests().length;
  return (
    <View>
      <DefaultHeader.Button
        label={count ? `Notifications, ${count} waiting` : 'Notifications'}
        onPress={() => navigateMain('NotificationsModal')}
      >
        <Icon color={theme.primaryText} name="notifications-outline" size={24} />
      </DefaultHeader.Button>
      <CountBadge borderColor={theme.backgroundBase} count={count} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { top: 0, right: 0 } });
