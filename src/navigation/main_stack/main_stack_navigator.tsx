import { createDrawerNavigator } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { useAppSelector } from '@/core/store';
import { setUser } from '@/platform/crash_reports';
import { useAppTheme } from '@/ui/theme';
import type { RouteRenderer } from '../route_registry';
import type { GlobalSlotName } from '../screen_interface';
import { useGlobalSlotOptions } from './card_options';
import { canSwipeDrawerOpen } from './drawer_swipe';
import { LeftDrawerContent } from './left_drawer_content';
import { MainBottomTabs } from './main_bottom_tabs';
import { RememberedPlaceProvider, usePlaceKeeper } from './remembered_place';

const RootStack = createStackNavigator();
const Drawer = createDrawerNavigator();

/** From the cards right above the tabs to the layers that cover everything. */
const GLOBAL_SLOTS: readonly GlobalSlotName[] = [
  'GlobalStackScreens',
  'GlobalFullscreenModals',
  'GlobalBottomOverlayModals',
  'GlobalTopOverlayModals',
];

/** What a signed-in user sees: the drawer with the tabs, and above it the global screens. */
export function MainStackNavigator({ routes }: { routes: RouteRenderer }) {
  useCrashReportUser();
  return (
    <RememberedPlaceProvider>
      <GlobalScreens routes={routes} />
    </RememberedPlaceProvider>
  );
}

function GlobalScreens({ routes }: { routes: RouteRenderer }) {
  // Slots may use hooks, so every render must call them; the compiler would skip some.
  'use no memo';
  const theme = useAppTheme();
  const slotOptions = useGlobalSlotOptions();
  const place = usePlaceKeeper();

  return (
    <RootStack.Navigator
      initialRouteName="MainLeftDrawer"
      screenListeners={{ state: (event) => place?.keep(event.data.state) }}
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: theme.backgroundBase },
      }}
    >
      <RootStack.Screen name="MainLeftDrawer">
        {() => <LeftDrawer routes={routes} />}
      </RootStack.Screen>
      {GLOBAL_SLOTS.map((slot) => (
        <RootStack.Group key={slot} screenOptions={slotOptions[slot]}>
          {routes.General[slot](RootStack)}
        </RootStack.Group>
      ))}
    </RootStack.Navigator>
  );
}

function LeftDrawer({ routes }: { routes: RouteRenderer }) {
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  return (
    <Drawer.Navigator
      initialRouteName="MainBottomTabs"
      drawerContent={({ navigation }) => <LeftDrawerContent onClose={navigation.closeDrawer} />}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        drawerType: isLandscape ? 'front' : 'slide',
        swipeEnabled: isLandscape || canSwipeDrawerOpen(navigation.getState()),
      })}
    >
      <Drawer.Screen name="MainBottomTabs">
        {() => <MainBottomTabs routes={routes} />}
      </Drawer.Screen>
    </Drawer.Navigator>
  );
}

function useCrashReportUser() {
  const id = useAppSelector((state) => state.auth.user?.user_id ?? '');
  const username = useAppSelector((state) => state.auth.user?.display_name ?? '');
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, like at every start
  useEffect(() => setUser({ id, username }), []);
}
