import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useEffect } from 'react';
import { useAppSelector } from '@/core/store';
import { setUser } from '@/platform/crash_reports';
import { useAppTheme } from '@/ui/theme';
import { renderRoutes, Stack } from '../routes/declared_routes';
import type { RouteRenderer } from '../routes/route_registry';
import { GLOBAL_SLOTS } from '../routes/screen_interface';
import { FocusArea } from '../sight/focus_area';
import { watchSight } from '../sight/watch_sight';
import { useGlobalSlotOptions } from './card_options';
import { canSwipeDrawerOpen } from './drawer_swipe';
import { LeftDrawerContent } from './left_drawer_content';
import { MainBottomTabs } from './main_bottom_tabs';
import { RememberedPlaceProvider, usePlaceKeeper } from './remembered_place';

const Drawer = createDrawerNavigator();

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
  'use no memo';
  const theme = useAppTheme();
  const slotOptions = useGlobalSlotOptions();
  const place = usePlaceKeeper();

  return (
    <Stack.Navigator
      {...watchSight()}
      initialRouteName="MainLeftDrawer"
      screenListeners={{ state: (event) => place?.keep(event.data.state) }}
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: theme.backgroundBase },
      }}
    >
      <Stack.Screen name="MainLeftDrawer">{() => <LeftDrawer routes={routes} />}</Stack.Screen>
      {GLOBAL_SLOTS.map((slot) => (
        <Stack.Group key={slot} screenOptions={slotOptions[slot]}>
          {renderRoutes(routes.General[slot])}
        </Stack.Group>
      ))}
    </Stack.Navigator>
  );
}

function LeftDrawer({ routes }: { routes: RouteRenderer }) {
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  return (
    <Drawer.Navigator
      initialRouteName="MainBottomTabs"
      drawerContent={({ navigation }) => (
        <DrawerSide activeWhen="open">
          <LeftDrawerContent onClose={navigation.closeDrawer} />
        </DrawerSide>
      )}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        drawerType: isLandscape ? 'front' : 'slide',
        swipeEnabled: isLandscape || canSwipeDrawerOpen(navigation.getState()),
      })}
    >
      <Drawer.Screen name="MainBottomTabs">
        {() => (
          <DrawerSide activeWhen="closed">
            <MainBottomTabs routes={routes} />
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

function useCrashReportUser() {
  const id = useAppSelector((state) => state.auth.user?.user_id ?? '');
  const username = useAppSelector((state) => state.auth.user?.display_name ?? '');
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, like at every start
  useEffect(() => setUser({ id, username }), []);
}
