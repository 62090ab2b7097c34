import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, Text, View } from 'react-native';
import type { MeasuredTextProps } from './measured_text_props';
import { useTextScale } from './use_text_size';

/** Wider than any line. */
const ENDLESS = 10_000;
/** Sizes are rounded to the device's pixels. */
const ROUNDING = 0.5;

/**
 * A text that tells when it has no room. Phones say nothing of what they cut, and when they fit a text
 * by themselves, it gets as small as 4 points, and Android draws no "…". So an unseen copy with all the
 * room that it wants is laid out beside it, once for each size and wording; of several lines, also for
 * each width.
 */
export function MeasuredText({ onOverflow, words, isLeast, ...props }: MeasuredTextProps) {
  const { allowFontScaling, children, numberOfLines, style } = props;
  const isOneLine = numberOfLines === 1;
  const textScale = useTextScale();
  const [box, setBox] = useState<LayoutRectangle>();
  /** New words change it just before their copy is measured, and before anything is drawn again. */
  const newestBox = useRef<LayoutRectangle>(undefined);
  const [answer, setAnswer] = useState<{ question?: string; width: number }>();
  const text = [StyleSheet.flatten(style)?.fontSize, textScale, words].join(' ');
  const question = box && (isOneLine ? text : `${box.width} ${text}`);
  const isAnswered = question === answer?.question;

  const compareWidth = (needed: number) => {
    // What is folded up has no width, and says nothing yet.
    const width = newestBox.current?.width;
    if (width && needed > width + ROUNDING) onOverflow(width / needed);
  };
  const onBox = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    newestBox.current = layout;
    setBox(layout);
    if (isOneLine && answer && isAnswered) compareWidth(answer.width);
  };
  const onWidth = ({ nativeEvent: { layout: line } }: LayoutChangeEvent) => {
    setAnswer({ question, width: line.width });
    compareWidth(line.width);
  };
  const onHeight = ({ nativeEvent: { layout: whole } }: LayoutChangeEvent) => {
    const { width, height } = newestBox.current ?? {};
    // In a box of another width it is laid out once more.
    if (width && width === box?.width && height && whole.height > height + ROUNDING) onOverflow(1);
  };
  const copy = { allowFontScaling, style: [style, styles.free] };

  return (
    <>
      <Text {...props} onLayout={onBox} />
      {!isAnswered && (
        <View aria-hidden key={question} style={styles.copies}>
          {!isOneLine && (
            <View style={[styles.copy, { width: box?.width }]}>
              <Text {...copy} onLayout={onHeight}>
                {children}
              </Text>
            </View>
          )}
          <Text {...copy} onLayout={onWidth}>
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
