import { storeAction } from '@/core/store';

const VOICE_ID_DIGITS = 9;

/** The voice service knows people by a number, for which a whole user id is too long. */
export const getVoiceIdFromUserIdString = (userId: string | undefined): number | '' =>
  userId ? Number(userId.slice(-VOICE_ID_DIGITS)) : '';

/** `isOwn` when it is the user who has joined, on this device. */
export const joinedVoiceChat = (channelId: string, voiceId: number, isOwn = false) =>
  storeAction({ type: 'VOICE_CHAT/JOIN_VOICE_CHAT', channelId, userId: voiceId, isOwn });

export const leftVoiceChat = (channelId: string, voiceId: number) =>
  storeAction({ type: 'VOICE_CHAT/LEAVE_VOICE_CHAT', channelId, userId: voiceId });

export const mutedInVoiceChat = (channelId: string, voiceIds: readonly number[]) =>
  storeAction({ type: 'VOICE_CHAT/MUTED_IN_VOICE_CHAT', channelId, userIds: voiceIds });

export const closeVoiceChat = (channelId: string) =>
  storeAction({ type: 'VOICE_CHAT/CLOSE_VOICE_CHAT', channelId });

export const toggleDisableAudio = (audioDisabled: boolean) =>
  storeAction({ type: 'VOICE_CHAT/TOGGLE_DISABLE_AUDIO', audioDisabled });
