import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { appStore, registerReducers, useAppSelector } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { toggleVideoMute } from '@/state/native_popup';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { passTime } from '@/test/time';
import { wrapper } from '@/test/wrapper';
import { useInitialSelectedLeagueTabs } from '../hooks';
import {
  AppTabView,
  DeferredFreeze,
  SportTabBarWithFilters,
  type TabSceneProps,
  type TabViewProps,
} from '.';

// Settling, freezing and deep links take time, which passes here only when a test moves the clock.
jest.useFakeTimers();
registerReducers({ device, nativePopup });

/**
 * One route key for each drawing of a scene, in order. A test that counts must empty it first.
 */
let draws: string[] = [];

function Scene({ route }: TabSceneProps) {
  'use no memo';
  // Local state is lost when a scene is unmounted, so "top 1" means kept and "top 0" means built
  // anew.
  const [presses, setPresses] = useState(0);
  const { innerKey = '' } = AppTabView.useInnerTabViewContext();
  // The value goes unused: the subscription alone makes a change of the mute flag redraw a scene
  // that isn't frozen.
  useAppSelector((state) => state.nativePopup.isVideoMute);
  AppTabView.useDeepLinkTabKeyNavigation();
  AppTabView.useDeepLinkSubTabKeyNavigation();
  draws.push(route.key);
  return (
    <Text onPress={() => setPresses(presses + 1)}>{`${route.key} ${presses}${innerKey}`}</Text>
  );
}

/**
 * Made once, because a new `component` at each drawing would build every tab afresh and lose the
 * press count.
 */
const routes = ['top', 'nfl', 'cfb'].map((key) => ({ key, title: key, component: Scene }));
/**
 * Created outside `drawTabs` for the same reason: a new navigator type at each rerender would
 * unmount all that stands in it.
 */
const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ Tabs: object }>();

/**
 * Returns the element without rendering it, so that `rerender` can draw the same tree with other
 * routes.
 */
