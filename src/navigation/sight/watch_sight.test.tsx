/*
 * Covers and uncovers a home screen in a real stack, to check when a store change redraws it and
 * that bus messages reach it all along. The home screen reports its draws and messages to two
 * mocks, and `step` makes each change and waits before anything is asserted. The moves build on
 * one another: the overlay opened first is still there when the card above it goes.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore, registerReducers, useAppSelector } from '@/core/store';
import { updateDeviceDimensions } from '@/state/device';
import { reducer as device } from '@/state/device/reducer';
import { wrapper } from '@/test/wrapper';
import { useMessageBus } from '@/ui/hooks';
import { DeclaredStack } from '../routes/declared_routes';
import { screen, stack } from '../routes/screen_interface';

registerReducers({ device });

const drawn = jest.fn();
const heard = jest.fn();

function Watcher() {
  drawn(useAppSelector((state) => state.device.height));
  useMessageBus((stream) => stream.subscribe(heard), []);
  return null;
}

const load = async () => ({ Watcher, Page: () => null });
const screens = {
  Home: stack('Watcher', { Watcher: screen(load) }),
  Card: screen(load, 'Page'),
  Overlay: screen(load, 'Page', { presentation: 'transparentModal' }),
};

/**
 * Waits for one frame inside `act`, so that updates which the change sets off are flushed before
 * the next assertion.
 */
const step = (change: () => unknown) =>
  act(async () => {
    change();
    await new Promise(requestAnimationFrame);
  });
const resize = (height: number) => step(() => appStore.dispatch(updateDeviceDimensions(1, height)));

it('redraws a screen only while it can be seen, and lets it hear the bus all along', async () => {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={container}>
      <DeclaredStack screens={screens} />
    </NavigationContainer>,
    { wrapper },
  );
  await step(() => container.navigate('Overlay'));
  await resize(500);
  expect(drawn).toHaveBeenLastCalledWith(500);

  await step(() => container.navigate('Card'));
  // Forgets the draws so far, so that the check below sees only what the resize and the message
  // cause.
  drawn.mockClear();
  await resize(600);
  await step(() => messageStream.onNext({ type: 'support' }));
  expect(drawn).not.toHaveBeenCalled();
  expect(heard).toHaveBeenCalledWith({ type: 'support' });

  // With the card on top, its index 2 was the cover and both routes below it were out of sight.
  // Now the transparent overlay is passed over, the cover is index 0, and the home screen catches
  // up with 600 without another dispatch.
  await step(() => container.goBack());
  expect(drawn).toHaveBeenLastCalledWith(600);
});
