/*
 * Shows a voice room's people above a row with the microphone, JOIN or EXIT, and the speaker.
 * People and mute state are read from the store, while the connection, the speaker mode and all
 * actions come in as props. The list therefore does not depend on having joined, and pressing a
 * button only calls back.
 */
import { View } from 'react-native';
import { voiceChatImages } from '@/assets/catalogues/voice_chat';
import { useAppSelector } from '@/core/store';
import { getActiveUsersInVoiceChat } from '@/state/voice_chat';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { Icon, type IconProps } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import {
  createThemedStyleSheet,
  Fonts,
  getLabelColor,
  getMainColorForSport,
  toLegible,
  useAppTheme,
} from '@/ui/theme';
import { VoiceChatUserAvatar } from './voice_chat_user_avatar';

interface VoiceChatPanelProps {
  /**
   * Covers the whole panel including its paddings and the bottom inset that the controller adds.
   */
  panelHeight: number;
  /**
   * Chooses between EXIT and JOIN. The line "is in the voice chat" is for those outside, so it
   * goes once this is true.
   */
  connected: boolean;
  channelId: string;
  /**
   * Colours the title's icon and goes to the league's avatar, so both work for a channel without a
   * league in the store.
   */
  sport: string;
  joinChannel: () => void;
  leaveChannel: () => void;
  /**
   * Can be pressed before joining as well, since the microphone switch is drawn whether or not
   * there is a connection.
   */
  toggleAudio: () => void;
  /**
   * Only shown here, never changed: the switch calls `toggleSpeakerMode` and waits for the new
   * value to come back as a prop.
   */
  speakerMode: boolean;
  toggleSpeakerMode: () => void;
}

/** The more people there are, the smaller they are drawn. */
const SHRINKING = 1.3;

/** Who is in a voice room, and the buttons for taking part. */
export function VoiceChatPanel({
  panelHeight,
  connected,
  channelId,
  sport,
  ...props
}: VoiceChatPanelProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // May be undefined. The title is then " Voice Chat" before `trim` takes off the leading space.
  const league = useAppSelector((state) => state.league.leaguesMap[channelId]);
  // With nobody in it the league's avatar and an invitation are shown; otherwise each person is
  // keyed by `user_id`, so an avatar keeps its light and timer when others come or go.
  const people = useAppSelector((state) => getActiveUsersInVoiceChat(state, channelId));
  // The user's own microphone. The switch counts as on when this is false, hence the negation in
  // `aria-checked`.
  const isMuted = useAppSelector(({ voiceChat }) => voiceChat.audioDisabled);
  // Sets how much each avatar shrinks: one person is drawn at 60 − 1.3 = 58.7, ten at 60 − 13 =
  // 47.
  const { length } = people;
  return (
    <View style={[styles.panel, { height: panelHeight }]}>
      <Row style={styles.title}>
        <Picture
          size={24}
          source={voiceChatImages.voice_chat_audio}
          tintColor={getMainColorForSport(sport)}
        />
        <AppText accessibilityRole="header" numberOfLines={1} style={styles.name}>
          {`${league?.name ?? ''} Voice Chat`.trim()}
        </AppText>
      </Row>
      <AppText style={styles.quiet}>{length > 0 && `${length} Active`}</AppText>
      <Center style={styles.middle}>
        {length === 0 ? (
          <>
            <AvatarLeague avatar={league?.avatar} name={league?.name} sport={sport} width={60} />
            <AppText style={styles.invitation}>{'Hangout in the voice chat 🛋️'}</AppText>
          </>
        ) : (
          <>
            <Row style={styles.people}>
              {people.map((person) => (
                <VoiceChatUserAvatar
                  key={person.user_id}
                  channelId={channelId}
                  sizeAdjustment={SHRINKING * length}
                  voiceChatUser={person}
                />
              ))}
            </Row>
            {!connected && (
              <AppText style={styles.quiet}>
                {`${length === 1 ? 'is' : 'are'} in the voice chat`}
              </AppText>
            )}
          </>
        )}
      </Center>
      <Row style={styles.buttons}>
        <RoundSwitch
          accessibilityLabel="Microphone"
          aria-checked={!isMuted}
          color={theme.white}
          ground={isMuted ? toLegible(theme.red, theme.white) : theme.backgroundCard}
          name={isMuted ? 'mic-off' : 'mic'}
          onPress={props.toggleAudio}
        />
        {connected ? (
          <Touchable onPress={props.leaveChannel} style={[styles.main, styles.exit]}>
            <Picture size={20} source={voiceChatImages.exit_voice_chat_icon} />
            <AppText color={theme.salmon} style={styles.word}>
              EXIT
            </AppText>
          </Touchable>
        ) : (
          <Touchable
            onPress={props.joinChannel}
            style={[styles.main, { backgroundColor: theme.aqua }]}
          >
            <AppText color={getLabelColor(theme.aqua)} style={styles.word}>
              JOIN
            </AppText>
          </Touchable>
        )}
        <RoundSwitch
          accessibilityLabel="Speaker"
          aria-checked={props.speakerMode}
          color={props.speakerMode ? theme.white : theme.dark}
          ground={props.speakerMode ? theme.backgroundCard : theme.white}
          name={props.speakerMode ? 'volume-high' : 'volume-low'}
          onPress={props.toggleSpeakerMode}
        />
      </Row>
    </View>
  );
}

/**
 * `name` is made required because the icon is all that is seen of the switch; its label and
 * checked state come through the touchable's own props.
 */
interface RoundSwitchProps extends TouchableProps, Required<Pick<IconProps, 'name'>> {
  color: string;
  ground: string;
}

/**
 * The three drawing props are taken out so that they do not reach the touchable. The role stands
 * before the spread, so a caller may replace it, but `style` stands after it, so a style passed in
 * has no effect.
 */
function RoundSwitch({ name, color, ground, ...props }: RoundSwitchProps) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable
      accessibilityRole="switch"
      {...props}
      style={[styles.round, { backgroundColor: ground }]}
    >
      <Icon color={color} name={name} />
    </Touchable>
  );
}

/**
 * `quiet` keeps a height of 20 even when it holds no text, so the middle does not shift when the
 * first person arrives. `middle` takes whatever height the title and buttons leave, and the round
 * switches share the height of 48 with the main button to form one line.
 */
const themed = createThemedStyleSheet((theme) => ({
  panel: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    paddingTop: 28,
    paddingBottom: 24,
    paddingHorizontal: 16,
    backgroundColor: theme.backgroundDark,
    boxShadow: '0 -6px 12px #0000004d',
  },
  title: { gap: 8, justifyContent: 'center' },
  name: { ...Fonts.Styles.Title, flexShrink: 1, color: theme.primaryText },
  quiet: { ...Fonts.Styles.Body3, minHeight: 20, textAlign: 'center', color: theme.secondaryText },
  middle: { flex: 1, gap: 12 },
  invitation: { ...Fonts.Styles.Body2, color: theme.primaryText },
  people: { flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  buttons: { gap: 24, justifyContent: 'center' },
  round: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: {
    width: 120,
    height: 48,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  exit: { borderWidth: 2, borderColor: theme.salmon },
  word: Fonts.Styles.ButtonLarge,
}));
