import { declareScreens, screen, stack } from '@/navigation';

const channel = screen(() => import('./channel/channel_screen'));

const manageChannels = screen(() => import('./channels/manage_channels_screen'));

/** What a topic's menu opens. They stand beside every channel, so that the way back leads there. */
const topicEditors = {
  EditTopicScreen: screen(() => import('./create/edit_topic_screen')),
  TagPlayerScreen: screen(() => import('./create/tag_player_screen')),
};

const feedScreens = declareScreens({
  SharedStackScreens: {
    FeedIndexScreen: screen(() => import('./index/feed_index_screen')),
    ...topicEditors,
    ChannelScreen: channel,
    ManageChannelsScreen: manageChannels,
    ChatScreen: screen(() => import('./channel/topic_chat_screen'), 'TopicChatScreen', {
      identity: 'parentId',
    }),
  },
  GlobalStackScreens: { ChannelScreen: channel, ...topicEditors },
  GlobalFullscreenModals: {
    TopicTypeModalStack: stack('TopicTypeScreen', {
      TopicTypeScreen: screen(() => import('./create/topic_type_screen')),
      CreateTopicScreen: screen(() => import('./create/create_topic_screen')),
    }),
    ChannelManagementStack: stack('ManageChannelsScreen', {
      ManageChannelsScreen: manageChannels,
      ChannelNotificationsScreen: screen(() => import('./channels/channel_notifications_screen')),
      AllChannelNotificationsScreen: screen(
        () => import('./channels/all_channel_notifications_screen'),
      ),
      ChannelScreen: channel,
      ChatScreen: screen(() => import('@/features/chat/chat_screen'), { identity: 'parentId' }),
      ...topicEditors,
      ChannelEditScreen: screen(() => import('./channels/channel_edit_screen')),
    }),
  },
});

/** The feed tab's subsystems, each with the table of screens that it keeps in its own folder. */
export const FeedTabScreensInterface = [feedScreens] as const;
