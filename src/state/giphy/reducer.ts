import { createReducer } from '@/core/store';
import type { ById } from '@/utils/records';
import type { GifRecord } from './gif_record';

export interface GiphyState {
  keywords: ById<unknown>;
  /** The oldest first. */
  favorites: readonly GifRecord[];
  /** Those sent, the newest first. */
  recents: readonly GifRecord[];
}

declare module '@/core/store/types' {
  interface RootState {
    giphy: GiphyState;
  }
  interface ActionPayloads {
    'giphy/SEARCH_GIPHY_COMPLETED': { links: GifRecord[] };
    'giphy/GET_TRENDING_GIPHY_COMPLETED': { links: GifRecord[] };
    'giphy/INIT_KEYWORD_GIPHY': { data: GiphyState['keywords'] };
    'giphy/ADD_GIPHY_FAVORITE': { data: GifRecord };
    'giphy/REMOVE_GIPHY_FAVORITE': { data: GifRecord };
    'giphy/ADD_GIPHY_RECENT': { data: GifRecord };
  }
}

const MOST_RECENTS = 20;

const without = (gifs: readonly GifRecord[], { original_url: url }: GifRecord) =>
  gifs.filter((gif) => gif.original_url !== url);

const initialState: GiphyState = { keywords: {}, favorites: [], recents: [] };

export const reducer = createReducer(initialState, {
  'giphy/INIT_KEYWORD_GIPHY': (_, { data }) => ({ keywords: data }),
  'giphy/ADD_GIPHY_FAVORITE': ({ favorites }, { data }) => ({ favorites: [...favorites, data] }),
  'giphy/REMOVE_GIPHY_FAVORITE': ({ favorites }, { data }) => ({
    favorites: without(favorites, data),
  }),
  'giphy/ADD_GIPHY_RECENT': ({ recents }, { data }) => ({
    recents: [data, ...without(recents, data)].slice(0, MOST_RECENTS),
  }),
});
