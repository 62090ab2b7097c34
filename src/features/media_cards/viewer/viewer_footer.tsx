/*
 * Draws the strip at the bottom of the photo and video viewer, fading to black, with a chat button
 * on the left and a floatie button on the right. The first needs onPressChat and the second a
 * topic; with neither, nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatieButton, FloatieCounter } from '@/features/floaties';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { counted } from '@/utils/text';
import type { MediaContext } from './media_viewer';

/** Until the viewer is on its way out. */
const CHAT_DELAY = 100;

/** The way to a topic's chat, and its floatie button. */
export function ViewerFooter({
  parentData: topic,
  onPressChat,
  onClose,
}: MediaContext & { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  // Stays below the hook, which has to run on every render.
  if (!topic && !onPressChat) return null;

  function openChat() {
    onClose();
    // The timer is not tied to the footer's life, so the chat still opens if closing has unmounted
    // it by then.
    setTimeout(() => onPressChat?.(), CHAT_DELAY);
  }

  // The bottom inset is added to both height and padding, which leaves 80 for the buttons: an
  // inset of 34 makes the strip 114 high. The View around the chat button stays even when empty,
  // since space-between would otherwise move the floatie button to the left.
  return (
    <LinearGradient
      colors={['#00000000', '#000000']}
      style={[styles.footer, { height: 80 + bottom, paddingBottom: bottom }]}
    >
      <View>
        {onPressChat && (
          <Touchable onPress={openChat} style={styles.button}>
            <Icon color="#ffffff" name="chatbubble-outline" size={22} />
            <AppText style={styles.label}>
              {topic?.num_messages ? counted(topic.num_messages, 'message') : 'Comment'}
            </AppText>
          </Touchable>
        )}
      </View>
      {topic && (
        <FloatieButton
          channelId={topic.channel_id}
          component={
            <>
              <View aria-label="Cheers" role="img">
                <Icon color="#ffffff" name="beer-outline" size={22} />
              </View>
              <FloatieCounter
                style={styles.label}
                topicId={topic.topic_id}
                upvotes={topic.upvotes}
              />
            </>
          }
          parentId={topic.topic_id}
          parentType="topic"
          style={styles.button}
        />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 36,
    paddingVertical: 10,
  },
  label: { fontSize: 14, color: '#ffffff' },
});
