import { useAppDispatch, useAppSelector } from '@/core/store';
import { joinChannel, leaveChannel } from '@/state/channel';
import { Pill } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface JoinButtonProps {
  channelId: string;
  /** The channel's. */
  name: string;
}

/** Joins the channel of a topic, and takes that back until the feed is refreshed. */
export function JoinButton(props: JoinButtonProps) {
  const { channelId } = props;
  const isOffered = useAppSelector(
    ({ channel }) => !channel.channelsMap[channelId] || !!channel.justJoinedChannelsMap[channelId],
  );
  return isOffered && <Button {...props} />;
}

function Button({ channelId, name }: JoinButtonProps) {
  const isMember = useAppSelector(({ channel }) => !!channel.channelsMap[channelId]);
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const toggle = () =>
    send({
      request: () =>
        isMember ? dispatch(leaveChannel(channelId)) : dispatch(joinChannel(channelId)),
    });
  const word = isMember ? 'JOINED' : 'JOIN';
  return (
    <Pill
      accessibilityLabel={`${word} ${name}`}
      aria-pressed={isMember}
      disabled={loading}
      height={24}
      onPress={toggle}
      style={[styles.button, isMember && styles.joined]}
    >
      <AppText style={[styles.word, isMember && styles.joinedWord]}>{word}</AppText>
    </Pill>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.aqua,
    backgroundColor: theme.backgroundCard,
  },
  joined: { borderColor: theme.backgroundCard },
  word: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 11, letterSpacing: 1, color: theme.aqua },
  joinedWord: { color: theme.gray300 },
}));
