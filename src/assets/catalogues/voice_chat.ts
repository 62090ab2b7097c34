/*
 * Names the pictures for voice chat, drawn at import.
 */
import { icon } from '../art/marks';
import { scene } from '../art/scenes';

/**
 * Shared by two names below, so a change here alters both `voice_chat_icon` and
 * `voice_chat_icon_audio`.
 */
const voice = icon('mic', 'slate');
/**
 * The counterpart for the two `_dark` names, with the tone left to `icon`.
 */
const voiceOnDark = icon('mic');

/** The controls of voice chat. */
export const voiceChatImages = {
  audio_chat: icon('headset'),
  camera_off: icon('videocam-off'),
  exit_voice_chat_icon: icon('exit-outline', 'salmon'),
  filled_video_camera: icon('videocam'),
  friends_dark: icon('people'),
  img_empty_mentions: scene('at', 'purple'),
  join_voice_chat_icon: icon('call', 'mint'),
  more_vertical: icon('ellipsis-vertical'),
  voice_chat_audio: icon('mic-outline'),
  voice_chat_icon: voice,
  voice_chat_icon_audio: voice,
  voice_chat_icon_dark: voiceOnDark,
  voice_chat_icon_audio_dark: voiceOnDark,
} as const;
