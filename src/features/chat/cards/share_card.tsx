import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { ShareButton } from '@/features/share/share_button';
import { type SharedMini, SharePreviewMini } from '@/features/share/share_preview_mini';
import { TopicPreviewCard, type TopicShareParams } from '@/features/topics/topic_preview_card';
import { useAppNavigation } from '@/navigation';
import { deserializeShareData } from '@/rules/sharing';
import { SHARE_TYPE, type ShareType } from '@/state/share';
import type { Topic } from '@/state/topic';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import { ChatText } from '../row/chat_text';
import { textOf } from './sent_data';
import type { DataProps } from './types';

type SharedTopic = Topic & { share_params?: TopicShareParams };
type SharedCardProps = DataProps<Record<string, unknown>>;

/** What the preview shows of a sender's record; nothing without an id and a name. */
function readMini({ id, name, description, version }: Record<string, unknown>) {
  if (typeof id !== 'string' || typeof name !== 'string') return undefined;
  return {
    id,
    name,
    description: textOf(description),
    version: typeof version === 'number' ? version : undefined,
  } satisfies SharedMini;
}

/** A press takes the ids out of the card, where no boundary catches what is garbled. */
const namesTopic = (record: Partial<Record<keyof Topic, unknown>>): record is SharedTopic =>
  typeof record.topic_id === 'string' && typeof (record.channel_id ?? '') === 'string';

function MiniCard({ data }: SharedCardProps) {
  const { lavender } = useAppTheme();
  const mini = readMini(data);
  return (
    mini && (
      <View style={[styles.card, { backgroundColor: `${lavender}1a` }]}>
        <SharePreviewMini mini={mini} />
      </View>
    )
  );
}

const TopicCard = ({ data, ...press }: SharedCardProps) =>
  namesTopic(data) && <SharedTopicCard {...press} data={data} />;

/** What is shared by its web address has no card. */
const CARDS: Record<ShareType, ((props: SharedCardProps) => ReactNode) | 'link'> = {
  topic: TopicCard,
  topic_message: TopicCard,
  mini: MiniCard,
  matchup: 'link',
  roster: 'link',
};

const isShareType = (type: unknown): type is ShareType =>
  typeof type === 'string' && Object.hasOwn(CARDS, type);

/** What somebody has passed on. A topic doesn't say that it is one. */
export function CommentEmbedShare({ data, ...press }: DataProps<Record<string, string>>) {
  const record = deserializeShareData(data) ?? {};
  const Card = CARDS[isShareType(record.type) ? record.type : SHARE_TYPE.TOPIC];
  return Card !== 'link' && <Card {...press} data={record} />;
}

function SharedTopicCard({ data: topic, showReactionsOnLongPress }: DataProps<SharedTopic>) {
  const theme = useGetTheme();
  const navigation = useAppNavigation();
  const { channel, tag, comment } = topic.share_params ?? {};
  const shareType = comment ? SHARE_TYPE.TOPIC_MESSAGE : SHARE_TYPE.TOPIC;

  function openTopic() {
    AnalyticsTracker.trackShareViewed(SHARE_TYPE.TOPIC);
    navigation.push('ChatStack', {
      chatType: 'topic',
      parentId: topic.topic_id,
      channelId: topic.channel_id,
    });
  }

  return (
    <View style={[styles.card, { backgroundColor: theme.backgroundColor6 }]}>
      <TopicPreviewCard
        topic={topic}
        channel={channel}
        tag={tag}
        comment={comment}
        onLongPress={showReactionsOnLongPress}
        onPress={openTopic}
      />
      <ShareButton
        shareType={shareType}
        tag={tag}
        comment={comment}
        showReactionsOnLongPress={showReactionsOnLongPress}
        channelId={channel?.channel_id}
        onPressed={() => AnalyticsTracker.trackReshareButtonPress(shareType)}
        renderButton={() => (
          <Row style={[styles.bar, { borderTopColor: theme.secondaryTextColor }]}>
            <Icon color={theme.primaryTextColor} name="share-social-outline" size={16} />
            <ChatText look="title">Re-share</ChatText>
          </Row>
        )}
        shareData={topic}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 480, marginVertical: 5, borderRadius: 8 },
  bar: {
    height: 44,
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
