/*
 * Checks the two layers of the native gradient text: the unseen text keeps a colour that is fully
 * transparent, and its layout events still reach the caller.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { processColor, StyleSheet } from 'react-native';
import { GradientText } from './gradient_text';

const title = 'Champion';

test('hides the text beneath the gradient with a colour that Android heeds', () => {
  render(<GradientText>{title}</GradientText>);
  const argb = processColor(StyleSheet.flatten(screen.getByText(title).props.style).color);
  // The top byte is the alpha. The whole number must differ from 0, which is what "transparent"
  // turns into.
  expect(Number(argb) >>> 24).toBe(0);
  expect(argb).not.toBe(0);
});

test('tells its caller of its layout too', () => {
  const listeners = { onLayout: jest.fn(), onTextLayout: jest.fn() };
  // The component needs both events for itself, so a caller's handlers are easily lost.
  render(<GradientText {...listeners}>{title}</GradientText>);
  const nativeEvent = { layout: { width: 80, height: 20 }, lines: [] };
  fireEvent(screen.getByText(title), 'layout', { nativeEvent });
  fireEvent(screen.getByText(title), 'textLayout', { nativeEvent });
  expect(listeners.onLayout).toHaveBeenCalledTimes(1);
  expect(listeners.onTextLayout).toHaveBeenCalledTimes(1);
});
