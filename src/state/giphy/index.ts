import { type Answered, NETWORK_ERROR, requestTimeLimits } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { serverOperation, storeAction } from '@/core/store';
import { withinTime } from '@/utils/within_time';
import { type GifRecord, type ServiceGif, toGifRecord } from './gif_record';
import type { GiphyState } from './reducer';

export type { GifRecord };

const HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** Callers put "+" between the words of a search, and the service wants it so. */
const encode = (value: string | number) => encodeURIComponent(value).replaceAll('%2B', '+');

/** Not through the API client: the service is somebody else's, and gets no token. */
async function askForGifs(
  list: 'search' | 'trending',
  params: Record<string, string | number>,
): Promise<Answered<GifRecord[]>> {
  try {
    const host = buildSettings.gifService.url ?? config.app.base_api_url;
    const query = Object.entries(params).map(([name, value]) => `${name}=${encode(value)}`);
    const asking = fetch(`${host}/v1/gifs/${list}?${query.join('&')}`, { headers: HEADERS });
    const reading = asking.then((response) => response.json());
    const { data }: { data: (ServiceGif | null)[] } = await withinTime(
      reading,
      requestTimeLimits.POST,
    );
    return { data: data.flatMap((gif) => (gif?.images ? [toGifRecord(gif)] : [])) };
  } catch {
    return { errors: [NETWORK_ERROR] };
  }
}

export const searchGiphy = (query: string, rating = 'r', limit = 25, offset = 0) =>
  serverOperation({
    request: () =>
      askForGifs('search', {
        q: query,
        api_key: buildSettings.gifService.key,
        rating,
        limit,
        offset,
      }),
    completed: (links = []) => ({ type: 'giphy/SEARCH_GIPHY_COMPLETED', links }),
    failed: { type: 'giphy/SEARCH_GIPHY_ERROR' },
  });

export const getTrendingGiphy = (offset = 0) =>
  serverOperation({
    request: () => askForGifs('trending', { api_key: buildSettings.gifService.key, offset }),
    completed: (links = []) => ({ type: 'giphy/GET_TRENDING_GIPHY_COMPLETED', links }),
    failed: { type: 'giphy/GET_TRENDING_GIPHY_ERROR' },
  });

export const addGiphyFavorite = (data: GifRecord) =>
  storeAction({ type: 'giphy/ADD_GIPHY_FAVORITE', data });

export const removeGiphyFavorite = (data: GifRecord) =>
  storeAction({ type: 'giphy/REMOVE_GIPHY_FAVORITE', data });

export const addGiphyRecent = (data: GifRecord) =>
  storeAction({ type: 'giphy/ADD_GIPHY_RECENT', data });

export const initKeywordGiphy = (data: GiphyState['keywords']) =>
  storeAction({ type: 'giphy/INIT_KEYWORD_GIPHY', data });
