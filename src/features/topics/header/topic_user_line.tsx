/*
 * Draws the line that tells a topic's origin, and leads from it to other screens. The channel is
 * looked up in the store by the topic's channel id, while the author and the age come from the
 * topic itself. The avatars and the channel's name open the channel, the byline opens the author's
 * profile, and the button at the end shares the topic with its tag.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ChatText } from '@/features/chat/row/chat_text';
import { ShareButton } from '@/features/share/share_button';
import { useAppNavigation } from '@/navigation';
import { getChannel } from '@/state/channel';
import type { Topic } from '@/state/topic';
import { Avatar, AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { RelativeTime } from '@/ui/text';
import { useGetTheme } from '@/ui/theme';
import { getTopicAuthor, useTopicTag } from '../topic_marks';

/** Where a topic comes from: its channel, its author and its age. */
export function TopicUserLine({ topic }: { topic: Topic }) {
  const { channel_id: channelId } = topic;
  const navigation = useAppNavigation();
  // May be missing from the store. The name is then empty and its row is left out, while the
  // avatar still leads to the channel, because the id comes from the topic.
  const channel = useAppSelector((state) => getChannel(state, channelId));
  const name = channel?.name ?? '';
  const tag = useTopicTag(topic);
  const { secondaryTextColor } = useGetTheme();
  // For a bot's topic with a pushed_by this is that person, so the byline shows and opens their
  // profile. A bot's topic without one still shows the bot's name, but the byline is disabled and
  // no profile opens.
  const author = getTopicAuthor(topic);
  // Spread into both the avatar and the name, so that the two lead to the same place.
  const toChannel = { onPress: () => navigation.navigate('ChannelScreen', { channelId }) };
  return (
    <Row style={styles.line}>
      <Touchable {...toChannel} accessibilityLabel={`${name} channel`}>
        <AvatarChannel avatar={channel?.avatar} name={name} width={32} />
        <View style={styles.author}>
          <Avatar avatar={author.avatar} displayName={author.display_name} noBorder width={16} />
        </View>
      </Touchable>
      <FlexFill style={styles.names}>
        {!!name && (
          <Touchable {...toChannel}>
            <ChatText look="title" numberOfLines={1}>
              {name}
            </ChatText>
          </Touchable>
        )}
        <Touchable
          disabled={!!topic.author_is_bot && !topic.pushed_by}
          hitSlop={6}
          onPress={() => navigation.navigate('UserProfileScreen', { userId: author.user_id })}
          style={styles.byline}
        >
          <ChatText isQuiet look="note" numberOfLines={1}>
            {author.display_name}
          </ChatText>
          <ChatText isQuiet look="note">
            {'• '}
            <RelativeTime since={topic.created} />
          </ChatText>
        </Touchable>
      </FlexFill>
      <ShareButton
        channelId={channelId}
        renderButton={() => (
          <Row style={styles.share}>
            <Icon color={secondaryTextColor} name="share-social-outline" size={16} />
            <ChatText isQuiet look="detail">
              Share
            </ChatText>
          </Row>
        )}
        shareData={topic}
        tag={tag}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, gap: 12 },
  author: { position: 'absolute', right: -5, bottom: -5 },
  names: { alignItems: 'flex-start' },
  share: { gap: 6, height: 44, paddingRight: 12 },
  byline: { flexDirection: 'row', gap: 4, maxWidth: '100%' },
});
