/*
 * Puts an `AboveKeyboard` page into the panel with a keyboard 280 high, and checks that just one
 * of the two makes room: the panel at the bottom, the page itself at the top.
 */
import { screen } from '@testing-library/react-native';
import { Dimensions, Keyboard } from 'react-native';
import { registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { renderScreen } from '@/test/render_screen';
import { AboveKeyboard } from '../layout';
import { OverlayModal } from './overlay_modal';

registerReducers({ device });

test.each([
  ['top', 280],
  ['bottom', undefined],
] as const)(
  'the page in a panel at the %s makes room for the keyboard if that does not lift it',
  (position, paddingBottom) => {
    // The frame starts 280 above the window's lower edge and is 280 high, so it ends exactly
    // there.
    const screenY = Dimensions.get('window').height - 280;
    const frame = { screenX: 0, screenY, width: 360, height: 280 };
    const metrics = jest.spyOn(Keyboard, 'metrics').mockReturnValue(frame);
    renderScreen(
      <OverlayModal label="Panel" position={position}>
        <AboveKeyboard testID="page" />
      </OverlayModal>,
    );
    expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom });
    metrics.mockRestore();
  },
);
