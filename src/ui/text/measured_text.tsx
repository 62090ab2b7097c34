import { useState } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, Text, View } from 'react-native';
import type { MeasuredTextProps } from './measured_text_props';

/** Wider than any line. */
const ENDLESS = 10_000;
/** Sizes are rounded to the device's pixels. */
const ROUNDING = 0.5;

/**
 * A text that tells when it has no room. Phones say nothing of what they cut, and when they fit a text
 * by themselves, it gets as small as 4 points, and Android draws no "…". So an unseen copy with all the
 * room that it wants is laid out beside it, once for each box, size and wording.
 */
export function MeasuredText({ onOverflow, words, ...props }: MeasuredTextProps) {
  const { allowFontScaling, children, numberOfLines, style } = props;
  const isOneLine = numberOfLines === 1;
  const [box, setBox] = useState<LayoutRectangle>();
  const [answered, setAnswered] = useState<string>();
  const question = box && [box.width, StyleSheet.flatten(style)?.fontSize, words].join(' ');

  const compare = ({ nativeEvent: { layout: whole } }: LayoutChangeEvent) => {
    setAnswered(question);
    if (!box) return;
    if (isOneLine && whole.width > box.width + ROUNDING) onOverflow(box.width / whole.width);
    if (!isOneLine && whole.height > box.height + ROUNDING) onOverflow(1);
  };

  return (
    <>
      <Text {...props} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)} />
      {question !== answered && (
        <View aria-hidden style={[styles.copy, { width: isOneLine ? ENDLESS : box?.width }]}>
          <Text
            allowFontScaling={allowFontScaling}
            key={question}
            onLayout={compare}
            style={[style, styles.free]}
          >
            {children}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  copy: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'flex-start',
    opacity: 0,
    pointerEvents: 'none',
  },
  free: {
    position: 'relative',
    alignSelf: 'flex-start',
    flex: 0,
    flexBasis: 'auto',
    flexGrow: 0,
    flexShrink: 0,
    width: 'auto',
    minWidth: 0,
    maxWidth: '100%',
    height: 'auto',
    minHeight: 0,
    maxHeight: ENDLESS,
  },
});
