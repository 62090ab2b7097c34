import { View } from 'react-native';
import { TopicPreviewCard, type TopicShareParams } from '@/features/topics/topic_preview_card';
import type { Topic } from '@/state/topic';
import { createThemedStyleSheet } from '@/ui/theme';
import { type SharedMini, SharePreviewMini } from '../share_preview_mini';
import type { ShareRequest } from '../share_request';

/** The card that will go with the message. What is shared as a link has none. */
export function SharePreview({ shareType, shareData, shareParams }: ShareRequest) {
  const styles = themed.useThemedStyles();
  if (shareType === 'mini') {
    return (
      <View style={styles.mini}>
        <SharePreviewMini disabled mini={shareData as SharedMini} />
      </View>
    );
  }
  if (shareType !== 'topic' && shareType !== 'topic_message') return null;
  const { channel, tag, comment }: TopicShareParams = shareParams ?? {};
  return (
    <View style={shareType === 'topic_message' && styles.quoted}>
      <TopicPreviewCard channel={channel} tag={tag} comment={comment} topic={shareData as Topic} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  mini: { borderRadius: 12, backgroundColor: theme.backgroundCard },
  quoted: {
    borderWidth: 1,
    borderLeftWidth: 5,
    borderRadius: 5,
    // It shows in the card's rounder corners.
    backgroundColor: theme.backgroundCard,
    borderColor: theme.backgroundCard,
  },
}));
