/*
 * Draws a shared topic as a card: a header with its channel, marks, author and age, then its words
 * or media, its attachment and, for a text topic, the one message that is meant. Presses reach the
 * caller through the same handlers from the card, the header and the media. What varies is which
 * part is presented as a button to screen readers and keyboards, as this depends on whether the
 * content holds buttons of its own.
 */
import { StyleSheet, View } from 'react-native';
import { ChatText } from '@/features/chat/row/chat_text';
import { getTextRuns } from '@/features/chat/row/text_runs';
import { getTopicData } from '@/rules/messages';
import type { Channel, ChannelTag } from '@/state/channel';
import type { Comment } from '@/state/comment';
import type { Topic } from '@/state/topic';
import { Avatar, AvatarChannel } from '@/ui/avatars';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { getTopicImageUrl, Picture } from '@/ui/images';
import { FlexFill, Row } from '@/ui/layout';
import { RelativeTime } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { TopicAttachment } from './topic_attachment';
import { getTopicAuthor, TopicMarks } from './topic_marks';
import { TopicMedia } from './topic_media';

/** What is shared along with a topic. */
export interface TopicShareParams {
  /**
   * Without a name, the avatar and the whole line with the topic's tag are left out.
   */
  channel?: Partial<Channel> | null;
  tag?: Partial<ChannelTag> | null;
  /** The one message of the topic that is meant. */
  comment?: Pick<Comment, 'text' | 'text_map'> | null;
}

interface Props extends TopicShareParams, Pick<TouchableProps, 'onLongPress'> {
  topic?: Topic | null;
  onPress?: () => void;
}

/** A topic in small, wherever it or one of its messages is shared. */
export function TopicPreviewCard({ topic, channel, tag, comment, ...press }: Props) {
  // Stands before the early return, because hooks must run in the same order whether or not there
  // is a topic.
  const backgroundColor = useGetTheme().backgroundColor6;
  if (!topic) return null;
  const { topicType, parsedText } = getTopicData(topic);
  const author = getTopicAuthor(topic);
  // Used for text topics alone; the others leave their pictures to the media card.
  const imageUrl = getTopicImageUrl(topic);
  // A media card is a button itself, and no button may hold another: the header speaks for the card.
  const asButton = { ...press, activeOpacity: press.onPress ? 0.8 : 1 };
  // Still takes a finger's press and long press, as the handlers are spread in, but is no stop for
  // a screen reader or the Tab key.
  const asArea = {
    ...asButton,
    accessibilityRole: undefined,
    accessible: false,
    tabIndex: -1,
  } as const;
  const isText = topicType === 'text';
  // The first flag is for the card, the second for the header. A text topic gives [true, false],
  // so the card is the button and the header an area; a media topic gives the reverse. Without
  // onPress both are areas, and the opacity of 1 keeps them from dimming under a finger.
  const [cardPress, headerPress] = [isText, !isText].map((speaks) =>
    speaks && press.onPress ? asButton : asArea,
  );

  return (
    <Touchable {...cardPress} style={[styles.card, { backgroundColor }]}>
      <Touchable {...headerPress} style={styles.header}>
        {!!channel?.name && (
          <AvatarChannel avatar={channel.avatar} name={channel.name} width={38} />
        )}
        <FlexFill style={styles.lines}>
          {!!channel?.name && (
            <Row style={styles.line}>
              <ChatText look="note" numberOfLines={1} style={styles.bold}>
                {channel.name}
              </ChatText>
              <TopicMarks tag={tag} topic={topic} />
            </Row>
          )}
          <Row style={styles.line}>
            <Avatar avatar={author.avatar} displayName={author.display_name} noBorder width={15} />
            <ChatText look="note" numberOfLines={1}>
              {author.display_name}
            </ChatText>
            <ChatText look="note">
              {'· '}
              <RelativeTime since={topic.created} />
            </ChatText>
          </Row>
        </FlexFill>
      </Touchable>
      {isText ? (
        <View style={styles.words}>
          {!!imageUrl && (
            <View style={styles.image}>
              <Picture size={44} source={imageUrl} />
            </View>
          )}
          <ChatText style={styles.title}>{parsedText}</ChatText>
        </View>
      ) : (
        <TopicMedia onLongPress={press.onLongPress} onPressChat={press.onPress} topic={topic} />
      )}
      <TopicAttachment onLongPress={press.onLongPress} onPressChat={press.onPress} topic={topic} />
      {isText && comment && (
        <View style={styles.lines}>
          <ChatText look="note" style={styles.bold}>
            Message:
          </ChatText>
          <ChatText style={styles.comment}>
            {getTextRuns(comment)
              .map((run) => run.text)
              .join('')}
          </ChatText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * The image box has the same 44 as the Picture inside it, and its hidden overflow cuts the picture
 * to the rounded corners; change the two sizes together.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { gap: 3 },
  line: { gap: 5 },
  bold: { fontFamily: Fonts.INTER_BOLD },
  words: { flexDirection: 'row', gap: 10 },
  image: { width: 44, height: 44, borderRadius: 3, overflow: 'hidden' },
  title: { minWidth: 0, fontFamily: Fonts.INTER_MEDIUM, fontSize: 16 },
  comment: { fontSize: 14, lineHeight: 19 },
});
