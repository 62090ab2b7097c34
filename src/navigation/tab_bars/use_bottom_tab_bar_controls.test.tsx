/*
 * Moves one bar through the controls of several screens and checks that its position, and what
 * each screen says of it, agree whichever screen moved it last. `createBar` puts one animation and
 * one navigation object into the contexts, and each opened screen mounts the hook separately
 * beneath them. Time is faked, so a move can be cut short by the next.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appStore, registerReducers } from '@/core/store';
import { reducer as deviceReducer } from '@/state/device/reducer';
import { BottomTabBarAnimatedValueContext, createBarAnimation } from './bar_animation';
import { useBottomTabBarControls } from './use_bottom_tab_bar_controls';

// Without a phone's driver the position can be read here.
jest.mock('@/ui/native_driver', () => ({ HAS_NATIVE_DRIVER: false }));

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

registerReducers({ device: deviceReducer });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A bar, and the controls of one more screen over it at each call. */
function createBar() {
  const bar = createBarAnimation();
  const front = { isFocused: () => true };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={appStore}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
        <NavigationContext value={front as ContextType<typeof NavigationContext>}>
          <BottomTabBarAnimatedValueContext value={bar}>
            {children}
          </BottomTabBarAnimatedValueContext>
        </NavigationContext>
      </SafeAreaInsetsContext>
    </Provider>
  );
  // Hands out the controls of the first render, so the tests also rely on these staying usable
  // after later changes.
  const openScreen = () => renderHook(useBottomTabBarControls, { wrapper }).result.current;
  const coverAll = () => {
    // The object in the context stays the same and only its answer changes, so screens that are
    // already open learn of it when they next ask, without a render.
    front.isFocused = () => false;
  };
  return { bar, openScreen, coverAll };
}

it('shows the bar again after another screen has cut the last showing short', () => {
  const { bar, openScreen } = createBar();
  const [list, detail] = [openScreen(), openScreen()];
  expect(list.height).toBe(78);

  // An animated value has no public way to read it at once. The private getter gives the current
  // position because the animation runs in JavaScript here.
  const offset = () => (bar.animation as unknown as { __getValue(): number }).__getValue();

  // The first two moves get 50 ms each before the next one takes over; the last gets 200 more to
  // reach its end.
  for (const move of [list.hide, list.show, detail.hide]) {
    act(() => move());
    act(() => jest.advanceTimersByTime(50));
  }
  act(() => jest.advanceTimersByTime(200));
  expect(offset()).toBe(1);
  // A screen that opens now has heard none of it.
  const late = openScreen();
  expect(late.isAway()).toBe(true);
  act(() => list.show());
  act(() => jest.advanceTimersByTime(200));
  expect([offset(), late.isAway()]).toEqual([0, false]);
});

it('gives way to further scrolling after something else has brought it back, but not under another page', () => {
  const { openScreen, coverAll } = createBar();
  const [list, other] = [openScreen(), openScreen()];
  const isAwayAt = (y: number) => {
    const nativeEvent = {
      contentOffset: { y },
      contentSize: { height: 2000 },
      layoutMeasurement: { height: 600 },
    };
    act(() => list.scrollViewProps.onScroll({ nativeEvent } as ScrollEvent));
    return list.isAway();
  };
  expect(isAwayAt(200)).toBe(true);
  act(() => other.show(false, 0));
  // Going up from 200 to 190 is too short a way to bring the bar back by scrolling, so it is there
  // because of `other`. From 190 to 300 the list runs down again and sends it away.
  expect([isAwayAt(190), isAwayAt(300)]).toEqual([false, true]);
  coverAll();
  act(() => other.show());
  // Scrolling down from 300 to 400 would hide the bar if the list were in front.
  expect(isAwayAt(400)).toBe(false);
});
