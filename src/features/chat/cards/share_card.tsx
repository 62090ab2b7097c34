import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { ShareButton } from '@/features/share/share_button';
import { type SharedMini, SharePreviewMini } from '@/features/share/share_preview_mini';
import { TopicPreviewCard, type TopicShareParams } from '@/features/topics/topic_preview_card';
import { useAppNavigation } from '@/navigation';
import { deserializeShareData } from '@/rules/sharing';
import { SHARE_TYPE } from '@/state/share';
import type { Topic } from '@/state/topic';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import { ChatText } from '../row/chat_text';
import type { DataProps } from './types';

type SharedTopic = Topic & { share_params?: TopicShareParams };

/** A topic, one of its messages or a mini-app that somebody has passed on. */
export function CommentEmbedShare({ data, ...press }: DataProps<Record<string, string>>) {
  const { lavender } = useAppTheme();
  const record: object = deserializeShareData(data) ?? {};
  if ('type' in record && record.type === SHARE_TYPE.MINI) {
    return (
      <View style={[styles.card, { backgroundColor: `${lavender}1a` }]}>
        <SharePreviewMini mini={record as unknown as SharedMini} />
      </View>
    );
  }
  return 'topic_id' in record && <SharedTopicCard {...press} data={record as SharedTopic} />;
}

function SharedTopicCard({ data: topic, showReactionsOnLongPress }: DataProps<SharedTopic>) {
  const theme = useGetTheme();
  const navigation = useAppNavigation();
  const { channel, tag, comment } = topic.share_params ?? {};
  const shareType = comment ? 'topic_message' : SHARE_TYPE.TOPIC;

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
        {...{ topic, channel, tag, comment }}
        onLongPress={showReactionsOnLongPress}
        onPress={openTopic}
      />
      <ShareButton
        {...{ shareType, tag, comment, showReactionsOnLongPress }}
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
