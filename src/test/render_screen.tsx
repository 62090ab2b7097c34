import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { wrapper } from './wrapper';

const Stack = createStackNavigator();

/** The screen stands alone, so there is no way back and no other screen. */
const leadNowhere = () => undefined;

/** Draws a screen, or a view that navigates, with the store and a stack around it. */
export const renderScreen = (content: ReactNode) =>
  render(
    <NavigationContainer onUnhandledAction={leadNowhere}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Screen">{() => content}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );

/** For a view that keeps a sheet or a tooltip of its own: they are drawn in a layer above it. */
export const renderScreenWithLayers = (content: ReactNode) =>
  renderScreen(
    <LayerProvider>
      {content}
      <LayerOutlet />
    </LayerProvider>,
  );
