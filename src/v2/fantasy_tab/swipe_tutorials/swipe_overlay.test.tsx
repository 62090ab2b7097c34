/*
 * Checks through the tab hint that the overlay marks itself as seen on drawing, and that two taps
 * go back once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { wrapper } from '@/test/wrapper';
import { TabSwipeTutorialScreen } from './tab_swipe_tutorial_screen';

registerReducers({ device, nativePopup });

const mockGoBack = jest.fn();
// Jest lifts this above the imports and allows only outer names beginning with `mock`. The
// function is read when the hook runs, by which time it is set.
jest.mock('@/navigation/routes/use_app_navigation', () => ({
  useAppNavigation: () => ({ goBack: mockGoBack }),
}));

it('counts as seen at once, and goes back one screen however often it is tapped', () => {
  render(<TabSwipeTutorialScreen leagueStatus="drafting" />, { wrapper });
  expect(screen.getByText('DRAFT')).toBeOnTheScreen();
  expect(appStore.getState().nativePopup.dismissedMap.leagueSwipeTutorial).toBe(true);
  fireEvent.press(screen.getByTestId('swipe-overlay'));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
