import { act, screen } from '@testing-library/react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { renderScreen } from '@/test/render_screen';
import { TabsOnboardingScreen } from './tabs_onboarding_screen';

registerReducers({ device, nativePopup });

const isSeen = () => appStore.getState().nativePopup.dismissedMap.hasSeenTabTutorial;

it('turns its pages round and round, and counts as seen only once it is left', () => {
  jest.useFakeTimers();
  renderScreen(<TabsOnboardingScreen />);
  for (const title of ['SCORES', 'VUZER', 'FEED', 'FANTASY']) {
    act(() => jest.advanceTimersByTime(5000));
    expect(screen.getByRole('heading')).toHaveTextContent(title);
  }
  expect(isSeen()).toBe(false);
  screen.unmount();
  expect(isSeen()).toBe(true);
  jest.useRealTimers();
});
