import { createReducer } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';

export interface VoiceChatState {
  /** The user's own microphone is muted. */
  audioDisabled: boolean;
  /** Room → the voice ids of those in it, in the order in which they came. */
  voiceChatUserIds: ById<readonly number[]>;
  /** Room → the voice ids of those in it whose microphones are off. */
  mutedVoiceIds: ById<readonly number[]>;
  /** The room that the user is connected to, on this device. */
  currentActiveVoiceChatId: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    voiceChat: VoiceChatState;
  }
  interface ActionPayloads {
    'VOICE_CHAT/JOIN_VOICE_CHAT': { channelId: string; userId: number; isOwn: boolean };
    'VOICE_CHAT/LEAVE_VOICE_CHAT': { channelId: string; userId: number };
    'VOICE_CHAT/MUTED_IN_VOICE_CHAT': { channelId: string; userIds: readonly number[] };
    'VOICE_CHAT/CLOSE_VOICE_CHAT': { channelId: string };
    'VOICE_CHAT/TOGGLE_DISABLE_AUDIO': { audioDisabled: boolean };
  }
}

export const initialState: VoiceChatState = {
  audioDisabled: false,
  voiceChatUserIds: {},
  mutedVoiceIds: {},
  currentActiveVoiceChatId: null,
};

export const reducer = createReducer(initialState, {
  'VOICE_CHAT/JOIN_VOICE_CHAT': (
    { voiceChatUserIds: rooms, currentActiveVoiceChatId: current },
    { channelId, userId, isOwn },
  ) => {
    const held = rooms[channelId] ?? [];
    const present = held.includes(userId) ? held : [...held, userId];
    return {
      voiceChatUserIds: withEntry(rooms, channelId, present),
      currentActiveVoiceChatId: isOwn ? channelId : current,
    };
  },
  'VOICE_CHAT/LEAVE_VOICE_CHAT': ({ voiceChatUserIds: rooms }, { channelId, userId }) => {
    if (!channelId) return undefined;
    const staying = rooms[channelId]?.filter((id) => id !== userId) ?? [];
    return { voiceChatUserIds: withEntry(rooms, channelId, staying) };
  },
  'VOICE_CHAT/MUTED_IN_VOICE_CHAT': ({ mutedVoiceIds: rooms }, { channelId, userIds }) => ({
    mutedVoiceIds: withEntry(rooms, channelId, userIds),
  }),
  'VOICE_CHAT/CLOSE_VOICE_CHAT': (
    { voiceChatUserIds: rooms, currentActiveVoiceChatId: current },
    { channelId },
  ) => ({
    voiceChatUserIds: withEntry(rooms, channelId, []),
    currentActiveVoiceChatId: current === channelId ? null : current,
  }),
  'VOICE_CHAT/TOGGLE_DISABLE_AUDIO': (_, { audioDisabled }) => ({ audioDisabled }),
});
