import { createSelector } from 'reselect';
import { type RootState, registerSelectors } from '@/core/store';
import type { LeagueUser } from '@/state/league';
import { sameList } from '@/utils/selectors';
import { getVoiceIdFromUserIdString } from './actions';

export * from './actions';
export { followVoiceRoom, type VoiceRoomLine } from './follow_room';

export type VoiceChatUser = Pick<LeagueUser, 'user_id' | 'display_name' | 'avatar'>;

/** A room without a league belongs to a draft. */
const getDraftPeople = createSelector(
  [({ draft }: RootState, draftId: string) => draft.draftsMap[draftId]?.usersInDraft],
  (people = []) =>
    Object.fromEntries(
      people.map(({ user_id, user_display_name: name, user_avatar: avatar }) => [
        user_id,
        { user_id, display_name: name ?? '', avatar } satisfies VoiceChatUser,
      ]),
    ),
);

/** Who of a league's members, or of a draft's people, is in its room. */
export const getActiveUsersInVoiceChat = createSelector(
  [
    (state: RootState, channelId: string): Record<string, VoiceChatUser> =>
      state.league.usersInLeagueMap[channelId] ?? getDraftPeople(state, channelId),
    ({ voiceChat }: RootState, channelId: string) => voiceChat.voiceChatUserIds[channelId],
  ],
  (members, voiceIds = []) =>
    sameList(
      Object.values(members).filter(({ user_id: userId }) =>
        voiceIds.some((id) => id === getVoiceIdFromUserIdString(userId)),
      ),
    ),
);

registerSelectors({ getActiveUsersInVoiceChat });
