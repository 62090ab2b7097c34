/** Field → the size and the detail that the service gives for it. Messages and devices keep these names. */
const SOURCES = {
  original_url: ['original', 'url'],
  original_width: ['original', 'width'],
  original_height: ['original', 'height'],
  original_mp4: ['original', 'mp4'],
  original_webp: ['original', 'webp'],
  fixed_height_small_url: ['fixed_height_small', 'url'],
  fixed_height_small_width: ['fixed_height_small', 'width'],
  fixed_height_small_height: ['fixed_height_small', 'height'],
  fixed_height_small_mp4: ['fixed_height_small', 'mp4'],
  fixed_height_small_webp: ['fixed_height_small', 'webp'],
  fixed_height_url: ['fixed_height', 'url'],
  fixed_height_width: ['fixed_height', 'width'],
  fixed_height_height: ['fixed_height', 'height'],
  fixed_height_mp4: ['fixed_height', 'mp4'],
  fixed_height_webp: ['fixed_height', 'webp'],
  fixed_width_small_url: ['fixed_width_small', 'url'],
  fixed_width_small_width: ['fixed_width_small', 'width'],
  fixed_width_small_height: ['fixed_width_small', 'height'],
  fixed_width_small_mp4: ['fixed_width_small', 'mp4'],
  fixed_width_small_webp: ['fixed_width_small', 'webp'],
  fixed_width_url: ['fixed_width', 'url'],
  fixed_width_width: ['fixed_width', 'width'],
  fixed_width_height: ['fixed_width', 'height'],
  fixed_width_mp4: ['fixed_width', 'mp4'],
  fixed_width_webp: ['fixed_width', 'webp'],
  preview_url: ['preview_gif', 'url'],
  preview_width: ['preview', 'width'],
  preview_height: ['preview', 'height'],
  preview_mp4: ['preview', 'mp4'],
  preview_webp: ['preview_webp', 'url'],
} as const;

/** One GIF in its sizes, flat, so that a message can carry it. Its `original_url` identifies it. */
export type GifRecord = { [Field in keyof typeof SOURCES]?: string };

/** A GIF as the service describes it: size → detail → text. */
export interface ServiceGif {
  images?: Partial<Record<string, Partial<Record<string, string>>>>;
}

/** The addresses lose their queries, which tell of the search and not of the picture. */
export const toGifRecord = ({ images }: ServiceGif): GifRecord =>
  Object.fromEntries(
    Object.entries(SOURCES).flatMap(([field, [size, detail]]) => {
      const value = images?.[size]?.[detail];
      return value ? [[field, String(value).split('?')[0]]] : [];
    }),
  );
