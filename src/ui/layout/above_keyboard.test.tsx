/*
 * Renders one AboveKeyboard inside another and checks that the outer one alone pads its bottom.
 * The platform and the keyboard's frame have to be set before the render, as no keyboard event
 * follows it.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, Platform, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AboveKeyboard } from './above_keyboard';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
};

test.each([
  ['android', 280, 280 + 48],
  // An iPad's keyboard may reach below the window.
  ['ios', 400, 280],
] as const)(
  'on %s a page ends above the keyboard, and makes room only once',
  (os, whole, height) => {
    jest.replaceProperty(Platform, 'OS', os);
    // The frame begins 280 above the window's lower end in both cases. On iOS it is 400 high, so
    // 120 lie below the window and 280 count. On Android the bottom inset of 48 is added, which
    // makes 328.
    const screenY = Dimensions.get('window').height - 280;
    const frame = { screenX: 0, screenY, width: 360, height: whole };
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
  },
);
