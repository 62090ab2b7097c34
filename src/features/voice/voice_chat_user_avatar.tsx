/*
 * Draws one person of a voice room with a green glow while they are heard and a badge for their
 * microphone. Volume messages for this person's voice id raise a shared value, which fades again
 * after a pause. That one value drives either the ring behind the avatar or, without an avatar,
 * the three dots, and changes without rendering the component again.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { getVoiceIdFromUserIdString, type VoiceChatUser } from '@/state/voice_chat';
import { Avatar } from '@/ui/avatars';
import { useBusActions, useDidUpdateEffect } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, toLegible, useAppTheme } from '@/ui/theme';

interface VoiceChatUserAvatarProps {
  voiceChatUser: VoiceChatUser;
  channelId: string;
  /** By how much it is smaller than 60. */
  sizeAdjustment: number;
  /** Marks that the person is in the room, where others are not. */
  showConnectedIcon?: boolean;
  /** Without the name. */
  avatarOnly?: boolean;
  /**
   * Takes away the whole badge, so `showConnectedIcon` has no effect together with it.
   */
  hideMuteStatus?: boolean;
  /** Shows how loud it is in the avatar's place. */
  hideAvatar?: boolean;
  style?: StyleProp<ViewStyle>;
}

const LARGEST = 60;
/**
 * Both the padding around the avatar and the width by which the light behind it stands out.
 */
const RING = 3;
/** Longer than the pauses between words. */
const GLOW = 1300;
const FADE = { duration: 400 };

/** From 0 to 1: lit while the person speaks. */
function useVoiceLight(voiceId: number | '') {
  // Starts dark, so a person who is silent on arrival is not lit.
  const level = useSharedValue(0);
  // Also tells whether the light is on: it holds a timer while lit and is undefined while dark.
  const fading = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lightUp = () => {
    // Only the first message starts the fade in; later ones just put off the end. With messages at
    // 0 and 1000 ms the light starts to fade at 2300 and is out at 2700.
    if (!fading.current) level.set(withTiming(1, FADE));
    clearTimeout(fading.current);
    fading.current = setTimeout(() => {
      // Without this the next message would take the light for lit and never raise it again.
      fading.current = undefined;
      level.set(withTiming(0, FADE));
    }, GLOW);
  };
  // Listens for this voice alone, so other people's messages leave this avatar untouched.
  useBusActions('voice_chat', 'voiceId', voiceId, { audio_volume_indication: lightUp });
  // Somebody else is shown here because they have begun to speak.
  useDidUpdateEffect(lightUp, [voiceId]);
  // Stops the pending fade when the avatar is removed.
  useEffect(() => () => clearTimeout(fading.current), []);
  return level;
}

/** Somebody in a voice room: lights up while they speak, and shows whether they can be heard. */
export function VoiceChatUserAvatar({
  voiceChatUser,
  channelId,
  sizeAdjustment,
  showConnectedIcon = false,
  avatarOnly = false,
  hideMuteStatus = false,
  hideAvatar = false,
  style,
}: VoiceChatUserAvatarProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { user_id: userId, avatar, display_name: name } = voiceChatUser;
  const voiceId = getVoiceIdFromUserIdString(userId);
  const level = useVoiceLight(voiceId);
  // The user's own state is the microphone setting, whatever the channel; for others it is the
  // channel's list of muted voices. That list may be missing, and `=== true` then makes the person
  // count as not muted.
  const isMuted = useAppSelector(({ auth, voiceChat }) =>
    auth.user?.user_id === userId
      ? voiceChat.audioDisabled
      : voiceChat.mutedVoiceIds[channelId]?.includes(Number(voiceId)) === true,
  );
  const light = useAnimatedStyle(() => ({ opacity: level.get() }));

  const size = LARGEST - sizeAdjustment;
  // An adjustment of 13 gives an avatar of 47 in a frame of 53 with a badge of 23.5. Without the
  // avatar there is no ring, and the badge is as large as the frame, so it covers the dots.
  const frame = hideAvatar ? size : size + 2 * RING;
  const badge = hideAvatar ? size : size / 2;
  // The name stands below the avatar, so the badge goes to the top when there is one and to the
  // bottom when there is not.
  const corner = avatarOnly ? { bottom: 0 } : { top: 0 };
  return (
    <View style={[styles.frame, { width: frame, minHeight: frame }, style]}>
      {hideAvatar ? (
        <LevelMeter level={level} />
      ) : (
        <>
          <Animated.View
            style={[styles.light, { width: frame, height: frame, borderRadius: frame / 2 }, light]}
            testID="voice_light"
          />
          <Avatar
            avatar={avatar}
            borderWidth={2}
            displayName={name}
            highRes
            showName={!avatarOnly}
            useGradient
            width={size}
          />
        </>
      )}
      {(isMuted || showConnectedIcon) && !hideMuteStatus && (
        <View
          accessibilityLabel={isMuted ? 'Muted' : 'In the voice chat'}
          accessibilityRole="image"
          style={[
            styles.badge,
            corner,
            { width: badge, height: badge, borderRadius: badge / 2 },
            isMuted && styles.muted,
          ]}
        >
          <Icon
            color={isMuted ? theme.white : theme.dark}
            name={isMuted ? 'mic-off' : 'mic'}
            size={hideAvatar ? size : size / 3}
          />
        </View>
      )}
    </View>
  );
}

/** Three dots that stretch with the voice, the middle one most. */
function LevelMeter({ level }: { level: SharedValue<number> }) {
  const styles = themed.useThemedStyles();
  // At full level the outer dots grow from 4 to 6 high and the middle one to 10, while their width
  // stays 4.
  const outer = useAnimatedStyle(() => ({ transform: [{ scaleY: 1 + 0.5 * level.get() }] }));
  const middle = useAnimatedStyle(() => ({ transform: [{ scaleY: 1 + 1.5 * level.get() }] }));
  return (
    <View style={styles.meter}>
      <Animated.View style={[styles.dot, outer]} />
      <Animated.View style={[styles.dot, middle]} />
      <Animated.View style={[styles.dot, outer]} />
    </View>
  );
}

/**
 * `light` is absolute, so it takes no room and the avatar is drawn over it, leaving just the ring
 * visible. `muted` comes last among the badge's styles to replace its green.
 */
const themed = createThemedStyleSheet((theme) => ({
  frame: { alignItems: 'center', padding: RING },
  light: { position: 'absolute', top: 0, backgroundColor: theme.green },
  badge: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.green,
  },
  muted: { backgroundColor: toLegible(theme.red, theme.white) },
  meter: {
    flex: 1,
    width: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: theme.aqua },
}));
