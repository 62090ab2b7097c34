import { createReducer } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';

/** The messages themselves are in the chat cache, outside the store. */
export interface CommentState {
  /** Which chats the device holds: known from the start on, without opening the database. */
  storedChats: ById<true>;
}

declare module '@/core/store/types' {
  interface RootState {
    comment: CommentState;
  }
}

const initialState: CommentState = { storedChats: {} };

export const reducer = createReducer(initialState, {
  'comment/CHAT_STORED': ({ storedChats }, { key }) => ({
    storedChats: withEntry(storedChats, key, true),
  }),
});
