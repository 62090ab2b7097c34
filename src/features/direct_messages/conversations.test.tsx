/*
 * Runs the screens for starting and setting up direct messages against a live test session whose
 * server can be told to delay, refuse, hang or lose an operation. A test typically sets up such a
 * fault, acts as a user would and then checks the toasts, the route or the server's own records in
 * session.world. Where a second conversation could be made by mistake, they are counted before the
 * action.
 */
import { chatOf } from '@sandbox/chat/state';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { navigateMain, stack } from '@/navigation';
import { getDms, listDms } from '@/state/dm';
import { getUsersInLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { pressWhenShown } from '@/test/user';
import { toPlainWords } from '@/utils/text';
import { messagePeople } from './message_people';
import { conversationScreens } from './screens';

const session = liveSession();
const { dispatch, getState } = appStore;

const { toasts } = recordBus();

const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Mounts the conversation screens in two places, among the fullscreen modals and in the league's
 * message stack. The chat comes from the pages helper; the tests look for its name as text and for
 * its route parameters.
 */
const renderApp = () =>
  renderMainStack(
    {
      ...conversationScreens.GlobalFullscreenModals,
      ChatStack: stack('ChatScreen', pages('ChatScreen')),
    },
    {
      Fantasy: [
        {
          SharedStackScreens: {
            LeagueExperience: stack('LeaguesIndexScreen', {
              LeaguesIndexScreen: pages('page').page,
              'LeaguesDetailScreen:ChatModal': stack('LeagueDmScreen', {
                ...conversationScreens.GenericStackScreens,
                ...pages('ChatScreen'),
              }),
            }),
          },
        },
      ],
    },
  );

/**
 * Fetches the list anew before looking, so the store need not hold it yet. A null title picks an
 * untitled conversation, and if nothing fits, the test fails on reading dm_id.
 */
async function findDm(title: string | null, name = 'ben') {
  await dispatch(listDms());
  return getDms(getState()).find(
    (dm) => dm.title === title && dm.recent_users?.some((user) => user.display_name === name),
  )!.dm_id;
}

// A change of case and a number start a new word, the curly apostrophe goes without leaving a gap,
// and runs of blanks and signs become one space. The accent is dropped, while the Hangul must come
// out unchanged.
test.each([
  ['BigDog77', 'big dog 77'],
  ['Bob’s  League_of-Zoë', 'bobs league of zoe'],
  ['리그 2', '리그 2'],
])('"%s" is searched as "%s"', (name, words) => expect(toPlainWords(name)).toBe(words));

test('somebody taken out of the choice never gets the message, however slow the check', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  await dispatch(getUsersInLeague(leagueId));
  const app = await renderApp();
  const conversations = session.world.conversations.size;
  await go(() => navigateMain('LeagueDmCreationScreen', { leagueId }));
  // These three share the group Draft night, so its title shows that the first check is through.
  for (const name of ['ben', 'carlawinslow', 'dmitriosgood']) await pressWhenShown(name);
  await screen.findByText('Draft night');
  expect(screen.queryByRole('button', { name: 'ada' })).toBeNull();

  // Two removals start two checks, and each is held for half a second; CREATE is thus pressed
  // before the check for the one person left has been answered.
  await session.control('delay', { operation: 'get_dm_by_members', ms: 500, times: 2 });
  await pressWhenShown('Remove dmitriosgood');
  await pressWhenShown('Remove carlawinslow');
  expect(screen.queryByText('EXISTING DM')).toBeNull();
  await pressWhenShown('CREATE');
  await screen.findByText(/^ChatScreen/);
  expect(app.getCurrentRoute()?.params).toMatchObject({
    parentId: await findDm(null),
    leagueChatPanelId: leagueId,
  });
  expect(session.world.conversations.size).toBe(conversations);
});

test('a greeting is not lost by a step back, and goes along to the conversation that is there', async () => {
  const app = await renderApp();
  const parentId = await findDm(null);
  await go(() => navigateMain('DmCreateModalScreen', { selectedUsers: [session.person('ben')] }));
  await type(/greeting/, 'Hello Ben');
  await screen.findByText('EXISTING DM');
  await go(app.goBack);
  await pressWhenShown('Keep writing');
  // The first of that name is the chosen person.
  fireEvent.press(screen.getAllByRole('button', { name: /^ben/ })[1]);
  await screen.findByText(/^ChatScreen/);
  expect(app.getCurrentRoute()?.params).toMatchObject({ parentId });
  // The greeting is to be found as the typed text of that chat, ready to be sent there.
  expect(getState().ui.typedTexts[parentId]).toBe('Hello Ben');
});

