import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getChannel } from '@/state/channel';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChannelLine } from './channel_line';
import { openChannelBrowser } from './feed_channel_selection';
import { useSuggestedChannels } from './use_suggested_channels';

/** At the feed's end: channels that the user hasn't joined yet. */
export function SuggestedChannelsSection() {
  const styles = themed.useThemedStyles();
  const suggestions = useSuggestedChannels();
  if (suggestions.length === 0) return null;
  return (
    <View>
      <View style={styles.header}>
        <AppText accessibilityRole="header" style={styles.title}>
          Channels You Might Like
        </AppText>
        <Touchable hitSlop={12} onPress={openChannelBrowser}>
          <AppText style={styles.all}>SEE ALL</AppText>
        </Touchable>
      </View>
      {suggestions.map((id) => (
        <SuggestedChannelRow channelId={id} key={id} />
      ))}
    </View>
  );
}

function SuggestedChannelRow({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const channel = useAppSelector((state) => getChannel(state, channelId));
  if (!channel) return null;
  return (
    <ChannelLine channel={channel} style={styles.row}>
      <Icon color={white} name="chevron-forward" size={21} />
    </ChannelLine>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
  },
  title: { ...Fonts.Styles.Subhead, color: theme.gray200 },
  all: { ...Fonts.Styles.ButtonSmall, color: theme.aqua },
  row: { gap: 16, paddingHorizontal: 24, paddingVertical: 12 },
}));
