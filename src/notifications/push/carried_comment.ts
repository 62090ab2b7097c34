import type { AppStateStatus } from 'react-native';
import { appStore } from '@/core/store';
import type { PushNotification } from '@/platform/push';
import { CHAT_KEY, newCommentReceived, SyncStorage } from '@/state/comment';
import { wait } from '@/utils/wait';
import { readSubject } from './payload';

/** Gives the cache time to reach the device before an app in the background is stopped. */
const TIME_TO_STORE = 3100;

/** Puts the chat message that a push carries into its chat's cache, if that leaves no gap. */
export async function extractAndCacheComment(push: PushNotification, appState: AppStateStatus) {
  const { message, previous_message_ids: previousIds } = readSubject(push);
  if (!message?.message_id || !previousIds) return;
  if (message.author_is_bot && !message.attachment) return;
  const key = CHAT_KEY(message.parent_id);
  if (!SyncStorage.has(key)) return;

  const { comments } = (await SyncStorage.load(key)).data;
  if (message.message_id in comments || !previousIds.every((id) => id in comments)) return;
  setTimeout(() => appStore.dispatch(newCommentReceived(message.parent_id, message)));
  if (appState === 'background') await wait(TIME_TO_STORE);
}
