import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';
import { drag, finishMotion } from '@/test/drag';
import { DragScrollView } from './drag_scroll_view';
import { isDrag } from './snap_points';
import { SnapView, type SnapViewHandle, type SnapViewProps } from './snap_view';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const panel = (props: Partial<SnapViewProps>, lowest = 600) => (
  <SnapView
    points={[
      { offset: 0, id: 'open' },
      { offset: 300, id: 'half' },
      { offset: lowest, id: 'closed' },
    ]}
    testID="panel"
    {...props}
  />
);
const getPlace = () => getAnimatedStyle(screen.getByTestId('panel')).transform;

it.each([
  ['a short pull', 100, 0, 'open', 0],
  ['a pull past the middle', 200, 0, 'half', 300],
  ['a short flick', 60, 2500, 'closed', 600],
  ['a long pull that is flicked back', 400, -1500, 'open', 0],
  ['a pull beyond the bounds', -500, 1000, 'half', 300],
])('settles after %s', async (_, distance, speed, id, offset) => {
  const listeners = { onDragEnd: jest.fn(), onRest: jest.fn() };
  render(panel(listeners));
  await drag('panel', distance, speed);
  expect(listeners.onDragEnd.mock.calls).toEqual([[{ id, offset }, offset / 300]]);
  expect(listeners.onRest.mock.calls).toEqual([[{ id, offset }, offset / 300]]);
  expect(getPlace()).toEqual([{ translateY: offset }]);
});

it('moves by code, and stays with its point when that moves', async () => {
  const props = { ref: createRef<SnapViewHandle>(), onDragEnd: jest.fn(), onRest: jest.fn() };
  render(panel(props));
  act(() => props.ref.current?.snapTo(2));
  await finishMotion();
  screen.rerender(panel(props, 450));
  await finishMotion();
  expect(getPlace()).toEqual([{ translateY: 450 }]);
  expect(props.onRest).toHaveBeenCalledTimes(1);
  expect(props.onDragEnd).not.toHaveBeenCalled();
});

it.each([
  ['a trembling tap', { along: 3 }, undefined],
  ['a pull', { along: 12 }, true],
  ['a sideways swipe', { along: 8, across: 12 }, false],
  ['a push against its bound, which a list inside may want', { along: -12 }, false],
  ['a pull on a scrolled list', { along: 12, isOnScrolledList: true }, false],
])('judges %s', (_, move, verdict) => {
  const atTop = { across: 0, offset: 0, bounds: { min: 0, max: 300 }, isOnScrolledList: false };
  expect(isDrag({ ...atTop, ...move })).toBe(verdict);
});

it("has an iPhone's list wait until it knows whether it is pulled itself", async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios');
  const module = 'react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule';
  const configure = jest.spyOn(jest.requireMock(module).default, 'updateGestureHandler');
  jest.useRealTimers();
  render(panel({ children: <DragScrollView /> }));
  await act(() => new Promise(setImmediate));
  system.restore();
  const { handlerTag } = getByGestureTestId('panel');
  const waiting = expect.objectContaining({ waitFor: [handlerTag] });
  expect(configure).toHaveBeenCalledWith(expect.any(Number), waiting);
});
