/*
 * Draws a card that invites into one channel, with two ways to press it. The card itself only
 * opens the channel, while its button also joins it if the user is not yet a member. Membership is
 * read from the store, so the button changes from JOIN to VIEW once the channel turns up there.
 */
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { type Channel, joinChannel } from '@/state/channel';
import { AvatarChannel } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { SidewaysGradient } from '@/ui/decoration';
import { AppText, FixedTextSize, GradientText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PromoFrame } from './promo_frame';

interface ChannelBannerProps {
  width: number;
  channel: Channel;
  /** From left to right. */
  backgroundColors: readonly [string, string];
}

const LETTERS = ['#4c2a9e', '#1d3f94'];
/**
 * Shared by the visible text and the accessibility label, so the two can't drift apart.
 */
const INVITATION = 'JOIN THE COMMUNITY';

/** Invites into a public channel. */
export function SpecificChannelPromoBanner({
  width,
  channel,
  backgroundColors,
}: ChannelBannerProps) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  const dispatch = useAppDispatch();
  const { channel_id: channelId, name } = channel;
  // Being a key of channelsMap with a value is what counts as membership; a channel that isn't
  // there gives undefined, and so false.
  const isMember = useAppSelector((state) => !!state.channel.channelsMap[channelId]);
  const open = () => navigateMain('ChannelScreen', { channelId });
  // Opens the channel first, so the user doesn't wait for the request, and a refusal is reported
  // when they are already on the channel's screen. For a member the press does no more than open.
  const join = async () => {
    open();
    if (!isMember) showReasonIfFailed(await dispatch(joinChannel(channelId)));
  };
  return (
    <FixedTextSize>
      <PromoFrame
        contentStyle={styles.content}
        control={
          <OutlineButton
            borderColor={dark}
            height={32}
            onPress={join}
            style={styles.button}
            subject={name}
            text={isMember ? 'VIEW' : 'JOIN'}
            textStyles={Fonts.Styles.ButtonSmall}
          />
        }
        ground={<SidewaysGradient colors={backgroundColors} style={styles.ground} />}
        label={`${INVITATION} ${name}`}
        left={<AvatarChannel avatar={channel.avatar} hideSportsIcon name={name} width={40} />}
        onPress={open}
        style={[styles.card, { width }]}
      >
        <GradientText colors={LETTERS} style={styles.invitation}>
          {INVITATION}
        </GradientText>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
      </PromoFrame>
    </FixedTextSize>
  );
}

/**
 * The two lines of text are 14 and 21 high, 35 together, which has to fit into the card's 56.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { height: 56, borderRadius: 8 },
  ground: { position: 'absolute', inset: 0 },
  content: { gap: 10, paddingHorizontal: 8 },
  invitation: { ...Fonts.Styles.Overline, lineHeight: 14 },
  name: { ...Fonts.Styles.Subhead, lineHeight: 21, color: theme.dark },
  button: { minWidth: 72, paddingHorizontal: 12, borderWidth: 1 },
}));
