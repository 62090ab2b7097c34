import { toHex } from './text';

/** Red, green and blue, to 255. Not numbers, unless the colour is written with six hexadecimal digits. */
export const toChannels = (color: string) =>
  [0, 2, 4].map((start) => Number.parseInt(color.replace('#', '').slice(start, start + 2), 16));

/** "#FF8000" at 0.5 → "rgba(255, 128, 0, 0.5)". A colour written otherwise stays as it is. */
export function hexToRbgWithOpacity(color: string, opacity: number): string {
  const [, ...pairs] = color.match(/^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i) ?? [];
  if (!pairs.length) return color;
  return `rgba(${pairs.map((pair) => Number.parseInt(pair, 16)).join(', ')}, ${opacity})`;
}

/** Lowers the lightness of "#RRGGBB", then its saturation, each by so many points of a hundred. */
export function darkenAndDesaturate(color: string, darker: number, duller: number): string {
  const channels = toChannels(color).map((channel) => channel / 255);
  const [least, most] = [Math.min(...channels), Math.max(...channels)];
  const widestSpread = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const spread = most - least;
  const lightness = Math.max(0, (least + most) / 2 - darker / 100);
  const saturation =
    spread && Math.max(0, spread / widestSpread((least + most) / 2) - duller / 100);
  // The hue stays: each channel keeps its place between the weakest and the strongest.
  const changed = channels.map((channel) => {
    const place = spread && (channel - least) / spread - 0.5;
    return Math.round(255 * (lightness + place * saturation * widestSpread(lightness)));
  });
  return `#${toHex(changed)}`;
}
