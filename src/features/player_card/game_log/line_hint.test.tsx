import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { renderScreen } from '@/test/render_screen';
import { passTime } from '@/test/time';
import { pressFirst } from '@/test/user';
import { LineHint } from './line_hint';

jest.useFakeTimers();
registerReducers({ device, nativePopup });

const settle = () => [500, 250, 250, 250].forEach(passTime);
const findHint = () => screen.queryByText(/^To make roster decisions/);

it('waits until its line is in the middle of the window, and comes once', () => {
  let top = 10;
  // No view has a place under Jest.
  const { prototype } = View as unknown as { prototype: View };
  prototype.measureInWindow = (tell) => tell(200, top, 38, 20);
  prototype.measure = (tell) => tell(0, 0, 38, 20, 200, top);

  renderScreen(<LineHint />);
  settle();
  expect(findHint()).toBeNull();
  top = 600;
  settle();
  expect(findHint()).toBeOnTheScreen();
  pressFirst('Close');
  settle();
  expect(findHint()).toBeNull();
  expect(appStore.getState().nativePopup.hasSeenOverUnderStatsOnPlayerGameLogTooltip).toBe(true);
});
