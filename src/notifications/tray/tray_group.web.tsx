import { View } from 'react-native';
import { noticeImages } from '@/assets/catalogues/notices';
import { pushDevice, type ShownNotification } from '@/platform/push/services.web';
import { IconButton, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface Props {
  notifications: ShownNotification[];
  onOpened: () => void;
}

/** The notifications of one conversation, league, topic or draft, on one card. */
export function TrayGroup({ notifications, onOpened }: Props) {
  const styles = themed.useThemedStyles();
  const count = notifications.length > 1 && notifications.length;
  const heading = ['Tavolen', notifications[0].subtitle, count].filter(Boolean).join(' · ');
  const appIcon = <Picture size={36} source={noticeImages.push} />;

  return (
    <View aria-label={heading} role="group" style={styles.card}>
      <AppText numberOfLines={1} style={styles.heading}>
        {heading}
      </AppText>
      {notifications.map((notification) => (
        <View key={notification.id} style={styles.row}>
          <Touchable
            onPress={() => {
              onOpened();
              pushDevice.press(notification);
            }}
            style={styles.notification}
          >
            <Picture
              fallback={appIcon}
              size={36}
              source={notification.largeIcon}
              style={styles.avatar}
            />
            <View style={styles.texts}>
              <AppText numberOfLines={1} style={styles.title}>
                {notification.title}
              </AppText>
              <AppText numberOfLines={4} style={styles.body}>
                {notification.body}
              </AppText>
            </View>
          </Touchable>
          <IconButton
            label="Dismiss"
            name="close"
            onPress={() => pushDevice.dismiss(notification)}
            size={18}
          />
        </View>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { paddingTop: 12, paddingBottom: 6, borderRadius: 16, backgroundColor: theme.gray600 },
  heading: { ...Fonts.Styles.Body3, paddingHorizontal: 14, color: theme.secondaryText },
  row: { flexDirection: 'row', alignItems: 'center' },
  notification: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 8, paddingLeft: 14 },
  avatar: { borderRadius: 18 },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  body: { ...Fonts.Styles.Body2, color: theme.gray200 },
}));
