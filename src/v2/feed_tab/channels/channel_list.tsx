/*
 * Draws channels as a FlashList of cards, with an optional title above and a view for the empty
 * list. Each card has two press areas side by side: the line opens the channel, and the icon joins
 * or leaves it. Membership is looked up in the store by id, not in the channel passed in, so a
 * card follows changes made elsewhere.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type Channel, joinChannel, leaveChannel } from '@/state/channel';
import { Touchable } from '@/ui/buttons';
import { useSavedValue } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ChannelLine } from './channel_line';

/**
 * The contentContainerStyle reaches FlashList with the rest of the props; it is not named again
 * below.
 */
interface ChannelListProps {
  channels: readonly Channel[];
  sectionTitle?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  empty?: ReactElement;
}

/**
 * Both the estimate for FlashList and the least height of a card. A description of two lines may
 * make one taller, so it must not be taken as exact.
 */
const CARD_HEIGHT = 64;

/** Channels below each other, each to be opened, joined and left. */
export function ChannelList({ channels, sectionTitle, empty, ...props }: ChannelListProps) {
  return (
    <FlashList
      {...props}
      data={channels}
      estimatedItemSize={CARD_HEIGHT}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(channel) => channel.channel_id}
      ListEmptyComponent={empty}
      ListHeaderComponent={sectionTitle ? <SectionHeaderRow title={sectionTitle} /> : null}
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => <ChannelCard channel={item} key={item.channel_id} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

function ChannelCard({ channel }: { channel: Channel }) {
  const styles = themed.useThemedStyles();
  const { aqua, gray300 } = useAppTheme();
  const { channel_id: channelId, name } = channel;
  const dispatch = useAppDispatch();
  const isMember = useAppSelector((state) => !!state.channel.channelsMap[channelId]);
  // The icon, its pressed state and the next press all go by isJoined, so a press asks for the
  // opposite of what is shown.
  const [isJoined, choose] = useSavedValue(isMember, (next) =>
    next ? dispatch(joinChannel(channelId)) : dispatch(leaveChannel(channelId)),
  );
  return (
    <View style={styles.card}>
      <ChannelLine channel={channel} style={styles.line} />
      <Touchable
        accessibilityLabel={`Join ${name}`}
        aria-pressed={isJoined}
        hitSlop={10}
        onPress={() => choose(!isJoined)}
      >
        <Icon
          color={isJoined ? gray300 : aqua}
          name={isJoined ? 'checkmark-circle' : 'add-circle-outline'}
          size={24}
        />
      </Touchable>
    </View>
  );
}

/**
 * The line repeats the card's least height, so that the area which opens the channel is as tall as
 * the card and not just as its text.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: CARD_HEIGHT,
    paddingLeft: 16,
    paddingRight: 12,
    backgroundColor: theme.backgroundDark,
  },
  line: { flex: 1, minHeight: CARD_HEIGHT },
}));
