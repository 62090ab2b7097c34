import { createReducer } from '@/core/store';
import type { ById } from '@/utils/records';

/** A mascot in one of its moods. */
export type Sticker = {
  item_type_id: string;
  /** The user's copy; of a built-in mascot there is none. */
  item_id?: string;
  mood: string;
  assets_url?: string;
};

export interface StickerState {
  /** Keys of `recentMap`. One that is sent again keeps its place, so the row holds still. */
  recent: readonly string[];
  recentMap: ById<Sticker>;
}

declare module '@/core/store/types' {
  interface RootState {
    sticker: StickerState;
  }
  interface ActionPayloads {
    'sticker/ADD_RECENT_STICKER': { data: Sticker };
  }
}

const MOST_RECENTS = 12;

const initialState: StickerState = { recent: [], recentMap: {} };

export const reducer = createReducer(initialState, {
  'sticker/ADD_RECENT_STICKER': ({ recent: held, recentMap }, { data }) => {
    const key = `${data.item_type_id}:${data.mood}`;
    const recent = held.includes(key) ? held : [key, ...held].slice(0, MOST_RECENTS);
    const records = recent.map((one) => [one, one === key ? data : recentMap[one]]);
    return { recent, recentMap: Object.fromEntries(records) };
  },
});
