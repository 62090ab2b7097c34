import { Children, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { AppTextProps } from './app_text';
import { followTextSize, getTextScale } from './text_size';
import { useTextOverflow } from './use_text_overflow';

interface Fit {
  words: string;
  /** The share of its enlarged size. */
  size: number;
  isFinal: boolean;
}

/** Browsers can't fit a text by themselves, so it is measured. */
export function EnlargedText({ style, ...props }: AppTextProps) {
  const { children, numberOfLines = 1 } = props;
  const designed = 1 / getTextScale();
  const words = Children.toArray(children)
    .filter((child) => typeof child !== 'object')
    .join('');
  const whole: Fit = { words, size: 1, isFinal: false };
  const [last, setFit] = useState(whole);
  const fit = last.words === words ? last : whole;

  const overflowEvents = useTextOverflow(numberOfLines, (share) => {
    if (fit.isFinal) return;
    const isOneLine = share < 1;
    // How much too large several lines are, nobody knows.
    const needed = isOneLine ? fit.size * share * 0.99 : designed;
    // What is cut at its designed size too may as well be large.
    const isTooLong = isOneLine
      ? fit.size === 1 && needed < designed * 0.95
      : fit.size === designed;
    const size = isTooLong ? 1 : Math.max(designed, needed);
    setFit({ words, size, isFinal: isTooLong || (isOneLine && size === designed) });
  });

  // Every text without a size of its own is as large as the library's.
  const { fontSize = 14 } = StyleSheet.flatten(style);
  return (
    <Text
      {...props}
      {...overflowEvents}
      style={followTextSize([style, { fontSize: fontSize * fit.size }])}
    />
  );
}
