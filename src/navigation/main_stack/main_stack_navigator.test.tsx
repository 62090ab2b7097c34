/*
 * Renders the whole signed-in stack with one invented feature and checks that a screen's title
 * follows the orientation in the store. The feature goes through the real declaration and registry
 * functions, so their path is tested as well.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appStore, useAppSelector } from '@/core/store';
import { turnTo } from '@/test/main_stack';
import { createRouteRenderer } from '../routes/route_registry';
import { declareScreens, screen as lazy } from '../routes/screen_interface';
import { MainStackNavigator } from './main_stack_navigator';

const Content = () => <Text>Content</Text>;

/** Declares a screen whose options depend on the store. */
const titled = (name: string) =>
  lazy(async () => ({ Content }), 'Content', {
    // This is a hook, so a change of orientation renders the title again: "Narrow" in portrait,
    // "Wide" in landscape.
    useOptions: () => ({
      title: `${useAppSelector((state) => state.device.isLandscape) ? 'Wide' : 'Narrow'} ${name}`,
    }),
  });

const feature = declareScreens({
  SharedStackScreens: { LeagueExperience: titled('LeagueExperience') },
  GlobalFullscreenModals: { TradeCenterModal: titled('TradeCenterModal') },
});
/**
 * The same feature serves the general screens and the Fantasy tab, whose stack starts at
 * LeagueExperience.
 */
const routes = createRouteRenderer({ General: [{}, feature], Tabs: { Fantasy: [feature] } });

it('builds the screens of features, which follow the store', async () => {
  await turnTo('portrait');
  // Given initial metrics, SafeAreaProvider draws its children at once instead of waiting for a
  // native measurement.
  const metrics = {
    frame: { x: 0, y: 0, width: 412, height: 915 },
    insets: { top: 24, right: 0, bottom: 0, left: 0 },
  };
  render(
    <Provider store={appStore}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer>
          <MainStackNavigator routes={routes} />
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  // The screen's module is loaded asynchronously, so the first look has to wait; after the turn it
  // is already there.
  expect(await screen.findByText('Narrow LeagueExperience')).toBeVisible();
  await turnTo('landscape');
  expect(screen.getByText('Wide LeagueExperience')).toBeVisible();
});
