import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';

const FONT = 'node_modules/@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf';

const OPTIONS = {
  font: {
    fontFiles: [join(__dirname, '../..', FONT)],
    loadSystemFonts: false,
    defaultFontFamily: 'Inter',
  },
};

export interface Picture {
  type: string;
  content: Buffer | string;
}

/** What moves, or is lettered beyond the one font. */
const STAYS_DRAWN = /<set |[^\0-\u052f]/;

/**
 * A drawing as the platform sends its pictures. Browsers make a document of every SVG: a list that
 * scrolls past a hundred logos would be measured with a cost that no real one has.
 */
export async function paint(drawing: string): Promise<Picture> {
  if (STAYS_DRAWN.test(drawing)) return { type: 'image/svg+xml', content: drawing };
  const painted = await renderAsync(drawing, OPTIONS);
  return { type: 'image/png', content: painted.asPng() };
}
