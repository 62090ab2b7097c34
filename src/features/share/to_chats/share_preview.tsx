import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TopicPreviewCard, type TopicShareParams } from '@/features/topics/topic_preview_card';
import type { ShareType } from '@/state/share';
import type { Topic } from '@/state/topic';
import { createThemedStyleSheet } from '@/ui/theme';
import { type SharedMini, SharePreviewMini } from '../share_preview_mini';
import type { ShareRequest } from '../share_request';

const previewTopic = ({ shareData, shareParams }: ShareRequest) => {
  const { channel, tag, comment }: TopicShareParams = shareParams ?? {};
  return (
    <TopicPreviewCard channel={channel} tag={tag} comment={comment} topic={shareData as Topic} />
  );
};

/** What goes with the message, in the box of that name. Chats draw no card for a link. */
const PREVIEWS: Record<
  ShareType,
  'link' | { box?: 'mini' | 'quoted'; draw: (request: ShareRequest) => ReactNode }
> = {
  topic: { draw: previewTopic },
  topic_message: { box: 'quoted', draw: previewTopic },
  mini: {
    box: 'mini',
    draw: ({ shareData }) => <SharePreviewMini disabled mini={shareData as SharedMini} />,
  },
  matchup: 'link',
  roster: 'link',
};

/** Whether its web address goes into the text, in place of a card. */
export const isSharedAsLink = (type: ShareType) => PREVIEWS[type] === 'link';

/** The card that will go with the message. What is shared as a link has none. */
export function SharePreview(request: ShareRequest) {
  const styles = themed.useThemedStyles();
  const preview = PREVIEWS[request.shareType];
  if (preview === 'link') return null;
  return <View style={preview.box && styles[preview.box]}>{preview.draw(request)}</View>;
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
