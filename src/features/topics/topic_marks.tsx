import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ChatText } from '@/features/chat/row/chat_text';
import { type ChannelTag, getChannelTag } from '@/state/channel';
import type { Topic } from '@/state/topic';
import { Icon } from '@/ui/icons';
import { Fonts, toLegible } from '@/ui/theme';

/** The platform's own posts go by the name of whoever sent them out. */
export const getTopicAuthor = (topic: Topic) =>
  (topic.author_is_bot && topic.pushed_by) || {
    user_id: topic.author_id,
    display_name: topic.author_display_name,
    avatar: topic.author_avatar,
  };

export const useTopicTag = ({ channel_id: channelId, channel_tags: tags }: Topic) =>
  useAppSelector((state) => getChannelTag(state, channelId, tags?.[0]));

interface TopicMarksProps {
  topic: Topic;
  tag?: Partial<ChannelTag> | null;
  /** The colour that they must be readable on. */
  ground: string;
}

/** The topic's tag in its colour, after a bell if the topic went out as a notification. */
export function TopicMarks({ topic, tag, ground }: TopicMarksProps) {
  if (!tag?.tag) return null;
  const color = toLegible(
    /^[\da-f]{6}$/i.test(tag.color ?? '') ? `#${tag.color}` : '#a3bbd3',
    ground,
  );
  return (
    <>
      {topic.pushed_by && (
        <View aria-label="Sent as a notification" role="img">
          <Icon color={color} name="notifications" size={13} />
        </View>
      )}
      <ChatText color={color} look="note" numberOfLines={1} style={label}>
        {tag.tag.toUpperCase()}
      </ChatText>
    </>
  );
}

const label = { fontFamily: Fonts.INTER_BOLD, fontSize: 11 };
