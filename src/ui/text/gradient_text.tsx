/*
 * Draws gradient text in two layers: an ordinary text with an invisible colour, and an SVG with
 * the same glyphs on top of it. The text does the wrapping and reports its size and its lines,
 * which are kept as state. Each reported line then becomes one SVG text, and all of them refer to
 * a single gradient measured over the whole box. Until the first layout events arrive there are no
 * lines, so no glyphs are seen.
 */
import { memo, useId, useState } from 'react';
import { StyleSheet, type TextLayoutLine, type TextStyle, View } from 'react-native';
import { Defs, LinearGradient, Stop, Svg, SvgText } from '../svg';
import { Fonts } from '../theme';
import { AppText } from './app_text';
import type { GradientTextProps } from './gradient_text_props';
import { useTextScale } from './use_text_size';

/** The glyphs of one line, where the platform has laid that line out. */
function GradientLine({
  line,
  style,
  fill,
}: {
  line: TextLayoutLine;
  style: TextStyle;
  fill: string;
}) {
  // The line's position comes from a layout that is already scaled, while the style holds the
  // unscaled font size. Without this factor, enlarged glyphs would be too small for their places.
  const scale = useTextScale();
  const { fontFamily, fontSize = 0, fontWeight, letterSpacing } = style;
  return (
    <SvgText
      x={line.x}
      y={line.y + line.ascender}
      fill={fill}
      fontFamily={fontFamily}
      fontSize={fontSize * scale}
      fontWeight={fontWeight}
      letterSpacing={letterSpacing}
    >
      {line.text}
    </SvgText>
  );
}

/** Text whose glyphs are filled with a gradient that spans the whole text. */
function GradientTextView({
  colors = ['white', 'white'],
  gradientStart = { x: 0, y: 0 },
  gradientEnd = { x: 1, y: 0 },
  style,
  ...props
}: GradientTextProps) {
  // Each instance needs its own gradient id, since the lines find their fill by it.
  const id = useId();
  const [lines, setLines] = useState<TextLayoutLine[]>([]);
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The gradient's ends are fractions of these: at a width of 80, the default runs from x = 0 to x
  // = 80 across every line.
  const { width, height } = size;

  return (
    <View>
      <AppText
        {...props}
        style={[style, styles.hidden]}
        onLayout={(event) => {
          // These handlers stand after the spread props and so replace the caller's, which is why
          // they pass the event on.
          setSize(event.nativeEvent.layout);
          props.onLayout?.(event);
        }}
        onTextLayout={(event) => {
          setLines(event.nativeEvent.lines);
          props.onTextLayout?.(event);
        }}
      />
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            x1={gradientStart.x * width}
            y1={gradientStart.y * height}
            x2={gradientEnd.x * width}
            y2={gradientEnd.y * height}
          >
            {colors.map((color, index) => (
              <Stop key={index} offset={index / Math.max(colors.length - 1, 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        {lines.map((line, index) => (
          <GradientLine
            key={index}
            line={line}
            style={StyleSheet.flatten([styles.font, style])}
            fill={`url(#${id})`}
          />
        ))}
      </Svg>
    </View>
  );
}

export const GradientText = memo(GradientTextView);

/**
 * The font entry lies beneath the caller's style for the SVG glyphs, which inherit nothing from
 * the text below them.
 */
const styles = StyleSheet.create({
  font: { fontFamily: Fonts.INTER_REGULAR, fontSize: 14 },
  // Unseen, yet read aloud, which a text of no opacity is not. Android takes "transparent" for no
  // colour at all, and draws black.
  hidden: { color: '#ffffff00' },
});
