/*
 * Turns a pretended phone and opens and closes its keyboard, to see when GivesWay hides its
 * content.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Text } from 'react-native';
import { GivesWay } from './gives_way';

const turnTo = (width: number, height: number) =>
  act(() => {
    const size = { width, height, scale: 1, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  });
const type = (height: number) =>
  act(() => {
    const endCoordinates = { screenX: 0, screenY: 0, width: 400, height };
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates });
  });

it('makes way for the field on a turned phone, and stays on an upright one', () => {
  render(
    <GivesWay>
      <Text>Withdraw</Text>
    </GivesWay>,
  );
  // The text stays mounted under `display: 'none'`, so a query that included hidden elements would
  // find it in every step.
  const isThere = () => !!screen.queryByText('Withdraw', { includeHiddenElements: false });
  turnTo(390, 844);
  type(300);
  expect(isThere()).toBe(true);
  // The keyboard is still open from the step before: of a height of 390 it leaves 90, where
  // upright it left 544.
  turnTo(844, 390);
  expect(isThere()).toBe(false);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(isThere()).toBe(true);
});
