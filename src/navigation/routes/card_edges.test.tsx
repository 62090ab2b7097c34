/*
 * Mounts a real stack with fixed device insets and reads the top inset that each page is given.
 * The first page keeps the full 59; a modal card opened over it gets 0 on iOS and 59 on Android.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, screen as page, render } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { DeclaredStack } from './declared_routes';
import { screen, stack } from './screen_interface';

/**
 * Given up front, because the provider otherwise waits for a native measurement before it draws
 * its children.
 */
const metrics = {
  insets: { top: 59, right: 0, bottom: 34, left: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};

const Page = () => <Text>{`${useSafeAreaInsets().top} above`}</Text>;
const load = async () => ({ Page });
const screens = {
  First: screen(load, 'Page'),
  Card: stack('Inner', { Inner: screen(load, 'Page') }, { presentation: 'modal' }),
};

it.each([
  ['ios', '0 above'],
  ['android', '59 above'],
] as const)('on %s a modal card tells its pages what lies over them', async (system, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  const container = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={container}>
        <DeclaredStack screens={screens} />
      </NavigationContainer>
    </SafeAreaProvider>,
    { wrapper },
  );
  await page.findByText('59 above');
  await act(async () => container.navigate('Card'));
  // The page underneath may still be found as well, so the last match is taken as the card on top.
  expect((await page.findAllByText(/above/)).at(-1)).toHaveTextContent(expected);
});
