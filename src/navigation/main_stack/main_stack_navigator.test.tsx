import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appStore, registerStateModules, useAppSelector } from '@/core/store';
import { authModule } from '@/state/auth';
import { deviceModule, updateDeviceDimensions } from '@/state/device';
import { onboardingModule } from '@/state/onboarding';
import { createRouteRenderer } from '../route_registry';
import type { ScreenDeclarer, ScreenInterface } from '../screen_interface';
import { MainStackNavigator } from './main_stack_navigator';

registerStateModules({ auth: authModule, device: deviceModule, onboarding: onboardingModule });

/** Declares a screen that depends on the store. */
const useScreen = (Navigator: ScreenDeclarer, name: string) => {
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  return (
    <Navigator.Screen
      name={name}
      options={{ title: isLandscape ? `Wide ${name}` : `Narrow ${name}` }}
    >
      {() => <Text>Content</Text>}
    </Navigator.Screen>
  );
};

const feature: ScreenInterface = {
  SharedStackScreens: (Navigator) => useScreen(Navigator, 'LeagueExperience'),
  GlobalFullscreenModals: (Navigator) => useScreen(Navigator, 'TradeCenterModal'),
};
const routes = createRouteRenderer({ General: [{}, feature], Tabs: { Fantasy: [feature] } });

it('builds the screens of features, which follow the store', async () => {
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
  expect(await screen.findByText('Narrow LeagueExperience')).toBeVisible();
  await act(async () => appStore.dispatch(updateDeviceDimensions(1194, 834)));
  expect(screen.getByText('Wide LeagueExperience')).toBeVisible();
});
