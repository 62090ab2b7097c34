import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { messageStream } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { useDismissRequest, useIsQuiet, useMessageBus } from '@/ui/hooks';
import type { RouteRenderer } from '../routes/route_registry';
import { FocusArea } from '../sight/focus_area';
import { canSwipeDrawerOpen } from './drawer_swipe';
import { SplitView } from './split_view';

const Drawer = createDrawerNavigator();

/** The drawer around the tabs: it pushes them aside, and lies over a tablet's two panels. */
export function LeftDrawer({ routes }: { routes: RouteRenderer }) {
  const isDrawerOverlay = useAppSelector((state) => state.device.isSplit);
  const isQuiet = useIsQuiet();
  const [isLocked, setIsLocked] = useState(false);
  // A quick press can ask for a tab before the drawer has its content.
  const [firstTab, setFirstTab] = useState<string>();
  return (
    <Drawer.Navigator
      initialRouteName="MainBottomTabs"
      drawerContent={({ navigation }) => (
        <DrawerSide activeWhen="open">
          {isQuiet && routes.DrawerContent && (
            <routes.DrawerContent firstTab={firstTab} onClose={navigation.closeDrawer} />
          )}
        </DrawerSide>
      )}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        drawerType: isDrawerOverlay ? 'front' : 'slide',
        swipeEnabled: !isLocked && (isDrawerOverlay || canSwipeDrawerOpen(navigation.getState())),
      })}
    >
      <Drawer.Screen name="MainBottomTabs">
        {() => (
          <DrawerSide activeWhen="closed">
            <SplitView routes={routes} />
            <DrawerMessages onLock={setIsLocked} onOpen={setFirstTab} />
          </DrawerSide>
        )}
      </Drawer.Screen>
    </Drawer.Navigator>
  );
}

/** Keys and screen readers reach either the drawer or the tabs, never both. */
function DrawerSide(props: { activeWhen: 'open' | 'closed'; children: ReactNode }) {
  const isActive = useDrawerStatus() === props.activeWhen;
  return <FocusArea isActive={isActive}>{props.children}</FocusArea>;
}

/** Follows what the bus asks of the drawer, and tells it when that opens. There is no section at the right. */
function DrawerMessages({
  onLock,
  onOpen,
}: {
  onLock: (isLocked: boolean) => void;
  onOpen: (tab?: string) => void;
}) {
  const navigation = useNavigation();
  const isOpen = useDrawerStatus() === 'open';
  useEffect(() => {
    if (isOpen) messageStream.onNext({ type: 'drawer_menu', action: 'opening_left_panel' });
  }, [isOpen]);
  // A browser's back button would otherwise move the screens behind it.
  useDismissRequest(useIsFocused() && isOpen, () =>
    navigation.dispatch(DrawerActions.closeDrawer()),
  );
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'app_drawer')
        .subscribe(({ action, section, value }) => {
          if (action !== 'open_drawer') onLock(action === 'lock_drawer');
          else if (section === 'left') {
            onOpen(value);
            navigation.dispatch(DrawerActions.openDrawer());
          } else if (section === 'center') navigation.dispatch(DrawerActions.closeDrawer());
        }),
    [navigation, onLock, onOpen],
  );
  return null;
}
