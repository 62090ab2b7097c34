import { createReducer } from '@/core/store';
import type { User } from '@/state/auth';
import type { ById } from '@/utils/records';
import type { GifRecord } from './gif_record';

export interface GiphyState {
  keywords: ById<unknown>;
  /** The oldest first. */
  favorites: readonly GifRecord[];
  /** Those sent, the newest first. */
  recents: readonly GifRecord[];
  /** Whose they are: they exist on this device only, so they wait there while he is signed out. */
  userId: string;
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

const initialState: GiphyState = { keywords: {}, favorites: [], recents: [], userId: '' };

/** Somebody else begins with none. */
const receive = ({ userId }: GiphyState, { user_id: newId = '' }: Partial<User> = {}) =>
  userId === newId ? undefined : { ...initialState, userId: newId };

export const reducer = createReducer(initialState, {
  'giphy/INIT_KEYWORD_GIPHY': (_, { data }) => ({ keywords: data }),
  'auth/LOGIN_COMPLETED': (state, { user }) => receive(state, user),
  'auth/SIGN_UP_COMPLETED': (state, { user }) => receive(state, user),
  DEV_AUTH_SET: (state, { data }) => receive(state, data.user),
  // Who has none leaves no trace.
  'auth/LOGOUT_COMPLETED': ({ favorites, recents }) =>
    favorites.length || recents.length ? undefined : initialState,
  'auth/DELETE_ACCOUNT_COMPLETED': () => initialState,
  'giphy/ADD_GIPHY_FAVORITE': ({ favorites }, { data }) => ({ favorites: [...favorites, data] }),
  'giphy/REMOVE_GIPHY_FAVORITE': ({ favorites }, { data }) => ({
    favorites: without(favorites, data),
  }),
  'giphy/ADD_GIPHY_RECENT': ({ recents }, { data }) => ({
    recents: [data, ...without(recents, data)].slice(0, MOST_RECENTS),
  }),
});
