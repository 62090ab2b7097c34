import { toChannels } from '@/utils/colors';

/** How bright a six-digit colour looks, from 0 to 255. */
export function getBrightness(color: string): number {
  const [red, green, blue] = toChannels(color);
  return (299 * red + 587 * green + 114 * blue) / 1000;
}

export const hexIsLight = (color: string): boolean => getBrightness(color) > 155;
