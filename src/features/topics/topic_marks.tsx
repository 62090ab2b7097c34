import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type ChannelTag, getChannelTag } from '@/state/channel';
import type { Topic } from '@/state/topic';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { Fonts, toLegible, useAppTheme } from '@/ui/theme';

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
  topic: Pick<Topic, 'pushed_by'>;
  tag?: Partial<ChannelTag> | null;
  /** On a card, whose colour the pill would have. */
  isOnCard?: boolean;
}

/** The topic's tag in its colour, after a bell if the topic went out as a notification. */
export function TopicMarks({ topic, tag, isOnCard }: TopicMarksProps) {
  const { backgroundCard, backgroundDark } = useAppTheme();
  const backgroundColor = isOnCard ? backgroundDark : backgroundCard;
  if (!tag?.tag) return null;
  const color = toLegible(
    /^[\da-f]{6}$/i.test(tag.color ?? '') ? `#${tag.color}` : '#a3bbd3',
    backgroundColor,
  );
  return (
    <>
      {topic.pushed_by && (
        <View aria-label="Sent as a notification" role="img">
          <Icon color={color} name="notifications" size={13} />
        </View>
      )}
      <View style={[styles.pill, { backgroundColor }]}>
        <AppText color={color} numberOfLines={1} style={styles.label}>
          {tag.tag.toUpperCase()}
        </AppText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pill: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 12 },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 14, letterSpacing: 0.3 },
});
