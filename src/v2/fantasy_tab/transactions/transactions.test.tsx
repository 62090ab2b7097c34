import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  assignRosterDraftPick,
  getLeagueDetail,
  getRostersInLeague,
  getTeamOwner,
  type Transaction,
} from '@/state/league';
import { onLeagueTopicJoined } from '@/state/league/events';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { LeagueTransactionList } from './league_transaction_list';
import { LeagueTransactionsScreen } from './league_transactions_screen';
import { getTradeTitle } from './trade_title';
import { TransactionFiltersModal } from './transaction_filters_modal';

const { dispatch, getState } = appStore;
let session: DemoSandbox;
let leagueId: string;

const nameOf = (rosterId: number) => getTeamOwner(getState(), leagueId, rosterId)!.display_name;
const countPickups = () => screen.queryAllByText('FREE AGENCY').length;

beforeAll(async () => {
  session = await startDemoSession();
  leagueId = findLeague('The Long Haul').league_id;
  await dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
});
afterAll(() => session.stop());

test('a team’s page that is opened before its league fetches its pending claims', async () => {
  const { league_id: other } = findLeague('Third Floor Rivals');
  await session.control('refuse', { operation: 'league_transactions_filtered', times: 2 });
  renderScreen(<LeagueTransactionsScreen leagueId={other} />);
  await waitFor(() => expect(screen.getAllByText(/Try again$/)).toHaveLength(2));
  for (const again of screen.getAllByText(/Try again$/)) fireEvent.press(again);
  expect(await screen.findAllByText('RUNS AT')).toHaveLength(3);
});

test('a list that failed is tried again, fetches what is finished, and never shows an open claim', async () => {
  const operation = 'league_transactions_filtered';
  await session.control('refuse', { operation, message: 'Not now.' });
  render(<LeagueTransactionList includeStatus={['complete', 'pending']} leagueId={leagueId} />, {
    wrapper,
  });
  fireEvent.press(await screen.findByText('Try again'));
  await waitFor(() => expect(countPickups()).toBe(3));
  screen.rerender(
    <LeagueTransactionList includeStatus={['pending']} leagueId={leagueId} type="waiver" />,
  );
  await screen.findByText('No transactions yet');
});

test('a list shows what was done while its league was not heard', async () => {
  const { transactions } = session.sandbox.world.leagues.get(leagueId)!;
  const pickup = transactions.find(({ type }) => type === 'free_agent')!;
  render(<LeagueTransactionList includeStatus={['complete']} leagueId={leagueId} />, { wrapper });
  await waitFor(() => expect(countPickups()).toBe(3));
  transactions.push({ ...pickup, transaction_id: '1' });
  for (let joins = 0; joins < 2; joins += 1) dispatch(onLeagueTopicJoined(leagueId));
  await waitFor(() => expect(countPickups()).toBe(4));
  transactions.pop();
});

test("a long list goes on page by page, and a team's totals count all of it", async () => {
  const { transactions } = session.sandbox.world.leagues.get(leagueId)!;
  const pickup = transactions.find(({ type }) => type === 'free_agent')!;
  for (let count = 1; count <= 30; count += 1)
    transactions.push({ ...pickup, transaction_id: `${count}`, created: pickup.created - count });
  const list = { leagueId, includeStatus: ['complete'], type: 'free_agent' } as const;

  render(<LeagueTransactionList {...list} />, { wrapper });
  fireEvent.press(await screen.findByText('SHOW MORE'));
  await waitFor(() => expect(countPickups()).toBe(33));
  expect(screen.queryByText('SHOW MORE')).not.toBeOnTheScreen();

  render(
    <LeagueTransactionList {...list} rosterId={pickup.roster_ids[0]} showTotalCountsForRoster />,
    { wrapper },
  );
  await screen.findByText('31');
  expect(countPickups()).toBe(25);
});

test("a trade is titled from the viewer's side, and a co-owner's offer is the team's own", () => {
  const rosters = getRostersInLeague(getState(), leagueId);
  const shared = rosters.find(({ co_owners }) => co_owners?.length)!;
  const [other, third] = rosters
    .filter((roster) => roster !== shared)
    .map(({ roster_id }) => roster_id);
  const creator = shared.co_owners![0];
  const titleOf = (roster_ids: number[], side?: number) =>
    getTradeTitle(
      getState(),
      { league_id: leagueId, creator, roster_ids } as unknown as Transaction,
      side,
    );
  const pair = [shared.roster_id, other];

  expect([
    titleOf(pair, shared.roster_id),
    titleOf(pair, other),
    titleOf([third, ...pair]),
  ]).toEqual([
    `You proposed a trade to ${nameOf(other)}`,
    `Trade offer from ${getState().league.usersInLeagueMap[leagueId][creator].display_name}`,
    `3-team trade between ${[third, ...pair].map(nameOf).join(', ')}`,
  ]);
});

test('filters apply with "Done" only', () => {
  const onUpdateFilters = jest.fn();
  render(
    <TransactionFiltersModal
      leagueId={leagueId}
      onClose={() => {}}
      onUpdateFilters={onUpdateFilters}
    />,
    { wrapper },
  );
  const press = (...names: string[]) => {
    for (const name of names) fireEvent.press(screen.getByText(name));
  };
  press('Trades', nameOf(2));
  fireEvent.press(screen.getByLabelText('Close'));
  press('Done', 'All Types', 'All Teams', 'Done');
  expect(onUpdateFilters.mock.calls).toEqual([
    [2, 'trade'],
    [undefined, undefined],
  ]);
});

test("a commissioner's move of a pick names it for both teams", async () => {
  const { league_id: id, season } = findLeague('Finders Keepers');
  const next = Number(season) + 3;
  await dispatch(getLeagueDetail(id, [], false, 'nfl'));
  await dispatch(assignRosterDraftPick(id, `1,${next},3,2,1`));
  const { errors } = await dispatch(assignRosterDraftPick(id, `1,${next},3,4,1`));
  expect(errors).toEqual(['This pick is with another team.']);
  render(<LeagueTransactionList includeStatus={['complete']} leagueId={id} type="commissioner" />, {
    wrapper,
  });
  expect(await screen.findAllByText(new RegExp(`^${next} 3rd Rd`))).toHaveLength(2);
});
