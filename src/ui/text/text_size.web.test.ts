/** @jest-environment jsdom */
import { StyleSheet } from 'react-native';

test('texts grow with the size that the user has set in the browser', () => {
  document.documentElement.style.fontSize = '20px';
  // The scale is read once, as the module loads, so the page's size must be set before this.
  const { followTextSize } = require('./text_size.web') as typeof import('./text_size.web');
  const drawn = followTextSize([
    { fontSize: 30 },
    { fontSize: 16, letterSpacing: -0.4, lineHeight: 20 },
  ]);
  // The scale is 20 / 16 = 1.25, and the later style's 16 wins over the 30.
  expect(StyleSheet.flatten(drawn)).toEqual({ fontSize: 20, letterSpacing: -0.5, lineHeight: 25 });
  expect(StyleSheet.flatten(followTextSize([{ opacity: 1 }]))).toEqual({ opacity: 1 });
});
