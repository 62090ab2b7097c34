/*
 * Tests the leagues screen, its list and the organize modal in the session that `liveSession` sets
 * up. They cover the search, saving an order together with the archive, and the row of a managed
 * league. The expected order is read from the store through the selector that the list uses.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { setRecentActivitySearch } from '@/state/search';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { LeaguesIndexList } from './leagues_index_list';
import { LeaguesIndexScreen } from './leagues_index_screen';
import { getListedLeagueIds } from './listed_leagues';
import { OrganizeLeaguesModal } from './organize/organize_leagues_modal';

liveSession();

const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Search Leagues'), text);
/**
 * Reads the store at each call, so it shows whether a save has arrived.
 */
const listedNames = () =>
  getListedLeagueIds(appStore.getState()).map(
    (id) => appStore.getState().league.leaguesMap[id].name,
  );

it('finds a league by its name, and before that offers those viewed last', async () => {
  appStore.dispatch(setRecentActivitySearch('league', findLeague('Back Porch Bowl').league_id));
  // Viewed as a `dm` and not as a league, so this name must stay out of the recent ones until it
  // is searched for.
  appStore.dispatch(setRecentActivitySearch('dm', findLeague('The Long Haul').league_id));
  renderScreen(<LeaguesIndexScreen />);
  press('Search');
  expect(screen.getByText('PRE DRAFT')).toBeOnTheScreen();
  expect(screen.queryByText('The Long Haul')).toBeNull();

  // Upper case on purpose: the search ignores case.
  type('HAUL');
  await screen.findByText('The Long Haul');
  type('nothing like it');
  await screen.findByText('No results found');

  // Closing clears the text, so a second opening starts with the recent leagues again.
  press('Cancel');
  press('Search');
  await screen.findByText('RECENTLY VIEWED');
  expect(screen.getByPlaceholderText('Search Leagues')).toHaveDisplayValue('');
});

it('saves a new order and the archive at DONE, and with few leagues offers no search', async () => {
  const [first, second, third, ...rest] = listedNames();
  renderScreen(<OrganizeLeaguesModal />);
  const move = (name: string, actionName: 'up' | 'down') =>
    fireEvent(screen.getByLabelText(`Move ${name}`), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  // With the leagues 1, 2, 3 and the rest, this gives 1, 3, 2, rest. Archiving 1 and the rest
  // leaves 3, 2; restoring 1 puts it last, for 3, 2, 1; and moving 3 down ends in 2, 3, 1.
  move(third, 'up');
  for (const name of [first, ...rest]) press(`Archive ${name}`);
  press(`Restore ${first}`);
  move(third, 'down');
  // The list is still whole, for nothing is saved before DONE.
  expect(listedNames()).toHaveLength(3 + rest.length);
  press('DONE');
  await waitFor(() => expect(listedNames()).toEqual([second, third, first]));

  renderScreen(<LeaguesIndexScreen />);
  // Three leagues are left, fewer than the six from which search is offered.
  expect(screen.queryByRole('button', { name: 'Search' })).toBeNull();
});

it('lists a managed league with the time until its draft', () => {
  // Two days and 5.5 hours ahead. The clock runs on while the test does, so the pattern takes any
  // minute from 00 to 30.
  const start_time = Date.now() + (2 * 24 + 5.5) * 3_600_000;
  const event = { event_id: '1', name: 'Mixer', description: 'Second Chance', start_time };
  const loaded = { type: 'event/MY_LIST_SUCCESS', eventType: 'league_group', myEvents: [event] };
  appStore.dispatch(loaded as never);
  renderScreen(<LeaguesIndexList />);
  expect(screen.getByText(/^Draft begins in 2 days and 05:([0-2]\d|30):\d\d$/)).toBeOnTheScreen();
  expect(screen.getByText('Managed by: Mixer')).toBeOnTheScreen();
});
