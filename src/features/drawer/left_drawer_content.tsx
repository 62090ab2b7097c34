/*
 * Stacks the parts of the left drawer: the user, a preview of requests, the tabs for messages and
 * mentions, and the foot. The first tab comes from a prop; later changes arrive over the message
 * bus and reach the tab view through a ref. The marks on the tab icons are derived from the store.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { NotificationContainerPreview } from '@/features/requests';
import { navigateMain } from '@/navigation';
import { getUnreadMentionCount } from '@/state/inbox';
import { useMessageBus } from '@/ui/hooks';
import { AppTabView, type TabEntry, type TabViewHandle } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';
import { DrawerFoot } from './drawer_foot';
import { DrawerHead } from './drawer_head';
import { LeftDrawerDmsTab } from './left_drawer_dms_tab';
import { LeftDrawerMentionsTab } from './left_drawer_mentions_tab';

/**
 * Must list the same keys in the same order as `routes` below, because a position here is used as
 * a position there: "mentions" gives 1, the second tab.
 */
const TABS = ['dms', 'mentions'];

/** The left drawer: who is signed in, who asks for them, what they have to read, and their account. */
export function LeftDrawerContent({
  firstTab,
  onClose,
}: {
  firstTab?: string;
  onClose: () => void;
}) {
  const styles = themed.useThemedStyles();
  // Empty until the tab view has mounted. A bus message that comes earlier is dropped by the `?.`
  // below, so the tab for the first showing has to come through `firstTab`.
  const tabs = useRef<TabViewHandle>(null);
  const hasDms = useAppSelector((state) => !!state.auth.user?.notifications?.unread_dms);
  // Selecting the comparison rather than the count spares renders: going from 3 to 4 leaves it
  // true, and only a change to or from zero matters.
  const hasMentions = useAppSelector((state) => getUnreadMentionCount(state) > 0);

  // Built during render, since titles follow the language and marks follow the store.
  const routes: TabEntry[] = [
    {
      key: 'dms',
      title: localize(KEYS.navigation.messages),
      component: LeftDrawerDmsTab,
      meta: { icon: AppImages.chat, hasIconNotification: hasDms },
    },
    {
      key: 'mentions',
      title: localize(KEYS.navigation.mentions),
      component: LeftDrawerMentionsTab,
      meta: { icon: AppImages.mention, hasIconNotification: hasMentions },
    },
  ];

  // Whoever opens the drawer over the bus may name a tab.
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, value }) => type === 'app_drawer' && TABS.includes(value))
        .subscribe(({ value }) => tabs.current?.jumpTo(TABS.indexOf(value))),
    [],
  );

  // The tab view sits between parts that stay put, so changing tabs leaves the head, the requests
  // and the foot in place. Without a `firstTab` it starts at 0, the messages.
  return (
    <View style={styles.drawer}>
      <DrawerHead />
      <NotificationContainerPreview
        filter="inbox"
        onPress={() => navigateMain('NotificationsModal', { filter: 'inbox' })}
        style={styles.requests}
      />
      <AppTabView.TabView
        defaultIndex={firstTab ? TABS.indexOf(firstTab) : 0}
        ref={tabs}
        renderTabBar={(bar) => <AppTabView.SliderTabBar {...bar} />}
        routes={routes}
        showFrozen
        // A swipe sideways is the drawer's own.
        swipeEnabled={false}
      />
      <DrawerFoot onClose={onClose} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  drawer: { flex: 1, backgroundColor: theme.backgroundCard },
  requests: { marginHorizontal: 16, marginVertical: 4 },
}));
