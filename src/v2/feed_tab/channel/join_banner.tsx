/*
 * Shows a strip at the top of a channel with two faces laid over each other: the description for
 * those outside, a welcome for members. Membership is read from the store, so both the face and
 * the button switch as soon as the channel appears there, whoever caused it. JOIN sends
 * joinChannel through useSending, whose loading flag the button shows; afterwards SET ALERTS takes
 * its place and opens the notification choices.
 */
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getChannel, joinChannel } from '@/state/channel';
import { OutlineButton, RowButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { FadeContainer } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { openChannelNotifications } from './channel_menu';

/**
 * The banner is positioned absolutely and takes no room in the layout, so whatever lies beneath
 * has to leave these 64 points free by itself.
 */
export const JOIN_BANNER_HEIGHT = 64;

/** What a channel is about, for those who haven't joined. Afterwards it stays, so that nothing moves. */
export function JoinBanner({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { mint } = useAppTheme();
  const { loading, send } = useSending();
  const channel = useAppSelector((state) => getChannel(state, channelId));
  // getChannel can also find a channel that the user hasn't joined, so it can't answer this; an
  // entry in channelsMap does.
  const isMember = useAppSelector((state) => !!state.channel.channelsMap[channelId]);
  const join = () =>
    send({
      request: () => dispatch(joinChannel(channelId)),
    });
  return (
    <View style={styles.ground}>
      <View style={styles.banner}>
        <View style={styles.words}>
          <FadeContainer show={!isMember} style={styles.face}>
            <AppText numberOfLines={2} style={styles.text}>
              {channel?.description || 'Join to follow this channel and to take part'}
            </AppText>
          </FadeContainer>
          <FadeContainer show={isMember} style={styles.face}>
            <AppText style={styles.welcome}>You’re in!</AppText>
            <AppText numberOfLines={2} style={styles.note}>
              Choose what you want to hear about
            </AppText>
          </FadeContainer>
        </View>
        {isMember && channel ? (
          <OutlineButton
            borderColor={mint}
            height={32}
            onPress={() => openChannelNotifications(channel)}
            text="SET ALERTS"
            textStyles={[Fonts.Styles.ButtonSmall, { color: mint }]}
          />
        ) : (
          <RowButton loading={loading} onPress={join} subject={channel?.name} text="JOIN" />
        )}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => {
  // Ground and banner share these corners. The banner's aqua is see-through (4D is 77 of 255,
  // about 30%), so the ground lies behind it to cover what scrolls below, and square corners there
  // would stick out.
  const corners = { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 };
  return {
    ground: {
      ...corners,
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      backgroundColor: theme.backgroundDark,
    },
    banner: {
      ...corners,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
      height: JOIN_BANNER_HEIGHT,
      paddingHorizontal: 16,
      backgroundColor: `${theme.aqua}4D`,
    },
    words: { flex: 1, alignSelf: 'stretch' },
    face: { position: 'absolute', inset: 0, justifyContent: 'center' },
    welcome: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
    note: { ...Fonts.Styles.Body3, color: theme.primaryText },
    text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.primaryText },
  };
});