const drawTabs = (props: Partial<TabViewProps>, params?: object) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen initialParams={params} name="Tabs">
        {() => (
          <AppTabView.InnerKeyProvider>
            <AppTabView.TabView
              renderTabBar={(bar) => <AppTabView.NeonTabBar {...bar} />}
              routes={routes}
              {...props}
            />
          </AppTabView.InnerKeyProvider>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const show = (props: Partial<TabViewProps> = {}, params?: object) =>
  render(drawTabs(props, params), { wrapper });

const select = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
/**
 * Throws unless exactly one tab is selected, so each use also checks that there are not two.
 */
const selected = () => screen.getByRole('tab', { selected: true });

// From "cfb" at index 2, "top" is 2 away. A window of 3 reaches (3 - 1) / 2 = 1 tab to each side,
// so "top" is unmounted. With `undefined` the default, an endless window, applies, and "top" is
// merely frozen.
test.each([
  ['keeps its state while it is frozen', undefined, 'top 1'],
  ['is built afresh after it left the window', 3, 'top 0'],
])('a tab %s', (_case, renderWindowSize, expected) => {
  show({ renderWindowSize });
  fireEvent.press(screen.getByText('top 0'));
  select('cfb');
  select('top');
  expect(screen.getByText(expected)).toBeTruthy();
});

// The selection is held as index 2 with the key "cfb". Without "top" the key is found at 1, in
// reverse order at 0, and in the full list at 2 again.
test('a selected tab stays so when one before it goes, and when they change places', () => {
  show();
  select('cfb');
  for (const now of [routes.slice(1), routes.toReversed(), routes]) {
    screen.rerender(drawTabs({ routes: now }));
    expect(selected()).toHaveTextContent('cfb');
  }
});

// Index 3 is one past the last of three routes, so there is no key to look for and the selection
// falls back to 0.
test('opens on the first tab while the one that is asked for is missing', () => {
  show({ defaultIndex: 3 });
  expect(selected()).toHaveTextContent('top');
});

test('the store redraws only the tabs that live', () => {
  show();
  select('nfl');
  // Drops the draws that building and selecting have caused, so that only those due to the store
  // are counted.
  draws = [];
  act(() => void appStore.dispatch(toggleVideoMute()));
  passTime(100);
  // "top" is built but frozen, and "cfb" was never selected, so it isn't built at all.
  expect(draws).toEqual(['nfl']);
});

// An unknown key is found at -1, where there is no tab, so the selection stays on "top" and no
// change is reported.
test.each([
  ['cfb', 'cfb'],
  ['unknown', 'top'],
])('a deep link to %s is followed once', (deepLinkTabKey, expected) => {
  const onIndexChange = jest.fn();
  show({ onIndexChange }, { deepLinkTabKey, deepLinkSubTabKey: '/trade' });
  passTime(250);
  expect(screen.getByText(`${expected} 0/trade`)).toBeTruthy();
  // The parameters are gone once they are used, so a later drawing can't follow the link again.
  expect(navigation.getCurrentRoute()?.params).toEqual({});
  expect(onIndexChange).toHaveBeenCalledTimes(expected === 'top' ? 0 : 1);
});

// The hook is rendered in a tree of its own, yet sees what the tabs store, because the refs belong
// to the module. "top" was built at the start and "nfl" only when selected, so both ways are
// covered.
test('the tab on which the user stays is remembered, also one that was built before', () => {
  const { initialLeagueTabKeyRef } = renderHook(useInitialSelectedLeagueTabs).result.current;
  show();
  for (const key of ['nfl', 'top']) {
    select(key);
    passTime(1000);
    expect(initialLeagueTabKeyRef.current).toBe(key);
  }
});

test('an icon tab with an action of its own is not selected', () => {
  const onPress = jest.fn();
  show({
    renderTabBar: (bar) => <AppTabView.IconTabBar {...bar} />,
    routes: [routes[0], { ...routes[1], onPress, meta: { notificationCount: 12 } }],
  });
  // The tab is found by the count it shows. Its own `onPress` runs in place of the selection,
  // which stays on "top".
  select('12');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(selected()).toHaveTextContent(/top/);
});

// The first press only selects. The tab then reads "ALL CFB", the name under which the second
// press finds it.
test('a college sport asks for its conference at the second press', () => {
  const ask = jest.fn();
  show({
    renderTabBar: (bar) => <SportTabBarWithFilters {...bar} openLeagueGroupFilterModal={ask} />,
  });
  select('cfb');
  expect(ask).not.toHaveBeenCalled();
  select('ALL CFB');
  expect(ask).toHaveBeenCalledWith('cfb');
});

// The view starts at 0 and the bar's `defaultIndex` is 1, so ending on "nfl" shows that neither
// the pressed tab nor the first one was taken.
test('a long press on the carousel leads back to its first day', () => {
  const sizes = { itemWidth: 56, itemHeight: 40, itemGutter: 16 };
  show({
    renderTabBar: (bar) => <AppTabView.CarouselTabBar {...bar} {...sizes} defaultIndex={1} />,
  });
  fireEvent(screen.getByRole('tab', { name: 'cfb' }), 'longPress');
  expect(selected()).toHaveTextContent(/nfl/);
});

test('a deferred freeze waits, and thaws at once', () => {
  const chat = (freeze: boolean) => (
    <DeferredFreeze delayTime={50} freeze={freeze} placeholder={<Text>shapes</Text>}>
      <Text>chat</Text>
    </DeferredFreeze>
  );
  // Matches any text that isn't empty and fails on two, so the content and its placeholder can't
  // both be showing.
  const shown = () => screen.getByText(/./).props.children;
  render(chat(false), { wrapper });
  screen.rerender(chat(true));
  expect(shown()).toBe('chat');
  passTime(50);
  expect(shown()).toBe('shapes');
  // No time passes after this, so the content must be back in the same drawing.
  screen.rerender(chat(false));
  expect(shown()).toBe('chat');
});
