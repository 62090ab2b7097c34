import { createSelector } from 'reselect';
import { type RootState, registerSelectors, storeAction } from '@/core/store';
import { sameList } from '@/utils/selectors';

export type { VoiceChatState } from './reducer';

const VOICE_ID_DIGITS = 9;

/** The voice service knows people by a number, for which a whole user id is too long. */
export const getVoiceIdFromUserIdString = (userId: string | undefined): number | '' =>
  userId ? Number(userId.slice(-VOICE_ID_DIGITS)) : '';

export const joinedVoiceChat = (channelId: string, voiceId: number) =>
  storeAction({ type: 'VOICE_CHAT/JOIN_VOICE_CHAT', channelId, userId: voiceId });

export const leftVoiceChat = (channelId: string, voiceId: number) =>
  storeAction({ type: 'VOICE_CHAT/LEAVE_VOICE_CHAT', channelId, userId: voiceId });

export const closeVoiceChat = (channelId: string) =>
  storeAction({ type: 'VOICE_CHAT/CLOSE_VOICE_CHAT', channelId });

export const toggleDisableAudio = (audioDisabled: boolean) =>
  storeAction({ type: 'VOICE_CHAT/TOGGLE_DISABLE_AUDIO', audioDisabled });

/** The members of a league who are in its room; nobody for a room that is not a league's. */
export const getActiveUsersInVoiceChat = createSelector(
  [
    ({ league }: RootState, channelId: string) => league.usersInLeagueMap[channelId],
    ({ voiceChat }: RootState, channelId: string) => voiceChat.voiceChatUserIds[channelId],
  ],
  (members = {}, voiceIds = []) =>
    sameList(
      Object.values(members).filter(({ user_id: userId }) =>
        voiceIds.some((id) => id === getVoiceIdFromUserIdString(userId)),
      ),
    ),
);

registerSelectors({ getActiveUsersInVoiceChat });
