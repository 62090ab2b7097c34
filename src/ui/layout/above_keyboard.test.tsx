import { render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AboveKeyboard } from './above_keyboard';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
};

test.each([
  ['android', 280 + 48],
  ['ios', 280],
] as const)('on %s a page ends above the keyboard, and makes room only once', (os, height) => {
  jest.replaceProperty(Platform, 'OS', os);
  const frame = { screenX: 0, screenY: 312, width: 360, height: 280 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(frame);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AboveKeyboard testID="page">
        <AboveKeyboard testID="part">
          <View />
        </AboveKeyboard>
      </AboveKeyboard>
    </SafeAreaProvider>,
  );
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: height });
  expect(screen.getByTestId('part')).not.toHaveStyle({ paddingBottom: height });
  jest.restoreAllMocks();
});
