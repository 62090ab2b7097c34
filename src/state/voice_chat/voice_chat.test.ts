import type { RootState } from '@/core/store';
import { closeVoiceChat, getActiveUsersInVoiceChat, joinedVoiceChat, leftVoiceChat } from '.';
import { initialState, reducer } from './reducer';

const members = { a: { user_id: '100000000000000042' }, b: { user_id: '100000000987654321' } };
const league = { usersInLeagueMap: { league: members } };

it('finds a room’s members by the ends of their ids, and closes one room only', () => {
  const joins = [42, 42, 987654321, 7].map((id) => joinedVoiceChat('league', id));
  let voiceChat = [joinedVoiceChat('other', 42), ...joins].reduce(reducer, initialState);
  const present = (room: string) =>
    getActiveUsersInVoiceChat({ voiceChat, league } as unknown as RootState, room);
  expect([present('league'), present('other')]).toEqual([[members.a, members.b], []]);

  voiceChat = [leftVoiceChat('league', 42), closeVoiceChat('other')].reduce(reducer, voiceChat);
  expect(present('league')).toEqual([members.b]);
  expect(voiceChat.currentActiveVoiceChatId).toBe('league');
});
