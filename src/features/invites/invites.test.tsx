import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import type { DeviceContact } from '@/platform/contacts';
import { pretend } from '@/platform/pretend';
import { sharedTexts } from '@/platform/share.web';
import { getAllRequested } from '@/state/request';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { InviteFriendsSearchList } from '.';
import { inviteUser } from './invitation';
import { InviteFriendsScreen } from './invite_friends_screen';
import { gatherPeople, listSections, toContactInfos } from './invite_sections';
import { useUserSearch } from './use_user_search';

const contact = (givenName: string, familyName: string, ...ways: string[]): DeviceContact => ({
  givenName,
  familyName,
  emailAddresses: ways.filter((way) => way.includes('@')).map((email) => ({ email })),
  phoneNumbers: ways
    .filter((way) => way.includes(':'))
    .map((way) => ({ label: way.split(':')[0], number: way.split(':')[1] })),
});

it('reads the last mobile number, and skips whoever has no name or cannot be reached', () => {
  const book = [
    contact('', 'Okafor', 'home:1', 'mobile:2', 'mobile:3'),
    contact('Theo', 'Brandt', 'work:4', 'home:5', 'a@b.c', 'd@e.f'),
    contact('Far', 'Away'),
    contact('', '', 'mobile:6'),
  ];
  expect(toContactInfos(book)).toEqual([
    { name: 'Okafor', phone: '3' },
    { name: 'Theo Brandt', phone: '4', email: 'a@b.c' },
  ]);
});

describe('the sections', () => {
  const match = (name: string, id?: string) => ({
    name,
    num_associates: 0,
    num_mutual_associates: 0,
    user: id ? { user_id: id } : null,
  });
  const people = gatherPeople({
    friends: [
      { friend_id: '1', friend_display_name: 'Max', friend_avatar: null, last_contacted: null },
    ],
    matches: [match('Max Roe', '1'), match('Eve Marsh', '2'), match('Mia Low')],
    contactInfos: ['Max Roe', 'Eve Marsh', 'Mia Low', 'Tom Moss'].map((name) => ({ name })),
    searchedUsers: ['1', '2', '3'].map((id) => ({ user_id: id, display_name: `m${id}` })),
  });

  it.each([
    [{}, 'friends: Max; users: Eve Marsh; recommended: Mia Low; contacts: Tom Moss'],
    [{ isDirectInviteOnly: true, excludedIds: ['2'] }, 'friends: Max'],
    [{ searchText: '' }, ''],
    [{ searchText: 'ma' }, 'friends: Max; users: Eve Marsh; search: m3'],
    [{ searchText: 'mo', excludedIds: ['1', '2', '3'] }, 'contacts: Tom Moss'],
  ])('for %j are "%s"', (selection, expected) => {
    const lines = listSections(people, { excludedIds: [], ...selection }).map(
      ({ key, data }) => `${key}: ${data.map(({ name }) => name)}`,
    );
    expect(lines.join('; ')).toBe(expected);
  });
});

describe('against the sandbox', () => {
  const session = liveSession();
  afterEach(() => pretend());

  it('lists everybody as a plain contact when the matching fails, and writes to them', async () => {
    pretend({ contacts: [contact('Edgar', 'Sollis', 'edgarsollis@example.com')] });
    await session.control('refuse', { operation: 'find_friends' });
    await renderScreen(<InviteFriendsScreen />);
    await fireEvent.press(await screen.findByRole('button', { name: 'INVITE Edgar Sollis' }));
    expect(sharedTexts.at(-1)).toMatchObject({
      email: 'edgarsollis@example.com',
      message: expect.stringMatching(/Tavolen! http.*\/i\/\w+$/),
    });
  });

  it('matches contacts that are handed over late', async () => {
    const list = (contacts?: DeviceContact[]) => (
      <NavigationContainer>
        <InviteFriendsSearchList
          contacts={contacts}
          inviteType="friend_invite"
          inviteTypeId={session.idOf('ada')}
        />
      </NavigationContainer>
    );
    const { rerender } = await render(list(), { wrapper });
    await screen.findByRole('button', { name: /^Copy http/ });
    await rerender(list([contact('Edgar', 'Sollis', 'edgarsollis@example.com')]));
    await screen.findByRole('button', { name: 'ADD Edgar Sollis' });
  });

  it('sends the link of a mock draft as a direct message', async () => {
    const inviteLink = 'https://example.org/i/mock';
    const invitation = { inviteType: 'mockdraft_invite', inviteTypeId: '1', inviteLink } as const;
    expect(await appStore.dispatch(inviteUser(invitation, session.idOf('ben')))).toMatchObject({
      type: 'comment/CREATE_COMMENT_COMPLETED',
    });
  });

  it('offers the link without the permission for contacts', async () => {
    pretend({
      contacts: [contact('Theo', 'B', 'mobile:1')],
      permissions: { READ_CONTACTS: 'blocked' },
    });
    await renderScreen(<InviteFriendsScreen />);
    await screen.findByRole('button', { name: /^Copy http/ });
    expect(screen.getByText('No contacts to show')).toBeTruthy();
  });

  it('invites a searched user to a league, and knows of it the next time', async () => {
    const league = Object.values(appStore.getState().league.leaguesMap).find(
      ({ status }) => status === 'pre_draft',
    )!;
    const callback = jest.fn();
    const list = (
      <InviteFriendsSearchList
        callback={callback}
        isSearchUsers
        isShowSearch
        searchText="hana"
        inviteType="league_invite"
        inviteTypeId={league.league_id}
      />
    );
    const { unmount } = await renderScreen(list);
    await fireEvent.press(await screen.findByRole('button', { name: 'INVITE hanatrevelyan' }));
    await screen.findByText('SENT');
    expect(callback).toHaveBeenCalledTimes(1);
    await unmount();
    await renderScreen(list);
    await screen.findByText('SENT');
  });

  it('says when the link or the search has failed, and tries again', async () => {
    await session.control('refuse', { operation: 'create_invite_link' });
    await session.control('refuse', { operation: 'search_users' });
    const list = (searchText: string) => (
      <InviteFriendsSearchList
        isSearchUsers
        isShowSearch={!!searchText}
        searchText={searchText}
        inviteType="league_invite"
        inviteTypeId={appStore.getState().league.leagues.at(-1)!}
      />
    );
    const { unmount } = await renderScreen(list(''));
    await pressWhenShown('No link yet. Try again');
    await screen.findByRole('button', { name: /^Copy http/ });
    await unmount();
    await renderScreen(list('hana'));
    await pressWhenShown('Try again');
    await screen.findByRole('button', { name: 'INVITE hanatrevelyan' });
  });

  it('never lets a slow answer to an older text replace a newer one', async () => {
    await session.control('delay', { operation: 'search_users', ms: 400 });
    const sent = jest.spyOn(globalThis, 'fetch');
    const { result, rerender } = await renderHook((text: string) => useUserSearch(text, 0), {
      initialProps: 'e',
      wrapper,
    });
    const names = () => result.current.users.map((user) => user.display_name);
    await waitFor(() => expect(sent).toHaveBeenCalled());
    await rerender('edgar');
    await waitFor(() => expect(names()).toEqual(['edgarsollis']));
    await sent.mock.results[0].value;
    await appStore.dispatch(getAllRequested('friend', session.idOf('ada')));
    expect(names()).toEqual(['edgarsollis']);
    await rerender('');
    expect(names()).toEqual([]);
  });
});
