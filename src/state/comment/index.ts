export { type ChatCacheEntry, getCommentKey } from './cache/entry';
export { CHAT_KEY, SyncStorage } from './cache/sync_storage';
export * from './changes';
export * from './events';
export { joinChat } from './join_chat';
export * from './pages';
export * from './sending';
export * from './types';
export { getUnreadMessages } from './unread';
