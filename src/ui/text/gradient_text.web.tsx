import { memo } from 'react';
import type { TextStyle } from 'react-native';
import type { GradientPoint } from '../theme';
import { AppText } from './app_text';
import type { GradientTextProps } from './gradient_text_props';

/** The gradient as browsers name it: an angle, and how far along it each colour stands. */
function toBackground(colors: readonly string[], start: GradientPoint, end: GradientPoint): string {
  const [x, y] = [end.x - start.x, end.y - start.y];
  const length = Math.abs(x) + Math.abs(y) || 1;
  const locate = (point: GradientPoint) =>
    0.5 + ((point.x - 0.5) * x + (point.y - 0.5) * y) / length;
  const [first, last] = [locate(start), locate(end)];
  const stops = colors.map((color, index) => {
    const part = index / Math.max(colors.length - 1, 1);
    return `${color} ${100 * (first + part * (last - first))}%`;
  });
  return `linear-gradient(${Math.atan2(y, x) + Math.PI / 2}rad, ${stops.join(', ')})`;
}

/** Text whose glyphs are filled with a gradient: browsers cut a background out along a text. */
function GradientTextView({
  colors = ['white', 'white'],
  gradientStart = { x: 0, y: 0 },
  gradientEnd = { x: 1, y: 0 },
  style,
  ...props
}: GradientTextProps) {
  const filled = {
    backgroundImage: toBackground(colors, gradientStart, gradientEnd),
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return <AppText {...props} style={[style, filled]} />;
}

export const GradientText = memo(GradientTextView);
