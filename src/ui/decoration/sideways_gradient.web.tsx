import { toElementStyle } from '@/platform/element_style.web';
import type { SidewaysGradientProps } from './sideways_gradient';

/** The library's view measures itself and is drawn twice, since its gradients may run aslant. */
export function SidewaysGradient({ colors, stops = [0, 1], style }: SidewaysGradientProps) {
  const shades = colors.map((color, index) => `${color} ${100 * stops[index]}%`);
  const look = toElementStyle(style);
  const backgroundImage = `linear-gradient(to right, ${shades.join()})`;
  return <div {...look} style={{ ...look.style, backgroundImage }} />;
}
