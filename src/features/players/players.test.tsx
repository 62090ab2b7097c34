/*
 * Runs the player components against a demo session and the app's real store, mostly through what
 * a user sees and presses. One league is loaded up front and the store is shared, so what one test
 * loads or marks is still there for the next; the recorded requests and bus events are cleared
 * before each. demo.control makes a named operation fail, and the tests count on the retry after
 * it succeeding.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type MessageBusEvent, messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getLeagueDetail, getMyRosterId } from '@/state/league';
import { getPlayerNewsUpdated, type PlayerNews } from '@/state/player';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press } from '@/test/user';
import { PlayerPositionFilter } from './filters/player_position_filter';
import { PlayerNewsList } from './news/player_news_list';
import { PlayerNewsListItem } from './news/player_news_list_item';
import { PlayerNewsResearch } from './news/player_news_research';
import { PlayerNewsSection } from './news/player_news_section';
import { PlayerRecentNewsIndicator } from './news/player_recent_news_indicator';
import { PlayerNote } from './notes/player_note';
import { WatchPlayerButton } from './rows/watch_player_button';
import { SelectablePlayerSearchList } from './search/selectable_player_search_list';

const { dispatch, getState } = appStore;
let demo: DemoSandbox;
let leagueId: string;
let ownIds: readonly string[];
let sent: jest.SpyInstance;
const posted: MessageBusEvent[] = [];

/**
 * The closing quote in the searched text matters: without it, counting get_player_news would also
 * count get_player_news_for_ids.
 */
const countSent = (operation: string) =>
  sent.mock.calls.filter(([, init]) =>
    String(init?.body).includes(`"operationName":"${operation}"`),
  ).length;

// The steps build on each other: the session must run before the league can be found, and the
// league's detail must be loaded before its roster map holds the user's players. The spy has no
// implementation of its own, so requests still go out.
beforeAll(async () => {
  demo = await startDemoSession();
  leagueId = findLeague('Sunday Supper Club').league_id;
  await dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
  ownIds =
    getState().league.rostersInLeagueMap[leagueId][getMyRosterId(getState(), leagueId)!].players!;
  sent = jest.spyOn(globalThis, 'fetch');
  messageStream.subscribe((event) => posted.push(event));
});
// posted is emptied in place because the subscription made in beforeAll keeps pushing into this
// same array.
beforeEach(() => {
  sent.mockClear();
  posted.length = 0;
});
afterAll(() => demo.stop());

test('two quick presses on the star send one request, and the bus hears the outcome', async () => {
  renderScreenWithLayers(<WatchPlayerButton playerId={ownIds[0]} sport="nfl" />);
  // Nothing is awaited between the two presses, so the second arrives while the first request is
  // still open.
  press('Watch');
  press('Watch');
  fireEvent.press(await screen.findByRole('button', { name: 'Watched' }));
  // Waiting for busy to be false lets the removal finish before the requests and events are
  // counted.
  await screen.findByRole('button', { name: 'Watch', busy: false });
  expect(countSent('watch_player')).toBe(1);
  expect(posted.filter(({ type }) => type === 'watchlist').map(({ action }) => action)).toEqual([
    'add',
    'remove',
  ]);
});

test('the team’s news turn a mark grey, and a newer item turns it yellow again', async () => {
  // The marks must come first: they tell which player has news, and the panel marks nothing as
  // read without them.
  await dispatch(getPlayerNewsUpdated('nfl', 24 * 14));
  const marks = getState().player.playerNewsUpdated.nfl;
  const playerId = ownIds.find((id) => marks[id])!;
  // Refusing the first load brings up the retry button, so recovery is covered as well.
  await demo.control('refuse', { operation: 'get_player_news_for_ids' });
  renderScreenWithLayers(
    <>
      <PlayerRecentNewsIndicator playerId={playerId} sport="nfl" />
      <PlayerNewsList leagueId={leagueId} sort="new" sport="nfl" />
    </>,
  );
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findAllByText('Analysis:');
  expect(screen.getByLabelText('Recent news')).toBeTruthy();

  // One more than the old mark is the smallest newer value. The icon turns yellow only if reading
  // stored a time below it, which the current clock time would not be.
  const data = { [playerId]: marks[playerId] + 1 };
  // act flushes the renders that this direct dispatch causes, and void keeps its result from being
  // returned to act.
  act(
    () => void dispatch({ type: 'player/GET_PLAYER_NEWS_UPDATED_COMPLETED', sport: 'nfl', data }),
  );
  await screen.findByLabelText('Unread news');
});

test('two views of one player’s news ask once, and neither calls a refusal no news', async () => {
  await demo.control('refuse', { operation: 'get_player_news' });
  renderScreenWithLayers(
    <>
      <PlayerNewsSection playerId={ownIds[0]} sport="nfl" />
      <PlayerNewsResearch playerId={ownIds[0]} sport="nfl" />
    </>,
  );
  // A function, because the buttons have to be looked up afresh after each change.
  const retries = () => screen.queryAllByRole('button', { name: /try again/i });
  await waitFor(() => expect(retries()).toHaveLength(2));
  expect(screen.queryByText(/^No (recent )?news/)).not.toBeOnTheScreen();
  // Both views failed on a single request, which shows that they share it.
  expect(countSent('get_player_news')).toBe(1);

  // The list is taken once before the loop, so both buttons are pressed even if the first press
  // already removes them.
  for (const retry of retries()) fireEvent.press(retry);
  await screen.findAllByText('Analysis:');
  expect(retries()).toHaveLength(0);
});

