/*
 * Draws one chat message as a bubble that stands for a while, fades and then takes itself away. An
 * animation lowers the opacity, while a separate timer sets the state that ends the drawing; both
 * count from the mount. A person's message shows avatar, name and text, a system message only the
 * text that `getMessage` makes for it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { getMessage, SYSTEM_MESSAGE_TYPES } from '@/features/chat/system/system_message';
import type { Comment } from '@/state/comment';
import { Avatar } from '@/ui/avatars';
import { useTimeout } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { decodeMessage } from '@/utils/text';

interface CommentBubbleProps {
  comment: Comment;
  /** It points to the panel at the left, not at the right. */
  isAuction: boolean;
}

/**
 * Milliseconds from the mount: opaque until 4000, faded out at 4500, removed at 5000. `GONE` has
 * to stay above `SHOWN + FADE`, or the bubble vanishes in mid-fade.
 */
const SHOWN = 4000;
const FADE = 500;
const GONE = 5000;

const ATTACHMENTS = new Map([
  ['giphy', 'Sent a GIF'],
  ['photo', 'Sent a photo'],
]);

/**
 * A text with entries in `text_map` is not shown raw: it yields "Sent a new message", even with a
 * photo. Without such entries the decoded text wins, and if that is empty, a photo reads "Sent a
 * photo".
 */
function getBody({ text, text_map, attachment }: Comment) {
  const hasTokens = Object.keys(text_map ?? {}).length > 0;
  const words = hasTokens ? '' : decodeMessage(text);
  return words || (!hasTokens && ATTACHMENTS.get(attachment?.type ?? '')) || 'Sent a new message';
}

/** The latest message of the draft's chat, for a few seconds. The next message gets a new one. */
export function CommentBubble({ comment, isAuction }: CommentBubbleProps) {
  const { isDark } = useGetTheme();
  const look = isDark ? ON_DARK : ON_LIGHT;
  const [isGone, setIsGone] = useState(false);
  useTimeout(() => setIsGone(true), isGone ? null : GONE);
  const opacity = useSharedValue(1);
  // Runs once a mount, since the shared value stays the same object. Another comment in the same
  // bubble would not start the fade over, which is why the panel keys bubbles by message id.
  useEffect(() => {
    const fade = { duration: FADE, easing: Easing.out(Easing.ease) };
    opacity.set(withDelay(SHOWN, withTiming(0, fade)));
  }, [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Has to stand below the hooks, which must run in the same order on every render.
  if (isGone) return null;

  const { attachment, author_avatar, author_display_name } = comment;
  const isSystem = SYSTEM_MESSAGE_TYPES.has(attachment?.type ?? '');
  const corner = isAuction ? styles.pointsLeft : styles.pointsRight;
  return (
    <Animated.View style={[styles.bubble, corner, { backgroundColor: look.ground }, fading]}>
      {!isSystem && <Avatar avatar={author_avatar} displayName={author_display_name} width={32} />}
      <View style={styles.texts}>
        {!isSystem && (
          <AppText color={look.author} numberOfLines={1} style={styles.author}>
            {author_display_name}
          </AppText>
        )}
        <AppText color={look.text} numberOfLines={2} style={styles.body}>
          {isSystem
            ? decodeMessage(getMessage({ attachment, text: comment.text ?? '' }))
            : getBody(comment)}
        </AppText>
      </View>
    </Animated.View>
  );
}

/**
 * The ground is dark in the light theme and white in the dark one, so the bubble contrasts with
 * what lies around it.
 */
const ON_LIGHT = { ground: '#2C3748', text: '#FFFFFF', author: '#f2f2f2' };
const ON_DARK = { ground: '#FFFFFF', text: '#2C3748', author: '#242d3b' };

const styles = StyleSheet.create({
  bubble: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 28,
  },
  pointsLeft: { borderBottomLeftRadius: 4 },
  pointsRight: { borderBottomRightRadius: 4 },
  texts: { flexShrink: 1 },
  author: { fontFamily: Fonts.INTER_BOLD, fontSize: 13 },
  body: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 12, lineHeight: 16 },
});