test('a refused greeting is sent again into the same new group, also by who had left', async () => {
  const app = await renderApp();
  const conversations = session.world.conversations.size;
  await go(() => dispatch(messagePeople([session.person('ben'), session.person('elenafarrow')])));
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts()).toEqual(['Please enter a message']));

  await type(/greeting/, 'Hello both');
  await session.control('refuse', { operation: 'create_message' });
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Refused on request.'));
  await session.control('hang', { operation: 'create_message' });
  await session.control('refuse', { operation: 'create_message' });
  await pressWhenShown('CREATE');
  // Once no fault is waiting, the request has reached the server, so the page is left while the
  // answer is still out.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await go(app.goBack);
  await session.control('release', {});
  await pressWhenShown('Keep writing');
  await pressWhenShown('CREATE');

  // A Map keeps the order of insertion, so the slice holds just what was added since the count.
  // The match below also checks its length: a single group.
  const made = [...session.world.conversations.values()].slice(conversations);
  expect(made).toMatchObject([{ dm_type: 'group' }]);
  // It ends in a toast, or in the conversation if that has been found by then.
  const { messages } = chatOf(session.world, made[0].dm_id);
  await waitFor(() => expect(messages).toMatchObject([{ text: 'Hello both' }]));
});

test('a greeting that is changed after a lost answer arrives in its new words', async () => {
  await renderApp();
  const conversations = session.world.conversations.size;
  await go(() => dispatch(messagePeople([session.person('ben'), session.person('elenafarrow')])));
  await type(/greeting/, 'Hello');
  // The server stores the message, but its answer never arrives, so the app must take it for a
  // failure.
  await session.control('lose', { operation: 'create_message' });
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await type(/greeting/, 'Hello both');
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Message sent'));
  const [made] = [...session.world.conversations.values()].slice(conversations);
  const { messages } = chatOf(session.world, made.dm_id);
  // Both are there, in this order: the changed text must not be taken for a repeat of the first.
  expect(messages.map(({ text }) => text)).toEqual(['Hello', 'Hello both']);
});

test('a message that has been sent beneath another page leaves nothing there', async () => {
  const app = await renderApp();
  await go(() => dispatch(messagePeople([session.person('ben'), session.person('elenafarrow')])));
  await type(/greeting/, 'Hello both');
  await session.control('hang', { operation: 'create_message' });
  await pressWhenShown('CREATE');
  // From here the message is on its way, and another chat is opened above the page before it is
  // answered.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await go(() => navigateMain('ChatStack', { chatType: 'dm', parentId: '1' }));
  await session.control('release', {});
  await waitFor(() => expect(toasts()).toEqual(['Message sent']));
  // The page that sent the message is gone from beneath, and the chat opened meanwhile stays on
  // top.
  expect(app.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'MainLeftDrawer',
    'ChatStack',
  ]);
});

test('CREATE opens the conversation of the chosen people, though the first look for it failed', async () => {
  const app = await renderApp();
  const parentId = await findDm(null);
  // Only the first look is refused, so CREATE has to look again instead of making a new
  // conversation.
  await session.control('refuse', { operation: 'get_dm_by_members' });
  await go(() => navigateMain('DmCreateModalScreen', { selectedUsers: [session.person('ben')] }));
  await pressWhenShown('CREATE');
  await screen.findByText(/^ChatScreen/);
  expect(app.getCurrentRoute()?.params).toMatchObject({ parentId });
});

test('a failed search is not taken for an empty one, and a lost answer makes no second group', async () => {
  await renderApp();
  const conversations = session.world.conversations.size;
  await go(() => dispatch(messagePeople([session.person('elenafarrow')])));
  await session.control('refuse', { operation: 'search_users' });
  await type(/usernames/, 'greta');
  // Appears only if the failure is told apart from no results; a press repeats the search without
  // typing.
  await pressWhenShown('Try again');
  await pressWhenShown('gretalindqvist');

  await type(/greeting/, 'Hello both');
  // The group is made although the answer is lost. With my_dms dropped too, the app cannot learn
  // of it from the list right away, and the second CREATE must still end in that group.
  await session.control('lose', { operation: 'create_dm' });
  await session.control('drop', { operation: 'my_dms' });
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  await pressWhenShown('CREATE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Message sent'));
  expect(session.world.conversations.size).toBe(conversations + 1);
});

test('a group’s settings show only what the server has taken', async () => {
  const dmId = await findDm('Draft night');
  const { members } = session.world.conversations.get(dmId)!;
  await renderApp();
  await go(() => navigateMain('DmSettingsScreen', { dmId }));
  const toggle = await screen.findByLabelText('Allow Notifications');

  // Of quick changes only the last is sent, so the one refusal takes them all back.
  await session.control('refuse', { operation: 'update_dm_member' });
  for (const isOn of [false, true, false]) fireEvent(toggle, 'valueChange', isOn);
  // The switch follows the finger at once and goes back to on when the refusal comes.
  expect(toggle).toHaveProp('on', false);
  await waitFor(() => expect(toggle).toHaveProp('on', true));
  expect(members.get(session.idOf('ada'))?.allow_pn).toBe(true);
  fireEvent(toggle, 'valueChange', false);
  await waitFor(() => expect(members.get(session.idOf('ada'))?.allow_pn).toBe(false));

  // Meets only the first invitation, so that person ends in ERROR and is no member, while the
  // second is invited and is one.
  await session.control('refuse', { operation: 'invite_to_dm' });
  for (const [name, tag] of [
    ['elenafarrow', 'ERROR'],
    ['gretalindqvist', 'INVITED!'],
  ]) {
    await pressWhenShown('Invite To Group');
    await type('Enter username', name);
    await pressWhenShown(name);
    await screen.findByText(tag);
    expect(members.has(session.idOf(name))).toBe(tag === 'INVITED!');
  }
});
