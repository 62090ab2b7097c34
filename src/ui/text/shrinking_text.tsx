import {
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
  useLayoutEffect,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { MeasuredText } from './measured_text';
import type { MeasuredTextProps } from './measured_text_props';
import { followTextSize } from './text_size';
import { useTextScale } from './use_text_size';

interface ShrinkingTextProps extends Omit<MeasuredTextProps, 'isLeast' | 'onOverflow' | 'words'> {
  /** The share of its size that it begins with, and the one that it keeps in any case. */
  firstScale?: number;
  leastScale: number;
  /** What it says instead where even its least size has no room. */
  shorter?: string;
}

interface Fit {
  /** What it is about: the kind of text, and the size that the user wants. */
  of: string;
  scale: number;
  isCut: boolean;
}

function wordsOf(content: ReactNode): string {
  if (Array.isArray(content)) return content.map(wordsOf).join('');
  if (isValidElement<PropsWithChildren>(content)) return wordsOf(content.props.children);
  return String(content ?? '');
}

/** A figure that ticks keeps its size with each new digit. */
const kindOf = (words: string) => words.replace(/\d/g, '0');

/** A text that gets smaller until it has room, down to its least size; there it ends in "…". */
export function ShrinkingText({
  firstScale = 1,
  leastScale,
  shorter,
  style,
  ...props
}: ShrinkingTextProps) {
  const { allowFontScaling, children, numberOfLines } = props;
  const words = wordsOf(children);
  const whole: Fit = {
    of: `${kindOf(words)} ${useTextScale()}`,
    scale: firstScale,
    isCut: false,
  };
  const [last, setFit] = useState(whole);
  const fit = last.of === whole.of ? last : whole;

  const shrink = (share: number) => {
    if (fit.isCut) return;
    // How much too large several lines are, nobody knows.
    const scale = share < 1 ? fit.scale * share * 0.99 : leastScale;
    const isLeast = fit.scale <= leastScale;
    setFit({ ...whole, scale: Math.max(leastScale, scale), isCut: isLeast });
  };

  // Every text without a size of its own is as large as the library's.
  const { fontSize = 14, letterSpacing = 0 } = StyleSheet.flatten(style) ?? {};
  const size = { fontSize: fontSize * fit.scale, letterSpacing: letterSpacing * fit.scale };
  const isWhole = numberOfLines === 1 && !fit.isCut;
  const isShort = fit.isCut && shorter !== undefined;
  const look = [isWhole && styles.whole, style, size];
  return (
    <>
      <MeasuredText
        {...props}
        isLeast={fit.isCut}
        onOverflow={shrink}
        style={allowFontScaling ? followTextSize(look) : look}
        words={words}
      >
        {isShort ? shorter : children}
      </MeasuredText>
      {(fit.scale < firstScale || isShort) && <RoomWatch onChange={() => setFit(whole)} />}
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
  // Browsers draw each text that they clip by itself, and a board full of them would cost a third of
  // every frame. So only what is cut is clipped.
  whole: { overflow: 'visible', minWidth: 0 },
});