test('research shows the latest of the last four days’ news, and the rest on request', async () => {
  // The ages lie on both sides of the four-day limit: one and three days pass, five does not,
  // which gives the counts 1, 2 and 1 below. A day has 86,400,000 milliseconds.
  const news = [1, 3, 5].map((days) => ({
    published: Date.now() - days * 86_400_000,
    metadata: { title: `${days} days ago` },
  })) as unknown as PlayerNews[];
  // Put straight into the store, so the items are there at the first render and the counts need no
  // waiting.
  dispatch({ type: 'player/GET_PLAYER_NEWS_COMPLETED', sport: 'nfl', playerId: 'held', news });
  renderScreenWithLayers(<PlayerNewsResearch playerId="held" sport="nfl" />);
  const count = () => screen.getAllByText(/days ago$/).length;
  expect(count()).toBe(1);
  press('See More');
  expect(count()).toBe(2);
  press('Less');
  expect(count()).toBe(1);
});

// Of these addresses just the https one is expected to become a link. The title is needed: without
// it the item would draw nothing, and a count of 0 would prove nothing.
test.each([
  ['https://example.com/a', 1],
  ['javascript:alert(1)', 0],
  ['tel:5550100', 0],
])('the address %s makes %i links', (url, count) => {
  const item = { published: 1, metadata: { title: 'Traded', url } } as unknown as PlayerNews;
  renderScreenWithLayers(<PlayerNewsListItem item={item} />);
  expect(screen.queryAllByRole('link')).toHaveLength(count);
});

test('a refused note keeps its text; a saved one shows, and can be removed', async () => {
  renderScreenWithLayers(<PlayerNote leagueId={leagueId} playerId={ownIds.at(-1)!} />);
  press('LEAGUE NOTE');
  // There was no note when the editor opened, so there is nothing to remove.
  expect(await screen.findByRole('button', { name: 'REMOVE' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Note'), 'Two years');
  // "Two years" has 9 characters, and 150 - 9 = 141.
  expect(screen.getByText('141 characters left')).toBeTruthy();

  await demo.control('refuse', { operation: 'add_league_player_note' });
  press('SAVE');
  await waitFor(() => expect(posted).toContainEqual(expect.objectContaining({ title: 'Uh oh!' })));
  // Waits until the refused request is over. The text is not typed again, so the note found next
  // proves that the draft survived.
  fireEvent.press(await screen.findByRole('button', { name: 'SAVE', disabled: false }));
  await screen.findByText('LEAGUE NOTE: Two years');
  await waitFor(() => expect(screen.queryByLabelText('Note')).not.toBeOnTheScreen());

  press('Edit league note');
  fireEvent.press(await screen.findByRole('button', { name: 'REMOVE' }));
  // The add button returns only when the store no longer holds a note.
  await screen.findByRole('button', { name: 'LEAGUE NOTE' });
});

test('the filters report a change of position, a roster and its clearing', async () => {
  const [onSelect, onSelectFilter] = [jest.fn(), jest.fn()];
  renderScreenWithLayers(
    <PlayerPositionFilter
      leagueId={leagueId}
      onSelect={onSelect}
      onSelectFilter={onSelectFilter}
      filterType="team"
      filterValue="KC"
      selectedPosition="ALL"
      sport="nfl"
    />,
  );
  press('ALL', 'radio');
  press('Watch list', 'radio');
  // ALL was already selected, so pressing it must report nothing and WATCH is the single call.
  await waitFor(() => expect(onSelect.mock.calls).toEqual([['WATCH']]));

  press('Filter by KC');
  fireEvent.press(await screen.findByRole('radio', { name: 'ada' }));
  // The owner picked above is the demo user, so the reported value must be the user's own roster
  // id.
  await waitFor(() =>
    expect(onSelectFilter).toHaveBeenLastCalledWith('roster', getMyRosterId(getState(), leagueId)),
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Clear filter' }));
  expect(onSelectFilter).toHaveBeenLastCalledWith(null, null);
});

// A real name matches inside a word and whatever the case here, while a username matches from its
// start: "ow" finds Owl, "wl" does not. The player with a username is not found by his last name.
test.each([
  ['OLA', ['Cy Nolan']],
  ['ow', ['Owl']],
  ['wl', []],
])('searching for "%s" finds %j', async (query, names) => {
  const player = { player_id: '1', first_name: 'Cy', last_name: 'Nolan' };
  // The third entry has no player object and has to be passed over without an error.
  const players = [
    { player_id: '1', player },
    { player_id: '2', player: { ...player, metadata: { username: 'Owl' } } },
    { player_id: '3' },
  ];
  renderScreenWithLayers(
    <SelectablePlayerSearchList onPress={jest.fn()} players={players} selectedPlayers={[]} />,
  );
  fireEvent.changeText(screen.getByPlaceholderText('Search Player'), query);
  await waitFor(() =>
    expect(screen.queryAllByText(/Nolan|Owl/).map(({ props }) => props.children)).toEqual(names),
  );
});
