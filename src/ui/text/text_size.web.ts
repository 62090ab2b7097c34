import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** How much larger than usual the user wants texts: browsers tell by the page's own size. */
const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;

/** Draws a text at the size that the user has chosen for all pages. */
export function followTextSize(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (scale === 1) return style;
  const { fontSize, letterSpacing, lineHeight } = StyleSheet.flatten(style);
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    letterSpacing !== undefined && { letterSpacing: letterSpacing * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}

export const getTextScale = () => scale;

export const useDeviceTextScale = getTextScale;
