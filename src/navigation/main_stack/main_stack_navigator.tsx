/*
 * Assembles the root stack: the drawer with the tabs is its first screen, and the global screens
 * follow, grouped by slot. The provider of the remembered place surrounds everything, and each
 * change of the stack's state is handed to the place keeper. Two components beside the stack draw
 * nothing and only load data. Facts about the user and the device go to the crash reports from
 * here.
 */
import { useAppSelector } from '@/core/store';
import { setExtra, setUser } from '@/platform/crash_reports';
import { getFreeDiskStorage } from '@/platform/disk_space';
import { useIsQuiet, useSafeSingleEffect } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { humanFileSize } from '@/utils/numbers';
import { useInviteLinkFlowNavigationHandler } from '../main_area/follow_selection';
import { renderRoutes, Stack } from '../routes/declared_routes';
import type { RouteRenderer } from '../routes/route_registry';
import { GLOBAL_SLOTS } from '../routes/screen_interface';
import { watchSight } from '../sight/watch_sight';
import { useGlobalSlotOptions } from './card_options';
import { IapDataLoader } from './iap_data_loader';
import { LeagueGroupEventsLoader } from './league_group_events_loader';
import { LeftDrawer } from './left_drawer';
import { RememberedPlaceProvider, usePlaceKeeper } from './remembered_place';
import { splitByWidth, TabletColumn, useColumnOptions } from './tablet_column';

/** What a signed-in user sees: the drawer with the tabs, and above it the global screens. */
export function MainStackNavigator({ routes }: { routes: RouteRenderer }) {
  useCrashReportFacts();
  const isQuiet = useIsQuiet();
  // The item loader waits for quiet, while the events loader is mounted at once and decides for
  // itself when to fetch.
  return (
    <RememberedPlaceProvider>
      <GlobalScreens routes={routes} />
      {isQuiet && <IapDataLoader />}
      <LeagueGroupEventsLoader />
    </RememberedPlaceProvider>
  );
}

/**
 * Separate from MainStackNavigator so that its hooks run beneath the provider which that one
 * renders.
 */
function GlobalScreens({ routes }: { routes: RouteRenderer }) {
  const theme = useAppTheme();
  const slotOptions = useGlobalSlotOptions();
  const columnOptions = useColumnOptions();
  const place = usePlaceKeeper();
  useInviteLinkFlowNavigationHandler();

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
      {GLOBAL_SLOTS.map((slot) => {
        // Options of an inner group win over those of the outer one, so the column options
        // override the slot's. Wide screens sit outside the inner group and get the slot's options
        // alone, without the TabletColumn wrapper.
        const { columns, wide } = splitByWidth(slot, routes.General[slot]);
        return (
          <Stack.Group key={slot} screenOptions={slotOptions[slot]}>
            <Stack.Group screenOptions={columnOptions}>
              {renderRoutes(columns, TabletColumn)}
            </Stack.Group>
            {renderRoutes(wide)}
          </Stack.Group>
        );
      })}
    </Stack.Navigator>
  );
}

function useCrashReportFacts() {
  const id = useAppSelector((state) => state.auth.user?.user_id ?? '');
  const username = useAppSelector((state) => state.auth.user?.display_name ?? '');
  useSafeSingleEffect(async () => {
    // The user is set before the wait, so a slow disk query does not delay it.
    setUser({ id, username });
    // A failed query becomes 0, and 0 is not reported.
    const free = await getFreeDiskStorage().catch(() => 0);
    if (free) setExtra('free_storage', humanFileSize(free));
  });
}
