/** How bright a six-digit colour looks, from 0 to 255. */
export function getBrightness(color: string): number {
  const digits = color.replace('#', '');
  const [red, green, blue] = [0, 2, 4].map((start) =>
    Number.parseInt(digits.slice(start, start + 2), 16),
  );
  return (299 * red + 587 * green + 114 * blue) / 1000;
}

export const hexIsLight = (color: string): boolean => getBrightness(color) > 155;
