/*
 * Exercises the modal inside a real layer host, with fake timers and helpers that play a pull and
 * let motion finish. The cases render a sheet, then rerender it or act on it, and look at what is
 * drawn or how often the shared `onClose` mock was called. That mock never changes `visible`, so a
 * sheet goes away only when a test rerenders it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { registerReducers } from '@/core/store';
import { reducer as deviceReducer } from '@/state/device/reducer';
import { drag, finishMotion } from '@/test/drag';
import { wrapper as Store } from '@/test/wrapper';
import { GestureModal, type GestureModalProps } from './gesture_modal';
import { LayerOutlet, LayerProvider } from './layers';

// The modal's surface reads the status bar's height from `state.device`, so this slice has to be
// registered before anything renders.
registerReducers({ device: deviceReducer });

/**
 * With a host around it a `Layer` draws nothing in place, so without the outlet no sheet would
 * appear.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Store>
    <LayerProvider>
      {children}
      <LayerOutlet />
    </LayerProvider>
  </Store>
);

const onClose = jest.fn();
const sheet = (content: string, props: Partial<GestureModalProps> = {}) => (
  <GestureModal label="Sheet" onClose={onClose} visible {...props}>
    <Text>{content}</Text>
  </GestureModal>
);

// An open sheet hides all else from screen readers, the area beside it included.
const everywhere = { includeHiddenElements: true };
const pressBeside = () => fireEvent.press(screen.getByTestId('sheet-backdrop', everywhere));

beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockClear();
});
afterEach(() => jest.useRealTimers());

test('keeps its content while it slides out, and then leaves nothing behind', async () => {
  render(sheet('players'), { wrapper });
  await finishMotion();
  screen.rerender(sheet('', { visible: false }));
  expect(screen.getByText('players')).toBeTruthy();
  await finishMotion();
  expect(screen.toJSON()).toBeNull();
});

test('asks to be closed by a press beside it, unless its content decides', async () => {
  render(sheet('players', { preventClose: true }), { wrapper });
  await finishMotion();
  pressBeside();
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(sheet('players'));
  pressBeside();
  expect(onClose).toHaveBeenCalledTimes(1);
});

// Offsets grow downwards: 900 carries a bottom sheet out, but pushes a top one against its own
// edge, which needs -900. A pull of 40 falls back to open.
test.each([
  [{ position: 'bottom' }, 900, 1],
  [{ position: 'bottom' }, 40, 0],
  [{ position: 'top' }, -900, 1],
  [{ position: 'top' }, 900, 0],
  [{ dragEnabled: false }, 900, 0],
] as const)('%o, pulled by %d, asks %d times to be closed', async (props, distance, times) => {
  render(sheet('players', props), { wrapper });
  await finishMotion();
  await drag('sheet', distance);
  expect(onClose).toHaveBeenCalledTimes(times);
  // This owner never agrees, so the sheet is back.
  await finishMotion();
  expect(getAnimatedStyle(screen.getByTestId('sheet')).transform).toEqual([{ translateY: 0 }]);
});

test('what opens last is on top, wherever it stands', () => {
  const both = (visible: boolean) => (
    <>
      {sheet('later', { visible })}
      {sheet('sooner')}
    </>
  );
  // 'later' stands first in the tree but mounts its layer second, so the host's map, and with it
  // the outlet, puts it after 'sooner'.
  render(both(false), { wrapper });
  screen.rerender(both(true));
  const texts = screen.getAllByText(/er$/, everywhere).map(({ props }) => props.children);
  expect(texts).toEqual(['sooner', 'later']);
});
