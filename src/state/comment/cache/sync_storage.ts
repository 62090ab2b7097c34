import isDeepEqual from 'fast-deep-equal';
import { logException } from '@/core/crash';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { type ChatCacheEntry, ChatEdit, createEntry } from './entry';
import { ALL_CHATS, getPaging, readChat, removeAllChats, writeChat } from './stored_chats';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    sync_storage_stream: { data_changed: { key: string; value: unknown } };
  }
}

const held = new Map<string, ChatCacheEntry>();
const loading = new Map<string, Promise<{ data: ChatCacheEntry }>>();
/** The chats whose rows are as memory has them. Any other is written whole at its next change. */
const inStep = new Set<string>();

const getUserId = () => appStore.getState().auth.user?.user_id;

export const CHAT_KEY = (parentId: string) => `${ALL_CHATS}${getUserId()}:${parentId}`;

async function readIntoMemory(key: string) {
  const stored = await readChat(key).catch(logException);
  // The session may have ended meanwhile.
  if (!loading.delete(key)) return { data: createEntry() };
  if (stored) inStep.add(key);
  const data = stored || createEntry();
  held.set(key, data);
  return { data };
}

/** The chat cache: in memory for who reads, on the device for the next start. */
export const SyncStorage = {
  /** Whether there is something under the key, loaded or not. */
  has: (key: string): boolean => held.has(key) || key in appStore.getState().comment.storedChats,

  /** After this, `get` knows what the device holds. What can't be read counts as nothing. */
  load(key: string): Promise<{ data: ChatCacheEntry }> {
    if (held.has(key) || !SyncStorage.has(key)) {
      return Promise.resolve({ data: SyncStorage.get(key) });
    }
    const load = loading.get(key) ?? readIntoMemory(key);
    loading.set(key, load);
    return load;
  },

  get: (key: string): ChatCacheEntry => held.get(key) ?? createEntry(),

  /** Holds, stores and announces an entry. Of a stored one, only `changedIds` are written again. */
  set(key: string, value: ChatCacheEntry, changedIds?: Iterable<string>): void {
    held.set(key, value);
    writeChat(key, value, inStep.has(key) ? changedIds : undefined).catch((error) => {
      inStep.delete(key);
      logException(error);
    });
    inStep.add(key);
    if (!appStore.getState().comment.storedChats[key]) {
      appStore.dispatch({ type: 'comment/CHAT_STORED', key });
    }
    messageStream.onNext({ type: 'sync_storage_stream', key, action: 'data_changed', value });
  },
};

/** At once, unless the chat has to be read from the device first. */
export function changeChat(parentId: string, change: (edit: ChatEdit) => void): void {
  const key = CHAT_KEY(parentId);
  const apply = () => {
    if (!getUserId() || key !== CHAT_KEY(parentId)) return;
    const before = SyncStorage.get(key);
    const edit = new ChatEdit(before);
    change(edit);
    const { entry, changedIds } = edit;
    if (changedIds.size === 0 && isDeepEqual(getPaging(before), getPaging(entry))) return;
    SyncStorage.set(key, entry, changedIds);
  };
  if (held.has(key) || !SyncStorage.has(key)) apply();
  else SyncStorage.load(key).then(apply).catch(logException);
}

/** Empties memory alone, as the end of the app does. */
export function unloadChats(): void {
  for (const keys of [held, loading, inStep]) keys.clear();
}

export function forgetChats(): void {
  unloadChats();
  removeAllChats();
}
