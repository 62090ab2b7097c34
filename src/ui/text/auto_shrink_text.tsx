import { type ReactNode, useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { useTextOverflow } from './use_text_overflow';
import { useTextScale, useTextSize } from './use_text_size';

interface AutoShrinkTextProps extends Pick<TextProps, 'role' | 'accessibilityRole'> {
  text?: ReactNode;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** The least share of its size. By itself an enlarged text gets as small as any other. */
  minimumScale?: number;
}

const DEFAULT_FONT_SIZE = 12;
const MINIMUM_SCALE = 0.6;

/** A label that steps its font size down, by whole points, until it fits its lines. */
export function AutoShrinkText({
  text,
  style,
  numberOfLines = 1,
  minimumScale,
  ...roles
}: AutoShrinkTextProps) {
  const textScale = useTextScale();
  const leastScale = minimumScale ?? MINIMUM_SCALE / textScale;
  const { fontSize: baseSize = DEFAULT_FONT_SIZE, letterSpacing = 0 } =
    StyleSheet.flatten(style) ?? {};
  const [fontSize, setFontSize] = useState(baseSize);
  const spacing = (letterSpacing * fontSize) / baseSize;
  const smallest = leastScale * baseSize;
  const isWhole = numberOfLines === 1 && fontSize > smallest;
  const size = useTextSize([
    styles.text,
    isWhole && styles.whole,
    style,
    { fontSize, letterSpacing: spacing },
  ]);

  const overflowEvents = useTextOverflow(numberOfLines, (share) => {
    if (fontSize <= smallest) return;
    // Where the width is known, one step is enough.
    const excess = numberOfLines === 1 ? Math.ceil(fontSize * (1 - share)) : 1;
    const most = Math.ceil(fontSize - smallest);
    setFontSize(fontSize - Math.min(most, Math.max(1, excess)));
  });

  return (
    <>
      <Text
        {...roles}
        {...overflowEvents}
        numberOfLines={numberOfLines}
        adjustsFontSizeToFit
        minimumFontScale={leastScale}
        {...size}
      >
        {text}
      </Text>
      {fontSize < baseSize && <RoomWatch onChange={() => setFontSize(baseSize)} />}
    </>
  );
}

/** A window that is turned may have room for the whole size again. Only a text that has shrunk asks. */
function RoomWatch({ onChange }: { onChange: () => void }) {
  const { width } = useAppWindowDimensions();
  const [first] = useState(width);
  useLayoutEffect(() => {
    if (width !== first) onChange();
  });
  return null;
}

const styles = StyleSheet.create({
  text: { includeFontPadding: false },
  // Only the smallest size may be cut off. Browsers draw each text that they clip by itself, and a
  // board full of them would cost a third of every frame.
  whole: { overflow: 'visible', minWidth: 0 },
});
