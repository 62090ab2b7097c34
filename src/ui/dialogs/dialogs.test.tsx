/*
 * Drives the menu and the dialog through the same calls that the app makes, and checks what is on
 * the screen after each. The menu reads its list from the store, while the dialog hears of its
 * openings over the message bus. Timers are fake, and each step has to play its motion to the end,
 * since a closed host draws nothing only after that.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { closeDialog, openDialog, openPopUpMenu } from '@/state/native_ui';
import { reducer as nativeUI } from '@/state/native_ui/reducer';
import { finishMotion } from '@/test/drag';
import { wrapper } from '@/test/wrapper';
import { GlobalPopUpDialog, PopUpMenu } from '.';

registerReducers({ device, nativeUI });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function after(step: () => unknown) {
  // `void` drops what the step returns, so a promise from it is not waited for.
  await act(async () => void step());
  await finishMotion();
}

it('a menu closes at a choice, opens again for the same list, and not for a new host', async () => {
  const options = [{ title: 'Delete', onPress: jest.fn() }];
  const open = () => appStore.dispatch(openPopUpMenu(options));
  render(<PopUpMenu />, { wrapper });
  await after(open);
  expect(screen.queryByRole('heading')).toBeNull();
  await after(() => fireEvent.press(screen.getByText('Delete')));
  expect(options[0].onPress).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();

  await after(open);
  expect(screen.getByText('Delete')).toBeTruthy();
  // A new key mounts a fresh host while the store still holds the list. The first run of its
  // effect is skipped, so nothing opens.
  screen.rerender(<PopUpMenu key="after signing in again" />);
  await finishMotion();
  expect(screen.toJSON()).toBeNull();
});

it('a dialog takes the size of its last opening only, and leaves nothing behind', async () => {
  const size = { width: 200, height: 100 };
  render(<GlobalPopUpDialog />, { wrapper });
  await after(() => openDialog(<Text>Small</Text>, size));
  expect(screen.getByLabelText('Dialog')).toHaveStyle(size);
  // This opening gives a component instead of an element, and no size, so the earlier 200 by 100
  // must not carry over.
  await after(() => openDialog(() => <Text>Large</Text>));
  expect(screen.getByLabelText('Dialog')).toHaveTextContent('Large');
  expect(screen.getByLabelText('Dialog')).not.toHaveStyle(size);
  await after(closeDialog);
  expect(screen.toJSON()).toBeNull();
});
