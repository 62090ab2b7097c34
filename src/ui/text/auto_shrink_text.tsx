import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { ShrinkingText } from './shrinking_text';
import { useTextScale } from './use_text_size';

interface AutoShrinkTextProps extends Pick<TextProps, 'role' | 'accessibilityRole'> {
  text?: ReactNode;
  /** What it says instead where there is no room for all of it. */
  shorter?: string;
  /** By how much it may shrink from its designed size. Otherwise its kind tells. */
  leastScale?: number;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

const DEFAULT_FONT_SIZE = 12;

/** Smaller, a text is hard to read, or looks unlike its neighbours. */
const LEAST_SIZE = 13;
const LEAST_SCALE = 0.85;

/** A figure that is cut is another one. */
const LEAST_FIGURE_SCALE = 0.6;
const isFigure = (text: ReactNode) => !/\p{L}/u.test(String(text));

const getLeastScale = (text: ReactNode, size: number) =>
  isFigure(text) ? LEAST_FIGURE_SCALE : Math.max(LEAST_SIZE / size, LEAST_SCALE);

/** A label that gives way a little before it ends in "…". */
export function AutoShrinkText({
  text,
  shorter,
  leastScale,
  style,
  numberOfLines = 1,
  ...roles
}: AutoShrinkTextProps) {
  const textScale = useTextScale();
  const { fontSize = DEFAULT_FONT_SIZE } = StyleSheet.flatten(style) ?? {};
  const ofDesign = leastScale ?? getLeastScale(text, fontSize);
  return (
    <ShrinkingText
      {...roles}
      allowFontScaling={textScale !== 1}
      // The same size, however large the user wants his texts.
      leastScale={Math.min(1, ofDesign / textScale)}
      mayEnd={!isFigure(text)}
      numberOfLines={numberOfLines}
      shorter={shorter}
      style={[styles.text, { fontSize }, style]}
    >
      {text}
    </ShrinkingText>
  );
}

const styles = StyleSheet.create({ text: { includeFontPadding: false } });
