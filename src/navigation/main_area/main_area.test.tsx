/*
 * Renders the main stack, selects an area through the openers or straight in the store, and checks
 * which screen comes up. The expected text is the screen's name followed by its params, so a wrong
 * id or sport fails as well. The store is shared with the app code, which lets the tests also see
 * that the selection has been cleared.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { accountCache } from '@/core/storage';
import { appStore } from '@/core/store';
import { setSelectedNav, setSelectedNavCallbackScreen } from '@/state/native_nav';
import { go, renderMainStack, turnTo } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { navigateFromOutside } from '../navigation_service';
import { stack } from '../routes/screen_interface';
import * as openers from './openers';

const { dispatch, getState } = appStore;

/**
 * The draft screens sit inside a nested stack, although the selection handler navigates to them by
 * their own names alone.
 */
const open = () =>
  renderMainStack({
    ...pages('PicksTutorialScreen'),
    DraftModal: stack('DraftboardListScreen', pages('DraftboardListScreen', 'DraftboardScreen')),
  });

beforeEach(async () => {
  await accountCache.clear();
  await turnTo('portrait');
});

// A league whose sport is 'lounge' leads to the picks and not to the league's details. The friends
// row selects an area that opens nothing, so the starting tab is expected to stay.
it.each<[string, () => void, string]>([
  ['a league', () => openers.openLeague('5'), 'LeaguesDetailScreen 5'],
  [
    'a squad',
    () => dispatch(setSelectedNav('LEAGUE', '5', { sport: 'lounge' })),
    'PicksIndexScreen',
  ],
  ['a channel', () => openers.openChannel('3'), 'FeedIndexScreen'],
  ['the list of drafts', openers.openDraftList, 'DraftboardListScreen'],
  [
    'a draft',
    () => dispatch(setSelectedNav('DRAFTBOARDS', '9', { sport: 'nfl', name: 'Mock' })),
    'DraftboardScreen 9 nfl Mock',
  ],
  ['the picks, for a newcomer', openers.openSoloOverUnder, 'PicksTutorialScreen'],
  ['an area without a screen', openers.openFriends, 'MinisIndexScreen'],
])('leads to %s, and forgets the selection', async (_, select, text) => {
  await open();
  // Starting from a known tab makes a selection that leads nowhere show up as MinisIndexScreen.
  await go(() => navigateFromOutside<string>('MinisTab'), select);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  // The selection is reset even where no screen was opened for it.
  await waitFor(() => expect(getState().nativeNav.selectedNavType).toBeNull());
});

it('follows an invitation to a draft that waited for the sign-up', async () => {
  // The selection below names no draft, so the id 9 and the sport nba can come only from these
  // params. Both are in the store before the stack is rendered, so the handler finds them when it
  // mounts.
  dispatch(setSelectedNavCallbackScreen('DraftboardScreen', { draftId: '9', sport: 'nba' }));
  dispatch(setSelectedNav('DRAFTBOARDS'));
  await open();
  expect(await screen.findByText('DraftboardScreen 9 nba')).toBeOnTheScreen();
});

it('opens the picks, and then a squad’s chat at a message', async () => {
  // Without this flag the newcomer's tutorial would come up in place of the picks, as in the table
  // above.
  dispatch({ type: 'native_popup/SET_FIELDS', fields: { hasCompletedSquadTutorial: true } });
  await open();
  const heard: unknown[] = [];
  const listener = messageStream
    .filter(({ type }) => type.startsWith('chat_'))
    .subscribe(({ action }) => heard.push(action));
  // Switched on only after the stack is up, so that rendering runs on the real clock and just the
  // wait for the chat is stepped through.
  jest.useFakeTimers();
  await go(
    () => openers.openSoloOverUnder({}, { leagueId: '5', messageId: '8' }),
    () => jest.advanceTimersByTime(1000),
  );
  expect(screen.getByText('PicksIndexScreen')).toBeOnTheScreen();
  // After 1000 ms the picks are open but no chat message has been sent; 100 ms later all three
  // have arrived, in the order that opens the chat, then the squad, then the message.
  expect(heard).toEqual([]);
  await go(() => jest.advanceTimersByTime(100));
  expect(heard).toEqual(['open', 'open_squad', 'deepLink']);
  jest.useRealTimers();
  listener.dispose();
});
