/*
 * Follows the rights of minis from the plain lookup of data through the hooks to the sheet and the
 * navigation. The tests work on the app's own store, where `grant` puts approvals directly, as the
 * sheet would. What comes of it is read from `posted`, which records the modals asked for, and
 * from the push device's tray. Navigation is checked first by its calls alone, then in a rendered
 * main stack where unsent input holds it up.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import config from '@/core/config';
import { appStore } from '@/core/store';
import { screen as declareScreen, useDiscardQuestion } from '@/navigation';
import * as navigation from '@/navigation/navigation_service';
import { pretend } from '@/platform/pretend';
import { pushDevice } from '@/platform/push/services.web';
import { type Mini, setEntitlements } from '@/state/mini';
import { endSession } from '@/state/session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { press, pressWhenShown } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { wait } from '@/utils/wait';
import { MiniContextProvider, useMiniContextProvider } from '../context/mini_context_provider';
import { resolveEntitlements } from './entitlements';
import { MiniEntitlementsModal } from './mini_entitlements_modal';
import { useMiniNavigation } from './use_mini_navigation';
import { useQueryEntitlements } from './use_query_entitlements';

liveSession();
const { posted } = recordBus();
const { dispatch, getState } = appStore;

const mini: Mini = {
  id: 'reminder',
  name: 'Reminder',
  entitlements: ['user:email', 'wallet:city', 'location:state', 'action:push_notification'],
};
/**
 * Asks for the same rights as `mini`, so when it is refused, the cause is that nothing is approved
 * under its own id.
 */
const other: Mini = { ...mini, id: 'dice', name: 'Dice' };

/**
 * The names given are the mini's whole set of approvals, not an addition: `grant(mini.id)` takes
 * everything back.
 */
const grant = (id: string, ...rights: string[]) =>
  act(async () => {
    dispatch(setEntitlements({ id }, Object.fromEntries(rights.map((right) => [right, true]))));
  });

/**
 * All the minis sit under one provider. Calling the hook in a loop works because the list stays
 * the same for every render.
 */
const open = (...minis: Mini[]) =>
  renderHook(() => minis.map((each) => useMiniContextProvider(true, each)), {
    wrapper: ({ children }) =>
      wrapper({ children: <MiniContextProvider>{children}</MiniContextProvider> }),
  }).result;

it('stands for the own data of its kind, and never for the session', () => {
  const user = { user_id: '1', email: 'ada@tavolen.test', token: 'secret' };
  // One case for each way through `resolve`: an own field, the secret token, an inherited method
  // that `Object.hasOwn` rejects, an unknown kind, and an action, which is true without any data.
  const asked = ['user:email', 'user:token', 'user:toString', 'league:name', 'action:x'] as never[];
  expect(resolveEntitlements(asked, { user, wallet: {}, location: null })).toEqual({
    'user:email': 'ada@tavolen.test',
    'action:x': true,
  });
});

it('fetches what was granted and is not known yet', async () => {
  const outside = `${config.app.base_api_url}/outside`;
  const geocodeUrl = `${outside}/geocode/json`;
  // Geocoding goes to a path below the app's own API address, and needs a key to be set.
  Object.assign(config.googlePlaces, { geocodeUrl, key: 'test' });
  pretend({
    permissions: { LOCATION: 'granted' },
    position: { latitude: 39.7, longitude: -105 },
  });
  const opened = open(mini);
  // The mini asks for four things, but without approvals nothing is resolved and neither the
  // profile nor the location is loaded.
  expect(opened.current[0].entitlements).toEqual({});
  await grant(mini.id, 'wallet:city', 'location:state');
  await waitFor(() =>
    expect(opened.current[0].entitlements).toEqual({
      'wallet:city': expect.any(String),
      'location:state': 'CO',
    }),
  );
});

it('lets no mini use the rights of another, nor a notification outlast the session', async () => {
  await grant(mini.id, 'action:push_notification');
  // The actions are taken once and kept, as a mini might do, so the later steps show what old
  // functions still do after the rights have changed.
  const [granted, refused] = open(mini, other).current.map(({ context }) => context.actions);
  const message = { title: 'Kickoff', body: 'Set your lineup' };
  expect(await refused.scheduleNotification(message)).toBeUndefined();
  expect(pushDevice.tray).toEqual([]);

  const id = await granted.scheduleNotification(message);
  expect(pushDevice.tray).toMatchObject([{ id, title: 'Reminder', subtitle: 'Kickoff' }]);
  // The id begins with `mini/reminder/`, while this mini may cancel what begins with `mini/dice/`,
  // so the call is ignored and the tray keeps its one item.
  await refused.cancelNotification(id!);
  expect(pushDevice.tray).toHaveLength(1);
  await granted.cancelNotification(id!);
  expect(pushDevice.tray).toEqual([]);

  // Due in 200 ms, so it is still waiting when the session ends. The 300 ms pause further down
  // outlasts it; a shorter one would find the tray empty whether or not it had been cancelled.
  await granted.scheduleNotification({ ...message, timestamp: Date.now() + 200 });
  await grant(mini.id);
  // The function still comes from the time of the grant; it refuses because it reads the store on
  // every call.
  expect(await granted.scheduleNotification(message)).toBeUndefined();
  await act(() => endSession(dispatch));
  await new Promise((done) => setTimeout(done, 300));
  expect(pushDevice.tray).toEqual([]);
});

