/*
 * Lets a benchmark fill chats, receive messages and count what was stored, through an object put
 * on the global scope. Every message is dispatched to the app's store, and a database read then
 * holds the caller until the writes are through. The reducers are imported for their effect alone,
 * and offerChatCache signs a user in before it hands out the object.
 */
import '@/app/reducers';
import { appStore } from '@/core/store';
import { localDatabase } from '@/platform/local_database';
import { CHAT_KEY, type Comment, newCommentReceived, SyncStorage } from '@/state/comment';
import { unloadChats } from '@/state/comment/cache/sync_storage';

/**
 * Shared by all chats, so no id repeats and later messages have higher ones.
 */
let count = 0;

function makeMessage(parentId: string): Comment {
  count += 1;
  // The padding keeps ids at 18 characters, so they also sort by age as text: message 12 ends in
  // 1200.
  return {
    message_id: `5${String(count * 100).padStart(17, '0')}`,
    client_id: `client-${count}`,
    parent_id: parentId,
    parent_type: 'league',
    text: 'My bench outscored my starters again.',
    author_id: `${count % 3}`,
    author_display_name: 'ada',
    created: count * 1000,
  };
}

/** The database answers in order, so this waits for all writes before it. */
const waitForWrites = () => localDatabase.getLocal('');

/** The app's store and chat cache without any screen, for the benchmark to drive. */
const chatCache = {
  async fill(parentId: string, length: number) {
    const messages = Array.from({ length }, () => makeMessage(parentId));
    const flags = { canPaginateOlder: false, canPaginateNewer: false };
    appStore.dispatch({ type: 'comment/LOAD_COMMENTS_COMPLETED', parentId, messages, ...flags });
    await waitForWrites();
  },

  async receive(parentId: string, length: number) {
    for (let index = 0; index < length; index += 1) {
      appStore.dispatch(newCommentReceived(parentId, makeMessage(parentId)));
      // Waiting inside the loop gives each message a write of its own before the next one comes.
      await waitForWrites();
    }
  },

  async countStored(parentId: string) {
    // Unloading comes first, so that the count is of what the load brings back.
    unloadChats();
    return (await SyncStorage.load(CHAT_KEY(parentId))).data.ids.length;
  },
};

export function offerChatCache(): void {
  const user = { user_id: '1', display_name: 'ada' };
  appStore.dispatch({ type: 'auth/LOGIN_COMPLETED', user });
  Object.assign(globalThis, { chatCache });
}
