import { weakMapMemoize } from 'reselect';
import { toChannels } from '@/utils/colors';
import { toHex } from '@/utils/text';
import { ColorsV2 } from './colors_v2';

/** What small text needs against its ground, by the accessibility guidelines. */
const LEAST_CONTRAST = 4.5;
const WHITE = '#ffffff';
const BLACK = '#000000';
const SHADES = 50;

const isPlain = (color: string) => /^#[\da-f]{6}$/i.test(color);

function getLuminance(color: string): number {
  const [red, green, blue] = toChannels(color).map((channel) =>
    channel <= 10 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1, for equal colours, to 21 for black and white. */
export function getContrast(one: string, other: string): number {
  const [first, second] = [one, other].map((color) => getLuminance(color) + 0.05);
  return Math.max(first / second, second / first);
}

/** For a label on a fill, or on a gradient's colours: white, or navy where only that can be read. */
export function getLabelColor(...fills: readonly string[]): string {
  if (!fills.length || !fills.every(isPlain)) return WHITE;
  const worst = (label: string) => Math.min(...fills.map((fill) => getContrast(label, fill)));
  return worst(WHITE) >= worst(ColorsV2.APP_NAVY) ? WHITE : ColorsV2.APP_NAVY;
}

/** A plain colour that lies this share of the way from one to another. */
export function blendColors(from: string, to: string, share: number): string {
  const ends = toChannels(to);
  const channels = toChannels(from).map((channel, index) =>
    Math.round(channel + (ends[index] - channel) * share),
  );
  return `#${toHex(channels)}`;
}

/**
 * The nearest shade of a colour that stands out from another: of a text from its ground, or of a
 * fill from the text on it. Colours that are named or can be seen through stay as they are.
 */
export const toLegible = weakMapMemoize((color: string, against: string): string => {
  if (!isPlain(color) || !isPlain(against)) return color;
  const end = getContrast(WHITE, against) > getContrast(BLACK, against) ? WHITE : BLACK;
  let shade = color;
  for (let step = 1; step <= SHADES && getContrast(shade, against) < LEAST_CONTRAST; step += 1) {
    shade = blendColors(color, end, step / SHADES);
  }
  return shade;
});
