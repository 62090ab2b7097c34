/*
 * Searches the catalogue of GIFs and answers in pages, with the same image under each size name.
 */
import type { Route } from '../../domain';
import { GIF_SIZE, GIFS, gifAddress } from './catalogue';

const PAGE_SIZE = 25;

const SIZES = [
  'original',
  'fixed_height',
  'fixed_height_small',
  'fixed_width',
  'fixed_width_small',
  'preview',
  'preview_gif',
];

const listGifs: Route = ({ query }, { world }) => {
  // Each typed word must begin some word of the GIF: 'foot cel' finds 'touchdown' through
  // 'football' and 'celebrate'. Without a query the whole catalogue matches.
  const wanted = query.get('q')?.toLowerCase().split(' ').filter(Boolean) ?? [];
  const found = GIFS.filter(({ words }) =>
    wanted.every((beginning) => words.some((word) => word.startsWith(beginning))),
  );
  const offset = Number(query.get('offset'));
  // A limit that is missing, 0 or not a number falls back to 25.
  const page = found.slice(offset, offset + (Number(query.get('limit')) || PAGE_SIZE));
  const data = page.map(({ id, caption }) => {
    const image = { url: `${gifAddress(world, id)}?from=list`, ...GIF_SIZE };
    return { id, title: caption, images: Object.fromEntries(SIZES.map((size) => [size, image])) };
  });
  return { data };
};

/** Plays the outside service of GIFs, for anybody and with any key. */
export const gifRoutes = { '/v1/gifs/search': listGifs, '/v1/gifs/trending': listGifs };
