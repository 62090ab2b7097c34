import { useEffect, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localNotifications } from '@/platform/push';
import { pushDevice, type ShownNotification } from '@/platform/push/services.web';
import { IconButton, Touchable } from '@/ui/buttons';
import { useAppState, useDismissRequest } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { TrayGroup } from './tray_group.web';

const HEADS_UP_TIME = 5000;

/** Plays a phone's notification tray: a new one shows for a while, then waits behind a bell. */
export function PushTray() {
  const tray = useSyncExternalStore(pushDevice.onChange, () => pushDevice.tray);
  const shown = tray.filter(({ isGroupSummary }) => !isGroupSummary);
  useBadgeInTitle();
  return shown.length > 0 && <Tray newestFirst={shown.toReversed()} />;
}

function Tray({ newestFirst }: { newestFirst: ShownNotification[] }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { headsUp, endHeadsUp } = useHeadsUp(newestFirst);
  const close = () => {
    setIsOpen(false);
    endHeadsUp();
  };
  useDismissRequest(isOpen, close);

  if (isOpen) {
    const groups = Map.groupBy(newestFirst, ({ groupId, id }) => groupId ?? id);
    return (
      <View style={plain.top}>
        <View aria-label="Notification tray" role="region" style={styles.panel}>
          <View style={styles.header}>
            <AppText style={styles.title}>Notifications</AppText>
            <Touchable onPress={localNotifications.dismissAll} style={styles.clear}>
              <AppText style={styles.action}>Clear all</AppText>
            </Touchable>
            <IconButton label="Close the tray" name="chevron-up" onPress={close} />
          </View>
          <ScrollView contentContainerStyle={styles.groups}>
            {[...groups].map(([key, group]) => (
              <TrayGroup key={key} notifications={group} onOpened={close} />
            ))}
          </ScrollView>
        </View>
      </View>
    );
  }

  return (
    <>
      <Touchable
        accessibilityLabel={`Notification tray, ${newestFirst.length}`}
        onPress={() => setIsOpen(true)}
        style={styles.bell}
      >
        <Icon color={theme.dark} name="notifications" size={10} />
        <AppText style={styles.count}>{newestFirst.length}</AppText>
      </Touchable>
      {headsUp && (
        <View style={plain.top}>
          <View role="status" style={styles.headsUp}>
            <TrayGroup notifications={[headsUp]} onOpened={close} />
          </View>
        </View>
      )}
    </>
  );
}

/** The newest one, until the user has had time to see it. */
function useHeadsUp(newestFirst: ShownNotification[]) {
  const [seen, setSeen] = useState<readonly ShownNotification[]>([]);
  const [newest] = newestFirst;
  const headsUp = seen.includes(newest) ? undefined : newest;
  const endHeadsUp = () => setSeen(pushDevice.tray);
  const isInFront = useAppState() === 'active';
  useEffect(() => {
    if (!headsUp || !isInFront) return;
    const timer = setTimeout(() => setSeen(pushDevice.tray), HEADS_UP_TIME);
    return () => clearTimeout(timer);
  }, [headsUp, isInFront]);
  return { headsUp, endHeadsUp };
}

/** A page's tab stands for the app's icon. */
function useBadgeInTitle() {
  const count = useSyncExternalStore(pushDevice.onChange, () => pushDevice.badgeCount);
  useEffect(() => {
    if (count <= 0) return;
    const { title } = document;
    document.title = `(${count}) ${title}`;
    return () => {
      document.title = title;
    };
  }, [count]);
}

const SHADOW = '0 8px 28px rgba(0, 0, 0, 0.55)';

/** Only a plain sheet lets touches through to the app in browsers. */
const plain = StyleSheet.create({
  top: { ...StyleSheet.absoluteFill, alignItems: 'center', padding: 8, pointerEvents: 'box-none' },
});

const themed = createThemedStyleSheet((theme) => ({
  headsUp: { width: '100%', maxWidth: 420, borderRadius: 16, boxShadow: SHADOW },
  panel: {
    width: '100%',
    maxWidth: 420,
    maxHeight: '80%',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundDark,
    boxShadow: SHADOW,
  },
  header: { flexDirection: 'row', alignItems: 'center', padding: 6, paddingLeft: 16 },
  title: { ...Fonts.Styles.Subhead, flex: 1, color: theme.primaryText },
  clear: { padding: 12 },
  action: { ...Fonts.Styles.TextCtaSmall, color: theme.mint },
  groups: { gap: 8, padding: 8, paddingTop: 0 },
  bell: {
    position: 'absolute',
    top: '30%',
    right: 0,
    alignItems: 'center',
    paddingVertical: 12,
    // No wider than a page's margin, or it would cover a button there.
    width: 12,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: theme.mint,
    boxShadow: SHADOW,
  },
  count: { ...Fonts.Styles.FootnoteBold, color: theme.dark },
}));
