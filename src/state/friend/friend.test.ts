import { addPerson } from '@sandbox/accounts/people';
import { befriend } from '@sandbox/friends/state';
import { appStore } from '@/core/store';
import { listMyContacts } from '@/state/contact';
import { getProfile } from '@/state/profile';
import { blockUser, reportUser } from '@/state/user';
import { liveSession } from '@/test/live_session';
import { getFriends, getIsFriend, getRandomizeFriends, listAllFriends, listMyFriends } from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;

it('pages by name, and shuffles once for each key', async () => {
  for (let number = 10; number < 60; number += 1) {
    const fan = addPerson(demo.world, { displayName: `fan${number}`, created: 0 });
    befriend(demo.world, demo.idOf('ada'), fan.user_id);
  }
  const first = await dispatch(listMyFriends());
  expect(getState().friend.friendsHasMorePagination).toBe(true);
  const shuffled = getRandomizeFriends(getState(), 'one');
  await dispatch(listMyFriends());
  expect(getRandomizeFriends(getState(), 'one')).toBe(shuffled);
  expect(getRandomizeFriends(getState(), 'two')).not.toEqual(shuffled);

  await dispatch(listMyFriends(first.friends?.at(-1)?.friend_display_name));
  expect(new Set(getFriends(getState())).size).toBe(58);
  expect(getState().friend.friendsHasMorePagination).toBe(false);

  await dispatch(listMyFriends());
  expect(getFriends(getState())).toHaveLength(50);
  await dispatch(listAllFriends());
  expect(new Set(getFriends(getState())).size).toBe(58);
});

it('learns from the list of friendships that began or ended while the app was closed', async () => {
  const [ada, ben, edgar] = ['ada', 'ben', 'edgarsollis'].map(demo.idOf);
  for (const userId of [ben, edgar]) await dispatch(getProfile(userId));
  await demo.askAs('ben', `mutation { remove_friend(friend_id: "${ada}") }`);
  befriend(demo.world, ada, edgar);
  await dispatch(listMyFriends());
  expect([ben, edgar].map((id) => getIsFriend(getState(), id))).toEqual([false, true]);
});

it('finds contacts by an address, without giving their other one away', async () => {
  demo.person('ben').phone = '5550100123';
  const book = [
    { name: 'Benny', phone: '(555) 010-0123' },
    { name: 'Aunt Mo', phone: '5550100999' },
    { name: 'Dentist', email: 'teeth@example.com' },
  ];
  const { contacts } = await dispatch(listMyContacts(book, { email: 'ada@example.com' }));
  expect(contacts).toMatchObject([
    { name: 'Benny', num_mutual_associates: 3, user: { display_name: 'ben', email: null } },
    { name: 'Aunt Mo', user: null },
  ]);
});

it('reports others only', async () => {
  expect((await dispatch(reportUser(demo.idOf('ada')))).errors).toHaveLength(1);
  await dispatch(reportUser(demo.idOf('ben')));
  expect(demo.world.userReports).toMatchObject([{ user_id: demo.idOf('ben') }]);
});

it('offers nobody who is blocked', async () => {
  await dispatch(listAllFriends());
  const { length } = getFriends(getState());
  await dispatch(blockUser(demo.idOf('ben')));
  expect(getFriends(getState())).toHaveLength(length - 1);
});
