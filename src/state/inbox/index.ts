export {
  clearUnreadMentions,
  getCommentedTopics,
  getInboxParentData,
  getMentions,
  getMyTopics,
  markMentionAsRead,
  selectInboxItem,
  unselectInboxItem,
} from './operations';
export {
  getDefaultParentData,
  getDmParentData,
  getDraftParentData,
  getLeagueParentData,
  getParentDataForChat,
  getSelectedInboxParentData,
  getTopicParentData,
  getUnreadMentionCount,
  getVisibleMentions,
} from './selectors';
export { inboxSocketEvents, newMentionReceived } from './socket_events';
export type * from './types';
