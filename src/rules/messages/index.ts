export { groupConsecutiveCommentsByUser, type UnreadDivider } from './comment_groups';
export {
  isInvitation,
  rebuildEmbedText,
  regexMatchEmbedTokens,
  regexReplacePointedAngleBracketsAroundUserNames,
  removeEmbedTokenBrackets,
} from './embed_text';
export { getLastMessageTextForAttachment, getMediaTitleFromMessageEmbed } from './previews';
export { getSpecialTextStyles } from './special_text';
export { getTopicData, type TopicData, type TopicTitle, type TopicType } from './topic_data';
export type { EmbedData, MediaSize, TextEmbed, TextEmbeds } from './types';
