import { renderHook, screen as shown, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import {
  getCurrentMainRouteData,
  navigateFromOutside,
  screen,
  stack,
  useDiscardQuestion,
} from '@/navigation';
import { onLeagueJoinedReceived } from '@/state/league';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { pressWhenShown } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import * as openers from './openers';
import { routeNotification } from './route_notification';
import { useNotificationDeepLinking } from './use_notification_deep_linking';

/**
 * Both a league and the squads have this shape: a main screen and, beside it, a chat panel that
 * can show a league chat or a conversation. The openers address the panel by its composed name,
 * such as 'LeaguesDetailScreen:ChatModal'.
 */
const chatPanel = (screen: string) =>
  stack(`${screen}:Screen`, {
    ...pages(`${screen}:Screen`),
    [`${screen}:ChatModal`]: stack('LeagueChatScreen', pages('LeagueChatScreen', 'ChatScreen')),
  });

const leagues = stack('LeaguesIndexScreen', {
  LeaguesIndexScreen: pages('Page').Page,
  LeaguesDetailScreen: chatPanel('LeaguesDetailScreen'),
});

const TABS = {
  Fantasy: [{ SharedStackScreens: { LeagueExperience: leagues } }],
  Picks: [{ SharedStackScreens: { PicksIndexScreen: chatPanel('PicksIndexScreen') } }],
};

const MODALS = {
  ...pages('DraftboardScreen', 'NotificationsModal', 'LeagueTransactionsOverviewScreen'),
  ...pages('WalletIndexScreen'),
  ChatStack: stack('ChatScreen', pages('ChatScreen')),
  TradeCenterModal: stack('TradeCenterTransactionScreen', pages('TradeCenterTransactionScreen')),
};

beforeEach(() => {
  // With both leagues in the store, getLeagueSport answers without a request. League 1 takes the
  // ordinary path; 'lounge' sends league 2 down the squad path.
  for (const [league_id, sport] of Object.entries({ 1: 'nfl', 2: 'lounge' })) {
    appStore.dispatch(
      onLeagueJoinedReceived({ league_id, sport, name: sport, status: 'in_season' }),
    );
  }
});

const route = (type: string, data: Record<string, unknown>) =>
  routeNotification({ additionalData: { type, data } });

/**
 * Navigation settles some time after the route call, hence the waiting. toEqual treats an
 * undefined param as absent, so { parentId: '5', chatType: 'dm' } still matches when messageId is
 * passed as undefined.
 */
const arrivesAt = (routeName: string, params: object = {}) =>
  waitFor(() => expect(getCurrentMainRouteData()).toEqual({ routeName, params }));

const trade = { league_id: '1', transaction_id: '8', transaction_type: 'trade' };
const topic = { parentId: '3', chatType: 'topic', channelId: '4' };

// The rows differ in the field that decides the branch: the same transaction 8 leads to the trade
// modal as a 'trade', but to the league's transactions as a 'waiver'. A request of type 'co_owner'
// is not an inbox request and names no sport, so its filter is 'league'.
it.each([
  [
    'league',
    { league_id: '1', message: { message_id: '7' } },
    'LeagueChatScreen',
    { leagueId: '1', messageId: '7' },
  ],
  ['league', trade, 'TradeCenterTransactionScreen', { leagueId: '1', transactionId: '8' }],
  [
    'league',
    { ...trade, transaction_type: 'waiver' },
    'LeagueTransactionsOverviewScreen',
    { leagueId: '1' },
  ],
  ['dm', { dm_id: '5' }, 'ChatScreen', { parentId: '5', chatType: 'dm' }],
  [
    'mention',
    { dm_id: '5', message_id: '7' },
    'ChatScreen',
    { parentId: '5', chatType: 'dm', messageId: '7' },
  ],
  ['new_topic', { topic_id: '3', channel_id: '4' }, 'ChatScreen', topic],
  [
    'mention',
    { topic_id: '3', channel_id: '4', message_id: '7' },
    'ChatScreen',
    { ...topic, messageId: '7' },
  ],
  ['draft', { draft_id: '6', league_id: '1' }, 'DraftboardScreen', { draftId: '6', sport: 'nfl' }],
  ['request', { request_type: 'co_owner' }, 'NotificationsModal', { filter: 'league' }],
  ['wallet_transaction', {}, 'WalletIndexScreen', {}],
])('leads from a push of type %s about %j to %s', async (type, data, screen, params) => {
  await renderMainStack(MODALS, TABS);
  await route(type, data);
  await arrivesAt(screen, params);
});

it('selects the squad whose chat a push leads to, and moves that chat if it is open', async () => {
  // The selected squad and the move are not visible in the route, so the store and the message
  // stream are checked as well.
  const onMove = jest.fn();
  const moves = messageStream
    .filter(({ action }) => action === 'deepLinkLeagueChat')
    .subscribe(onMove);
  await renderMainStack(MODALS, TABS);
  await route('mention', { league_id: '2', message_id: '7' });
  await arrivesAt('LeagueChatScreen', { messageId: '7', squadId: '2' });
  expect(appStore.getState().sharedNavParams.selectedSquadLeagueId).toBe('2');
  expect(onMove).toHaveBeenCalledWith(expect.objectContaining({ parentId: '2', messageId: '7' }));
  moves.dispose();
});

// Conversation and league chat share one panel. 'ChatScreen' does not contain 'LeagueChatScreen',
// so the open conversation is not mistaken for the league's chat and the second push has to
// navigate.
it("leads from a conversation in a league's panel back to the league's own chat", async () => {
  await renderMainStack(MODALS, TABS);
  await route('dm', { dm_id: '5', league_id: '1' });
  await arrivesAt('ChatScreen', expect.objectContaining({ parentId: '5' }));
  await route('league', { league_id: '1', message_id: '7' });
  await arrivesAt('LeagueChatScreen', { leagueId: '1', messageId: '7' });
});

const Unsent = () => {
  useDiscardQuestion(true, { title: 'Discard?', message: '', cancel: 'Keep' });
  return null;
};

// Note 2 lies over note 1 and both object to being left. Keeping either one leaves the user on
// note 2, even after the other was given up; the trade opens only after two discards.
it.each([
  [['Keep'], 'Unsent', { noteId: '2' }],
  [['Discard', 'Keep'], 'Unsent', { noteId: '2' }],
  [['Discard', 'Discard'], 'TradeCenterTransactionScreen', { leagueId: '1', transactionId: '8' }],
])(
  'asks before it leads away from two things unsent, and heeds %j',
  async (answers, name, params) => {
    await renderMainStack({ ...MODALS, Unsent: screen(async () => ({ Unsent }), 'Unsent') }, TABS);
    await go(
      () => navigateFromOutside<string>('Unsent', { noteId: '1' }),
      () => navigateFromOutside<string>('Unsent', { noteId: '2' }),
    );
    // Not awaited here: the routing stays pending until the questions are answered, so awaiting it
    // before the presses would hang the test.
    const routed = route('league', trade);
    for (const answer of answers) await pressWhenShown(answer);
    await go(() => routed);
    await arrivesAt(name, params);
  },
);

// The second push arrives while the question about the first is still open. The two differ only in
// transaction type, so the final screen tells which of them was followed.
it('asks once about two pushes, and follows the last', async () => {
  await renderMainStack({ ...MODALS, Unsent: screen(async () => ({ Unsent }), 'Unsent') }, TABS);
  await go(() => navigateFromOutside<string>('Unsent'));
  const first = route('league', trade);
  await shown.findByText('Discard?');
  const second = route('league', { ...trade, transaction_type: 'waiver' });
  await pressWhenShown('Discard');
  await go(
    () => first,
    () => second,
  );
  await arrivesAt('LeagueTransactionsOverviewScreen', { leagueId: '1' });
  expect(shown.queryByText('Discard?')).toBeNull();
});

it('moves nothing without an id or a known type', async () => {
  await renderMainStack(MODALS, TABS);
  // A draft push without a draft id falls back to its league, which puts the user on league 1. The
  // two pushes after it must leave him there.
  await route('draft', { league_id: '1' });
  await expect(route('topic_reply', { topic_id: '3' })).rejects.toThrow(
    '#openChatScreenTopic: Missing channelId',
  );
  // 'constructor' is a name that plain objects inherit, so this fails if the lookup in ROUTES
  // stops asking for own keys. League 2 would show up in the route if the push were followed.
  await route('constructor', { league_id: '2' });
  await arrivesAt('LeaguesDetailScreen:Screen', { leagueId: '1' });
});

it('opens no chat over a league that is not to be had', async () => {
  await renderMainStack(MODALS, TABS);
  // The spy takes effect because the router calls the openers through its namespace import; with a
  // directly imported function it would be bypassed.
  jest.spyOn(openers, 'getLeagueSport').mockResolvedValueOnce(undefined);
  await route('league', { league_id: '404', message_id: '7' });
  await arrivesAt('LeaguesDetailScreen:Screen', { leagueId: '404' });
});

it("routes the opened one and clears it, but not another user's", async () => {
  await renderMainStack(MODALS, TABS);
  const open = async (draft_id: string, data = {}) => {
    const additionalData = { type: 'draft', data: { draft_id } };
    const type = 'notification/NOTIFICATION_ON_OPENED';
    await go(() => appStore.dispatch({ type, data: { data, additionalData } }));
    // An empty payload shows that the hook has dealt with the notification, followed or not, so
    // the next one cannot overwrite it too early.
    await waitFor(() => expect(appStore.getState().notification.payload).toEqual({}));
  };
  renderHook(useNotificationDeepLinking, { wrapper });
  await open('6');
  // Signed-in user and target differ, so draft 9 is cleared without being opened and draft 6 stays
  // on screen. Draft 6 names neither sport nor league, which is why 'nfl' is expected.
  await open('9', { target_user_id: '99' });
  await arrivesAt('DraftboardScreen', { draftId: '6', sport: 'nfl' });
});
