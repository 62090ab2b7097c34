import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getOpenTransactions } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { OpenTransactionsCount, OpenTransactionsLoader } from './open_transactions_count';

const session = liveSession();

it("counts the user's open trades and claims, and forgets what was decided unheard", async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  const { rosters, transactions } = session.world.leagues.get(leagueId)!;
  const own = [...rosters.values()].find(({ owner_id: id }) => id === session.idOf('ada'))!;
  const open = [...transactions.values()].filter(
    ({ status, type, roster_ids: ids }) =>
      ids.includes(own.roster_id) &&
      (status === 'pending' || (type === 'trade' && status === 'proposed')),
  );
  expect(open.length).toBeGreaterThan(1);
  renderScreen(
    <>
      <OpenTransactionsLoader />
      <OpenTransactionsCount leagueId={leagueId} />
    </>,
  );
  await screen.findByText(`${open.length}`);

  for (const transaction of open) transaction.status = 'failed';
  await act(() => appStore.dispatch(getOpenTransactions([leagueId])));
  await waitFor(() => expect(screen.queryByRole('img')).toBeNull());
});
