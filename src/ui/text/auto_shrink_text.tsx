import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { useTextOverflow } from './use_text_overflow';
import { useTextSize } from './use_text_size';

interface AutoShrinkTextProps extends Pick<TextProps, 'role' | 'accessibilityRole'> {
  text?: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

const DEFAULT_FONT_SIZE = 12;
const MINIMUM_SCALE = 0.6;

/** A label that steps its font size down, a point at a time, until it fits its lines. */
export function AutoShrinkText({ text, style, numberOfLines = 1, ...roles }: AutoShrinkTextProps) {
  const baseSize = StyleSheet.flatten(style)?.fontSize ?? DEFAULT_FONT_SIZE;
  const [fontSize, setFontSize] = useState(baseSize);
  const size = useTextSize([styles.text, style, { fontSize }]);

  const overflowEvents = useTextOverflow(numberOfLines, () => {
    if (fontSize > MINIMUM_SCALE * baseSize) setFontSize(fontSize - 1);
  });

  return (
    <Text
      {...roles}
      {...overflowEvents}
      numberOfLines={numberOfLines}
      adjustsFontSizeToFit
      minimumFontScale={MINIMUM_SCALE}
      {...size}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { includeFontPadding: false } });
