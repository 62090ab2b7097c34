import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen as view } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as crashReports from '@/platform/crash_reports';
import { wrapper } from '@/test/wrapper';
import * as service from './navigation_service';
import { DeclaredStack } from './routes/declared_routes';
import { createRouteRenderer } from './routes/route_registry';
import { declareScreens, type RouteOptions, screen, stack } from './routes/screen_interface';

const { dismissStack, getCurrentMainRouteData, navigateFromOutside, setMainNavigator } = service;
// These routes are the test's own, so the app's types don't know them.
const { navigateMain, navigateMainNested, replaceMain, resetMain } = service as unknown as Record<
  string,
  (...names: unknown[]) => void
>;

function Page({ id }: { id?: string }) {
  if (id === 'broken') throw new Error('cannot be drawn');
  return <Text>Page {id}</Text>;
}
const page = (options?: RouteOptions) => screen(async () => ({ Page }), 'Page', options);

/** Three stacks know a screen by the name "Shared". */
const feature = declareScreens({
  AuthNavigator: {
    Home: page(),
    Trade: stack('Offers', { Offer: page(), Offers: page(), Shared: page() }),
    Settings: stack('Menu', { Menu: page(), Shared: page() }),
    Profile: page(),
    Shared: page(),
    Chat: page({ identity: 'parentId' }),
    Game: page({ identity: false }),
    Team: page({ identity: ['leagueId', 'rosterId'] }),
    Greeting: page({ identity: 'people' }),
    Drafts: stack('Draft', { Draft: page({ identity: false }) }, { identity: false }),
  },
});
const routes = createRouteRenderer({ General: [feature], Tabs: {} });
const container = createNavigationContainerRef<Record<string, object | undefined>>();

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <NavigationContainer ref={container}>
      <DeclaredStack screens={routes.General.AuthNavigator} />
    </NavigationContainer>,
    { wrapper },
  );
  await go(() => setMainNavigator(container, routes.places));
});
afterEach(() => jest.restoreAllMocks());

const rootRoutes = () => container.getRootState()?.routes.map(({ name }) => name);
async function go(...steps: (() => unknown)[]) {
  for (const step of steps) await act(async () => step());
}

it.each<[string, () => void, string[], string]>([
  ['an inner screen by its own name', () => navigateMain('Offer', { id: '7' }), ['Trade'], 'Offer'],
  ['a stack on its first screen', () => navigateMain('Trade', { id: '7' }), ['Trade'], 'Offers'],
  ['the nearest of a name', () => navigateMain('Shared', { id: '7' }), ['Shared'], 'Shared'],
  [
    'a screen in the stack that is asked for',
    () => navigateMainNested('Settings', 'Shared', { id: '7' }),
    ['Settings'],
    'Shared',
  ],
])('opens %s, with its params', async (_, open, above, routeName) => {
  await go(open);
  expect(rootRoutes()).toEqual(['Home', ...above]);
  expect(getCurrentMainRouteData().routeName).toBe(routeName);
  expect(view.getByText('Page 7')).toBeOnTheScreen();
});

it.each<[string, [string, object], string[]]>([
  ['back to a page that is already open', ['Offer', { leagueId: '1', id: '8' }], ['Trade']],
  [
    'to another page of its stack without closing what lies above',
    ['Offer', { leagueId: '2' }],
    ['Trade', 'Drafts', 'Profile', 'Trade'],
  ],
  ['back to a stack that is there only once', ['Draft', { leagueId: '2' }], ['Trade', 'Drafts']],
])('leads %s', async (_, [name, params], above) => {
  await go(
    () => navigateMain('Offer', { leagueId: '1' }),
    () => navigateMain('Draft', { leagueId: '1' }),
    () => navigateMain('Profile'),
    () => navigateMain(name, params),
  );
  expect(rootRoutes()).toEqual(['Home', ...above]);
  expect(getCurrentMainRouteData()).toEqual({ routeName: name, params });
});

