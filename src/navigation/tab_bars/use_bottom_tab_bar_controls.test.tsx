import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appStore, registerReducers } from '@/core/store';
import { reducer as deviceReducer } from '@/state/device/reducer';
import { BottomTabBarAnimatedValueContext, createBarAnimation } from './bar_animation';
import { useBottomTabBarControls } from './use_bottom_tab_bar_controls';

// Without a phone's driver the position can be read here.
jest.mock('@/ui/native_driver', () => ({ HAS_NATIVE_DRIVER: false }));

registerReducers({ device: deviceReducer });

it('shows the bar again after another screen has cut the last showing short', () => {
  jest.useFakeTimers();
  const bar = createBarAnimation();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={appStore}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
        <BottomTabBarAnimatedValueContext value={bar}>{children}</BottomTabBarAnimatedValueContext>
      </SafeAreaInsetsContext>
    </Provider>
  );
  const list = renderHook(useBottomTabBarControls, { wrapper }).result.current;
  const detail = renderHook(useBottomTabBarControls, { wrapper }).result.current;
  expect(list.height).toBe(78);

  const offset = () => (bar.animation as unknown as { __getValue(): number }).__getValue();

  for (const move of [list.hide, list.show, detail.hide]) {
    act(() => move());
    act(() => jest.advanceTimersByTime(50));
  }
  act(() => jest.advanceTimersByTime(200));
  expect(offset()).toBe(1);
  // A screen that opens now has heard none of it.
  const late = renderHook(useBottomTabBarControls, { wrapper }).result.current;
  expect(late.isAway()).toBe(true);
  act(() => list.show());
  act(() => jest.advanceTimersByTime(200));
  expect([offset(), late.isAway()]).toEqual([0, false]);
  jest.useRealTimers();
});
