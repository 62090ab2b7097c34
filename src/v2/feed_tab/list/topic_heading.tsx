/*
 * Draws the top of a topic's row in two forms: one line with the author for a list within a
 * channel, and a two-line form with channel, author and join button for lists that mix channels.
 * Both take the author from getTopicAuthor and share Age, TopicMarks and PrivateMark, so a change
 * to these shows in both. PrivateMark asks getSecrecy for its word and draws nothing when there is
 * none.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTopicAuthor, TopicMarks } from '@/features/topics/topic_marks';
import { type ChannelTag, getChannel } from '@/state/channel';
import type { Topic } from '@/state/topic';
import { Avatar, AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { JoinButton } from './join_button';

interface TopicHeadingProps {
  topic: Topic;
  tag?: Partial<ChannelTag> | null;
}

/**
 * The dot stands inside the same text as the time, so the two stay together and take one style.
 */
function Age({ since }: { since: number }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText style={styles.detail}>
      {'· '}
      <RelativeTime since={since} />
    </AppText>
  );
}

/** Who has posted a topic, and when. */
export function ChannelTopicHeading({ topic, tag }: TopicHeadingProps) {
  const styles = themed.useThemedStyles();
  const author = getTopicAuthor(topic);
  return (
    <View style={styles.line}>
      <TopicMarks tag={tag} topic={topic} />
      <Avatar avatar={author.avatar} displayName={author.display_name} noBorder width={22} />
      <AppText numberOfLines={1} style={styles.author}>
        {author.display_name}
      </AppText>
      <Age since={topic.created} />
      <PrivateMark topic={topic} />
    </View>
  );
}

/** And where, outside of its channel. */
export function FeedTopicHeading({
  topic,
  tag,
  onPressChannel,
}: TopicHeadingProps & { onPressChannel: () => void }) {
  const { channel_id: channelId } = topic;
  const styles = themed.useThemedStyles();
  // The channel may not be in the store. The name is then empty and the avatar undefined, while
  // the author, the age and the marks still show, since they come from the topic.
  const channel = useAppSelector((state) => getChannel(state, channelId));
  const name = channel?.name ?? '';
  const author = getTopicAuthor(topic);
  return (
    <View style={styles.heading}>
      {/* The name beside it is the same button. */}
      <Touchable aria-hidden onPress={onPressChannel} tabIndex={-1}>
        <AvatarChannel avatar={channel?.avatar} hideSportsIcon name={name} width={32} />
        <View style={styles.poster}>
          <Avatar avatar={author.avatar} displayName={author.display_name} noBorder width={16} />
        </View>
      </Touchable>
      <View style={styles.lines}>
        <View style={styles.line}>
          <AppText numberOfLines={1} onPress={onPressChannel} role="button" style={styles.channel}>
            {name}
          </AppText>
          <TopicMarks tag={tag} topic={topic} />
          <PrivateMark topic={topic} />
        </View>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.detail, styles.shrinks]}>
            {author.display_name}
          </AppText>
          <Age since={topic.created} />
        </View>
      </View>
      <JoinButton channelId={channelId} name={name} />
    </View>
  );
}

/** One that was sent to everybody is hidden no longer. Of a shadowed one only moderators are told. */
function getSecrecy({ shadowed, hidden, pushed_by: pusher }: Topic) {
  // Shadowed is asked first and wins over the rest: a topic both shadowed and hidden reads
  // SHADOWED, even if it was pushed. One that is only hidden reads PRIVATE, and with a pushed_by
  // it gets no mark.
  if (shadowed) return 'SHADOWED';
  return hidden && !pusher ? 'PRIVATE' : undefined;
}

/** For those who may see topics that others don't. */
function PrivateMark({ topic }: { topic: Topic }) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const secrecy = getSecrecy(topic);
  // Stands below the hooks, which must run in the same order on every render, also when a topic
  // gains or loses its mark.
  if (!secrecy) return null;
  return (
    <View style={styles.private}>
      <Icon color={gray300} name="eye-off" size={13} />
      <AppText style={styles.privateText}>{secrecy}</AppText>
    </View>
  );
}

/**
 * React Native text does not shrink in a row unless told to, so flexShrink on the names makes long
 * ones give way to the age and the marks beside them. The minWidth of 0 lets the column of lines
 * get narrower than its words. An automatic left margin pushes the private mark to the far end of
 * its line, and poster hangs the author's small avatar 6 points over the corner of the channel's.
 */
const themed = createThemedStyleSheet((theme) => ({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  poster: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    padding: 2,
    borderRadius: 10,
    backgroundColor: theme.backgroundDark,
  },
  lines: { flex: 1, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 18 },
  shrinks: { flexShrink: 1 },
  channel: {
    flexShrink: 1,
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 14,
    color: theme.primaryText,
  },
  author: {
    flexShrink: 1,
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    color: theme.gray200,
  },
  detail: { fontSize: 12, color: theme.gray300 },
  private: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  privateText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.gray300 },
}));
