/*
 * Draws the entrance to a voice room and asks for its panel over the message bus, so it needs no
 * tie to the controller that shows it. The people in the room come from the store. While the user
 * is among them, volume messages from the bus pick out a speaker, whose avatar takes the place of
 * the league's; otherwise a small round icon is drawn.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { voiceChatImages } from '@/assets/catalogues/voice_chat';
import { messageStream } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import {
  getActiveUsersInVoiceChat,
  getVoiceIdFromUserIdString,
  type VoiceChatUser,
} from '@/state/voice_chat';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { useBusActions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { CountBadge } from '@/ui/indicators';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { VoiceChatUserAvatar } from './voice_chat_user_avatar';

interface VoiceChatButtonProps {
  channelId: string;
  /** By how much it is smaller than 66 while the user is in the room. */
  sizeAdjustment?: number;
  onPress?: () => void;
  sport?: string;
}

/**
 * Equal to the 60 of a person's avatar plus its ring of 3 on both sides, so speaker and league
 * fill the same box under the same `sizeAdjustment`.
 */
const LARGEST = 66;
const SPEAKER_TIME = 5000;

/** The latest of the people that was the loudest, for a while. */
function useSpeaker(people: readonly VoiceChatUser[]) {
  const [speakerId, setSpeakerId] = useState<number>();
  const forgetting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Ids in the store are strings while the voice messages carry numbers, so each person's id is
  // converted before comparing. Without a `voiceId` nobody matches.
  const find = (voiceId?: number) =>
    people.find(({ user_id: id }) => getVoiceIdFromUserIdString(id) === voiceId);
  useBusActions('voice_chat', 'index', 0, {
    audio_volume_indication({ voiceId }) {
      // A voice that is not in the list changes nothing: the present speaker stays, and so does
      // the time left to them.
      if (!find(voiceId)) return;
      setSpeakerId(voiceId);
      clearTimeout(forgetting.current);
      // Every message starts the time anew. Someone heard at 0 and 3 seconds is shown until 8
      // seconds, unless another voice takes over before.
      forgetting.current = setTimeout(() => setSpeakerId(undefined), SPEAKER_TIME);
    },
  });
  // A timer still running when the button goes away must not set state afterwards.
  useEffect(() => () => clearTimeout(forgetting.current), []);
  // Looked up on each render rather than stored, so a speaker who leaves the room disappears at
  // once and not when the timer ends.
  return find(speakerId);
}

/** Leads to a voice room's panel; shows how many are there, and who speaks if the user is too. */
export function VoiceChatButton({
  channelId,
  sizeAdjustment = 0,
  onPress,
  sport,
}: VoiceChatButtonProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const people = useAppSelector((state) => getActiveUsersInVoiceChat(state, channelId));
  const speaker = useSpeaker(people);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  // Undefined for a channel that is not in the map, which is why name, avatar and sport are read
  // with `?.`.
  const league = useAppSelector((state) => state.league.leaguesMap[channelId]);
  const isInRoom = people.some(({ user_id: id }) => id === userId);
  // The user alone in the room gives 0, and the label then names no number. With one other person
  // it is 2; one person seen from outside is 1.
  const count = isInRoom && people.length === 1 ? 0 : people.length;
  // The sport passed in wins over the league's. The round icon's ground appends `26` to this
  // colour as its opacity, about 15%, which needs a colour of six hex digits.
  const color = getMainColorForSport(sport ?? league?.sport);
  const size = LARGEST - sizeAdjustment;

  const open = () => {
    // Reaches the controller mounted with the same `channelId`; `onPress` follows once the panel
    // has been asked for.
    messageStream.onNext({ type: 'voice_chat', action: 'show_voice_chat', channelId });
    onPress?.();
  };
  return (
    <Touchable
      accessibilityLabel={count > 0 ? `Voice chat, ${count} active` : 'Voice chat'}
      hitSlop={4}
      onPress={open}
      style={{ borderRadius: size / 2 }}
    >
      {isInRoom ? (
        <Center style={{ width: size, height: size }}>
          {speaker ? (
            <VoiceChatUserAvatar
              avatarOnly
              channelId={channelId}
              hideMuteStatus
              sizeAdjustment={sizeAdjustment}
              voiceChatUser={speaker}
            />
          ) : (
            <>
              <View style={[styles.league, { borderRadius: size / 2 }]}>
                <AvatarLeague
                  avatar={league?.avatar}
                  name={league?.name}
                  sport={league?.sport ?? sport}
                  width={size - 6}
                />
              </View>
              <Picture
                size={28 - sizeAdjustment / 2}
                source={voiceChatImages.voice_chat_audio}
                style={styles.mark}
                tintColor={color}
              />
            </>
          )}
        </Center>
      ) : (
        <Center style={[styles.round, { backgroundColor: `${color}26` }]}>
          <Picture size={24} source={voiceChatImages.voice_chat_audio} tintColor={color} />
        </Center>
      )}
      <CountBadge borderColor={theme.backgroundDark} count={count} style={styles.count} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet(() => ({
  league: { overflow: 'hidden' },
  mark: { position: 'absolute', right: 0, bottom: 0, filter: 'drop-shadow(0 1px 2px #000000)' },
  round: { width: 36, height: 36, borderRadius: 18 },
  count: { right: -6 },
}));
