export { type ActivityListProps, UserCommentsList, UserTopicsList } from './activity_lists';
