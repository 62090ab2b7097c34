/*
 * Draws a round button over the bottom right corner, or nothing without the topic_create
 * permission. A press is decided in a fixed order: a ban shows a toast and goes nowhere, a channel
 * with tags leads to TopicTypeScreen, and one without goes straight to CreateTopicScreen.
 */
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { describeBan, useBannedUntil } from '@/features/chat/channel_ban';
import { useAppNavigation } from '@/navigation';
import { getPermissions } from '@/state/role';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

/** Floats over a channel's topics, for members who may post. */
export function NewTopicButton({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  const navigation = useAppNavigation();
  const mayPost = useAppSelector((state) => getPermissions(state, channelId).topic_create);
  const channelTags = useAppSelector((state) => state.channel.channelTags[channelId]);
  const bannedUntil = useBannedUntil(channelId);
  // Has to stay below the hooks: React needs the same ones at each render, also when the
  // permission comes or goes.
  if (!mayPost) return null;

  // A banned member keeps the button, and the press explains the ban instead of navigating.
  function start() {
    if (bannedUntil) showToast({ icon: 'error', text: describeBan(bannedUntil) });
    // The kind of topic is chosen first, where there are several.
    else if (channelTags?.length)
      navigation.navigate('TopicTypeScreen', { channelId, channelTags });
    else navigation.navigate('CreateTopicScreen', { channelId });
  }
  return (
    <Touchable accessibilityLabel="New topic" onPress={start} style={styles.button}>
      <Icon color={dark} name="create" size={20} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 24,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderRadius: 28,
    borderColor: `${theme.dark}26`,
    backgroundColor: theme.white,
    boxShadow: '0 4px 12px #00000066',
  },
}));
