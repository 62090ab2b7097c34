const SIZES = [
  'original',
  'fixed_height_small',
  'fixed_height',
  'fixed_width_small',
  'fixed_width',
] as const;
const DETAILS = ['url', 'width', 'height', 'mp4', 'webp'] as const;

/** One GIF in its sizes, flat, so that a message can carry it. Its `original_url` identifies it. */
export type GifRecord = {
  [Name in `${(typeof SIZES)[number] | 'preview'}_${(typeof DETAILS)[number]}`]?: string;
};

/** A GIF as the service describes it: size → detail → text. */
export interface ServiceGif {
  images?: Partial<Record<string, Partial<Record<string, string>>>>;
}

type Source = readonly [field: string, size: string, detail: string];

const SOURCES: Source[] = [
  ...SIZES.flatMap((size) => DETAILS.map((detail): Source => [`${size}_${detail}`, size, detail])),
  ['preview_url', 'preview_gif', 'url'],
  ['preview_width', 'preview', 'width'],
  ['preview_height', 'preview', 'height'],
  ['preview_mp4', 'preview', 'mp4'],
  ['preview_webp', 'preview_webp', 'url'],
];

/** The addresses lose their queries, which tell of the search and not of the picture. */
export const toGifRecord = ({ images }: ServiceGif): GifRecord =>
  Object.fromEntries(
    SOURCES.flatMap(([field, size, detail]) => {
      const value = images?.[size]?.[detail];
      return value ? [[field, String(value).split('?')[0]]] : [];
    }),
  );
