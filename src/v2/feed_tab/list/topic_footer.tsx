/*
 * Draws the row of three buttons under a topic: its messages, a share button and a cheer button.
 * TopicFooter works out the message label from the topic and the isUnread flag, and leaves presses
 * to the callbacks of its parent. CheerButton keeps its own small state, the id of the topic last
 * cheered from this row, and joins it with what hasCheered tells, so that the mug fills as soon as
 * a floatie is thrown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { FloatieButton, FloatieCounter } from '@/features/floaties';
import { ShareButton } from '@/features/share/share_button';
import { hasCheered } from '@/state/floaties';
import type { Topic } from '@/state/topic';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';

interface TopicFooterProps {
  topic: Topic;
  isUnread: boolean;
  tag?: object | null;
  onPressMessages: () => void;
  onLongPress: () => void;
  /**
   * Reaches FloatieButton as onPressIn, apart from onThrown, which is what fills the mug.
   */
  onPressCheer: () => void;
}

/** How a topic fares, and what can be done about it. */
export function TopicFooter({ topic, isUnread, tag, ...press }: TopicFooterProps) {
  const styles = themed.useThemedStyles();
  const { mint, gray300 } = useAppTheme();
  const count = topic.num_messages ?? 0;
  // Only an unread topic without messages is NEW. With num_messages missing the count is 0, so an
  // unread one reads NEW in mint; with 3 messages it reads 3 in gray, unread or not.
  const isNew = isUnread && count === 0;
  const color = isNew ? mint : gray300;
  return (
    <View style={styles.footer}>
      <Touchable
        accessibilityLabel={isNew ? 'NEW topic, no messages' : counted(count, 'message')}
        hitSlop={6}
        onLongPress={press.onLongPress}
        onPress={press.onPressMessages}
        style={styles.button}
      >
        <Icon color={color} name="chatbubble-outline" size={16} />
        <AppText style={[styles.label, { color }]}>{isNew ? 'NEW' : count}</AppText>
      </Touchable>
      <ShareButton
        channelId={topic.channel_id}
        renderButton={() => (
          <>
            <Icon color={gray300} name="share-social-outline" size={16} />
            <AppText style={styles.label}>SHARE</AppText>
          </>
        )}
        shareData={topic}
        style={[styles.button, styles.wide]}
        tag={tag}
      />
      <CheerButton onPressIn={press.onPressCheer} topic={topic} />
    </View>
  );
}

function CheerButton({ topic, onPressIn }: { topic: Topic; onPressIn: () => void }) {
  const { topic_id: topicId, channel_id: channelId, upvotes } = topic;
  const styles = themed.useThemedStyles();
  const { yellow, gray300 } = useAppTheme();
  // Rows are used again for other topics: to begin this one anew each time would cost frames.
  const [thrownAt, setThrownAt] = useState<string>();
  // Read here, the first change after a cheer in the topic's chat shows that too.
  const isCheered = useAppSelector(() => hasCheered(topicId));
  // The state holds an id and not a flag, so it lapses by itself when the row goes to another
  // topic: thrown at '7' and used again for '8', the comparison fails, and the mug is filled only
  // if hasCheered('8') says so.
  const isOwn = thrownAt === topicId || isCheered;
  const color = isOwn ? yellow : gray300;
  return (
    <FloatieButton
      channelId={channelId}
      component={
        <>
          <Icon color={color} name={isOwn ? 'beer' : 'beer-outline'} size={16} />
          <FloatieCounter style={[styles.label, { color }]} topicId={topicId} upvotes={upvotes} />
        </>
      }
      onPressIn={onPressIn}
      onThrown={() => setThrownAt(topicId)}
      parentId={topicId}
      parentType="topic"
      style={styles.button}
    />
  );
}

/**
 * In the share button's style list, wide comes after button, so its minWidth of 94 wins over 88.
 * The 1A put after lavender is a hex alpha of 26 in 255, about a tenth, which needs that colour to
 * be a six-digit hex string.
 */
const themed = createThemedStyleSheet((theme) => ({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 88,
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 20,
    borderColor: theme.dark,
    backgroundColor: `${theme.lavender}1A`,
  },
  wide: { minWidth: 94 },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    letterSpacing: 1,
    color: theme.gray300,
  },
}));
