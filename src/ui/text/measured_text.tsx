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
export function MeasuredText({ onOverflow, words, isLeast, ...props }: MeasuredTextProps) {
  const { allowFontScaling, children, numberOfLines, style } = props;
  const isOneLine = numberOfLines === 1;
  const [box, setBox] = useState<LayoutRectangle>();
  const [answered, setAnswered] = useState<string>();
  const question = box && [box.width, StyleSheet.flatten(style)?.fontSize, words].join(' ');

  const compareWidth = ({ nativeEvent: { layout: line } }: LayoutChangeEvent) => {
    setAnswered(question);
    if (box && line.width > box.width + ROUNDING) onOverflow(box.width / line.width);
  };
  const compareHeight = ({ nativeEvent: { layout: whole } }: LayoutChangeEvent) => {
    if (box && whole.height > box.height + ROUNDING) onOverflow(1);
  };
  const copy = { allowFontScaling, style: [style, styles.free] };

  return (
    <>
      <Text {...props} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)} />
      {question !== answered && (
        <View aria-hidden key={question} style={styles.copies}>
          {!isOneLine && (
            <View style={[styles.copy, { width: box?.width }]}>
              <Text {...copy} onLayout={compareHeight}>
                {children}
              </Text>
            </View>
          )}
          <Text {...copy} onLayout={compareWidth}>
            {isOneLine ? children : words.replace(/\s+/g, '\n')}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  copies: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: ENDLESS,
    alignItems: 'flex-start',
    opacity: 0,
    pointerEvents: 'none',
  },
  copy: { alignItems: 'flex-start' },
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
