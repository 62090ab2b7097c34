export { groupConsecutiveCommentsByUser } from './comment_groups';
export {
  isInvitation,
  rebuildEmbedText,
  regexMatchEmbedTokens,
  regexReplacePointedAngleBracketsAroundUserNames,
  removeEmbedTokenBrackets,
} from './embed_text';
export {
  type AttachmentType,
  getLastMessageTextForAttachment,
  getMediaTitleFromMessageEmbed,
  NEWS_TYPES,
} from './previews';
export { getSpecialTextStyles } from './special_text';
export { getTopicData, type TopicTitle } from './topic_data';
export type { EmbedData, MediaSize, TextEmbed, TextEmbeds } from './types';
