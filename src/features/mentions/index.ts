export { UserMentionList } from './user_mention_list';
