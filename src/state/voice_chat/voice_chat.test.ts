import type { RootState } from '@/core/store';
import { closeVoiceChat, getActiveUsersInVoiceChat, joinedVoiceChat, leftVoiceChat } from '.';
import { initialState, reducer } from './reducer';

const members = { a: { user_id: '100000000000000042' }, b: { user_id: '100000000987654321' } };
const league = { usersInLeagueMap: { league: members } };
const usersInDraft = [{ user_id: '42', user_display_name: 'ada' }];
const draft = { draftsMap: { mock: { usersInDraft } } };

it('finds a room’s members by the ends of their ids, and closes one room only', () => {
  const joins = [42, 42, 987654321, 7].map((id) => joinedVoiceChat('league', id, id === 42));
  const others = [joinedVoiceChat('other', 42), joinedVoiceChat('mock', 42)];
  let voiceChat = [...joins, ...others].reduce(reducer, initialState);
  const present = (room: string) =>
    getActiveUsersInVoiceChat({ voiceChat, league, draft } as unknown as RootState, room);
  expect([present('league'), present('other')]).toEqual([[members.a, members.b], []]);
  expect(present('mock')).toEqual([{ user_id: '42', display_name: 'ada' }]);

  voiceChat = [leftVoiceChat('league', 42), closeVoiceChat('other')].reduce(reducer, voiceChat);
  expect(present('league')).toEqual([members.b]);
  expect(voiceChat.currentActiveVoiceChatId).toBe('league');
});