// Each row holds the name asked for, what is sent along, and the exact calls expected. For the
// score, `headerButtonType` goes because it isn't a listed field, `sport` because it is an object.
// Without a league, the trade center gets no further than the list of leagues. `constructor` leads
// nowhere, since a `Map` doesn't look up inherited names.
it.each<[string, object, unknown[][]]>([
  [
    'ScoreDetailScreen',
    { gameId: '7', week: 3, headerButtonType: 'close', sport: {} },
    [['ScoreDetailScreen', { gameId: '7', week: 3 }, 'ScoresTab']],
  ],
  [
    'WebviewScreen',
    { url: 'https://rules.example' },
    [['FeedTab'], ['WebviewScreen', { url: 'https://rules.example' }]],
  ],
  ['LeaguesIndexScreen', {}, [['LeaguesIndexScreen', {}, 'FantasyTab']]],
  [
    'LeaguesIndexScreen',
    { leagueId: '7' },
    [['LeaguesDetailScreen:Screen', { leagueId: '7' }, 'FantasyTab']],
  ],
  ['TradeCenterPlayersScreen', {}, [['LeaguesIndexScreen', {}, 'FantasyTab']]],
  ['WalletDepositScreen', {}, []],
  ['constructor', {}, []],
])('leads a mini that asks for %s with %j nowhere but to %j', (screenName, params, opened) => {
  const open = jest.spyOn(navigation, 'navigateFromOutside').mockReturnValue(true);
  renderHook(useMiniNavigation).result.current(screenName, params);
  expect(open.mock.calls).toEqual(opened);
  open.mockRestore();
});

const Unsent = () => {
  useDiscardQuestion(true, { title: 'Discard?', message: '', cancel: 'Keep' });
  return <Text>Half a trade</Text>;
};

// The trade opens in two steps: first the way to the leagues, which brings up the question, then
// the trade itself if the user has left. "Keep" has to stop the second step too.
it('leads a mini to no trade while the user keeps something unsent', async () => {
  const trade = { transactionId: '8' };
  const lead = renderHook(useMiniNavigation).result.current;
  const app = await renderMainStack({
    Unsent: declareScreen(async () => ({ Unsent }), 'Unsent'),
    ...pages('TradeCenterTransactionScreen'),
  });
  await go(() => navigation.navigateFromOutside<string>('Unsent'));
  await screen.findByText('Half a trade');
  lead('TradeCenterTransactionScreen', trade);
  await pressWhenShown('Keep');
  // The trade is opened from a timer of 1 ms, so without this pause the check could pass before a
  // wrong move had happened.
  await go(() => wait(10));
  expect(app.getCurrentRoute()?.name).toBe('Unsent');
  lead('TradeCenterTransactionScreen', trade);
  await pressWhenShown('Discard');
  await waitFor(() => expect(app.getCurrentRoute()?.params).toEqual(trade));
});

it('asks once, and again only when it is told to', async () => {
  const { result } = renderHook(() => useQueryEntitlements(mini), { wrapper });
  const dismissCallback = jest.fn();
  await act(async () => result.current.queryEntitlements({ dismissCallback }));
  // The sheet is rendered here by hand, with the very params that the hook posted.
  const { modalParams } = posted.find(({ modal }) => modal === 'mini_entitlements')!;
  render(<MiniEntitlementsModal {...modalParams} />, { wrapper });
  press('SELECT ALL');
  // Everything was ticked before, so this press takes the email address out again and leaves the
  // other three, which are `slice(1)` of the mini's list.
  press('Email Address', 'checkbox');
  press('APPLY');
  expect(Object.keys(getState().mini.approvedEntitlements[mini.id])).toEqual(
    mini.entitlements!.slice(1),
  );
  await waitFor(() => expect(dismissCallback).toHaveBeenCalledTimes(1));

  // Emptied in place, because the recorder holds on to this same array.
  posted.length = 0;
  await act(async () => result.current.queryEntitlements());
  expect(posted).toEqual([]);
  await act(async () => result.current.queryEntitlements({ force: true }));
  expect(posted).toHaveLength(1);
  screen.unmount();
});
