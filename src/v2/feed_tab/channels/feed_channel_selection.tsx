import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { navigateMainNested } from '@/navigation';
import { getChannel, joinChannel } from '@/state/channel';
import { setIncreaseTabTooltipCounter } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { SidewaysStrip } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { FeedTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { ChannelButton, PictureButton } from './channel_strip';
import { useSuggestedChannels } from './use_suggested_channels';

/** With more of them the button that the hint is about may be out of sight. */
const MOST_BEFORE_HINT = 4;

export const openChannelBrowser = () =>
  navigateMainNested('ChannelManagementStack', 'ManageChannelsScreen', {});

/** The user's channels, the way to all others, and those that can be joined with one tap. */
export function FeedChannelSelection() {
  const styles = themed.useThemedStyles();
  const ids = useAppSelector((state) => state.channel.channels);
  const suggestions = useSuggestedChannels();
  const isInSight = ids.length <= MOST_BEFORE_HINT;
  // On a tablet the feed stands there unasked, and its hint would hold up whoever is busy beside it.
  const showsHint = useAppSelector((state) => !state.device.isSplit) && isInSight;
  useSkippedHint(!isInSight);

  const browse = <BrowseButton />;
  return (
    <SidewaysStrip subject="">
      <View style={styles.row}>
        {ids.map((id) => (
          <ChannelButton channelId={id} key={id} />
        ))}
        {showsHint ? (
          <SequentialTabTooltip
            tooltipKey="feed"
            tooltipSequenceNumber={FeedTooltipSequenceNumber.ExploreChannels}
            tooltipText="Browse sports communities on Tavolen."
            tooltipTitle="Explore All Channels"
          >
            {browse}
          </SequentialTabTooltip>
        ) : (
          browse
        )}
        {suggestions.length > 0 && <View style={styles.separator} />}
        {suggestions.map((id) => (
          <SuggestedChannel channelId={id} key={id} />
        ))}
      </View>
    </SidewaysStrip>
  );
}

/** Or the hints after it would wait for ever. */
function useSkippedHint(isSkipped: boolean) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const skip = useEffectEvent(() => {
    const step = getState().nativePopup.tabTooltipCounter.feed ?? 0;
    if (isSkipped && step === FeedTooltipSequenceNumber.ExploreChannels)
      dispatch(setIncreaseTabTooltipCounter('feed'));
  });
  useEffect(() => skip(), []);
}

function BrowseButton() {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  return (
    <PictureButton
      caption="Channels"
      onPress={openChannelBrowser}
      picture={
        <Center style={styles.browse}>
          <Icon color={primaryText} name="compass-outline" size={28} />
        </Center>
      }
    />
  );
}

function SuggestedChannel({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  const dispatch = useAppDispatch();
  const name = useAppSelector((state) => getChannel(state, channelId)?.name);
  if (name === undefined) return null;
  return (
    <View>
      <ChannelButton channelId={channelId} />
      <Touchable
        accessibilityLabel={`Join ${name}`}
        hitSlop={6}
        onPress={() => dispatch(joinChannel(channelId)).then(showReasonIfFailed)}
        style={styles.join}
      >
        <Icon color={aqua} name="add" size={16} />
      </Touchable>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', padding: 8 },
  browse: { width: 48, height: 48, backgroundColor: theme.backgroundCard },
  separator: { width: 1, marginHorizontal: 8, backgroundColor: theme.gray600 },
  join: {
    position: 'absolute',
    top: -6,
    right: -3,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 13,
    borderColor: theme.backgroundBase,
    backgroundColor: theme.backgroundCard,
  },
}));