it.each<[string, string, object, object, number]>([
  ['a page for each league', 'Profile', { leagueId: '1' }, { leagueId: '2' }, 2],
  ['a page for each week', 'Profile', { leagueId: '1', week: 1 }, { week: 2, leagueId: '1' }, 2],
  [
    'a page for each topic',
    'Profile',
    { topic: { topic_id: '1' } },
    { topic: { topic_id: '2' } },
    2,
  ],
  [
    'one page for a topic that has changed',
    'Profile',
    { topic: { topic_id: '1' } },
    { topic: { topic_id: '1', title: 'New' } },
    1,
  ],
  [
    'one page for a league, wherever it is to be opened',
    'Profile',
    { leagueId: '1' },
    { id: '7', leagueId: '1' },
    1,
  ],
  ['one page for a chat', 'Chat', { parentId: '1' }, { parentId: '1', messageId: '2' }, 1],
  [
    'one page for a team in all weeks',
    'Team',
    { leagueId: '1', rosterId: 1, week: 1 },
    { leagueId: '1', rosterId: 1 },
    1,
  ],
  [
    'a page for each team',
    'Team',
    { leagueId: '1', rosterId: 1 },
    { leagueId: '1', rosterId: 2 },
    2,
  ],
  [
    'a page for each choice that it begins with',
    'Greeting',
    { people: [{ user_id: '1' }] },
    { people: [{ user_id: '2' }] },
    2,
  ],
  ['a page for no such choice', 'Greeting', { people: [{ user_id: '1' }] }, { id: '7' }, 2],
  ['one page for all games', 'Game', { gameId: '1' }, { gameId: '2' }, 1],
])('has %s', async (_, name, first, second, count) => {
  await go(
    () => navigateMain(name, first),
    () => navigateMain(name, second),
  );
  expect(rootRoutes()).toEqual(['Home', ...Array(count).fill(name)]);
  expect(getCurrentMainRouteData().params).toEqual(second);
  await go(() => navigateMain(name, first));
  expect(rootRoutes()).toEqual(['Home', name]);
});

it('resets the whole window, whatever is focused', async () => {
  await go(
    () => navigateMain('Trade'),
    () => resetMain('Shared', { id: '7' }),
  );
  expect(rootRoutes()).toEqual(['Shared']);
  expect(getCurrentMainRouteData()).toEqual({ routeName: 'Shared', params: { id: '7' } });
});

it('replaces the focused screen, and dismisses the whole stack that it is in', async () => {
  await go(
    () => navigateMain('Offer'),
    () => replaceMain('Shared'),
  );
  expect(rootRoutes()).toEqual(['Home', 'Trade']);
  expect(getCurrentMainRouteData().routeName).toBe('Shared');
  await go(dismissStack);
  expect(rootRoutes()).toEqual(['Home']);
});

it.each(['NoSuchScreen', 'constructor'])('reports the name %s and stays', async (name) => {
  const report = jest.spyOn(crashReports, 'captureException');
  await go(() => expect(navigateFromOutside(name)).toBe(false));
  expect(rootRoutes()).toEqual(['Home']);
  expect(String(report.mock.calls[0][0])).toContain(name);
});

it('drops what is asked for while no navigator is there', async () => {
  setMainNavigator(null);
  await go(() => navigateMain('Trade'), dismissStack);
  expect(rootRoutes()).toEqual(['Home']);
  expect(getCurrentMainRouteData()).toEqual({ routeName: '', params: {} });
});

it('loses only the screen that throws, which works again with other params', async () => {
  await go(() => navigateMain('Profile', { id: 'broken' }));
  expect(view.getByText('Something went wrong!')).toBeOnTheScreen();
  await go(() => navigateMain('Profile', { id: '7' }));
  expect(view.getByText('Page 7')).toBeOnTheScreen();
  await go(
    () => navigateMain('Offer', { id: 'broken' }),
    () => fireEvent.press(view.getByRole('button', { name: 'GO BACK' })),
  );
  expect(rootRoutes()).toEqual(['Home', 'Profile']);
});
