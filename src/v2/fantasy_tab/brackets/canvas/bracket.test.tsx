import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clearQueryCache } from '@/core/api';
import { appStore } from '@/core/store';
import { listGamesToPick } from '@/rules/brackets';
import { initializeApp } from '@/state/bootstrap';
import { getLeagueDetail, getMyRosterId, getTournamentPicks } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { loadTournament } from '../use_tournament_load';
import { Bracket } from './bracket';
import { BracketDetailModal } from './bracket_detail_modal';

const { dispatch, getState } = appStore;
const session = liveSession();
const { toasts } = recordBus();

async function openBracket(name: string, viewOnly = false) {
  const { league_id: leagueId, season } = findLeague(name);
  await dispatch(getLeagueDetail(leagueId, [], false, 'cbb'));
  const rosterId = getMyRosterId(getState(), leagueId)!;
  await Promise.all([
    dispatch(loadTournament(season)),
    dispatch(getTournamentPicks(leagueId, rosterId)),
  ]);
  const opened: string[] = [];
  renderScreen(
    <Bracket
      leagueId={leagueId}
      onOpenGame={(gameId) => opened.push(gameId)}
      rosterId={rosterId}
      viewOnly={viewOnly}
    />,
  );
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  return opened;
}

const GAMES = listGamesToPick();

it('never shows a bracket as empty because its picks didn’t load', async () => {
  const { league_id: leagueId } = findLeague('Office Pool');
  await dispatch(getLeagueDetail(leagueId, [], false, 'cbb'));
  await session.control('refuse', { operation: 'tournament_picks' });
  const rosterId = getMyRosterId(getState(), leagueId)!;
  renderScreen(<BracketDetailModal leagueId={leagueId} rosterId={rosterId} />);
  await screen.findByRole('button', { name: /try again/i });
  expect(screen.queryByTestId('RD1_EAST_1')).toBeNull();
  press('Share');
  await waitFor(() => expect(toasts()).toEqual(['Unable to take the picture']));
  press(/try again/i);
  expect(await screen.findAllByLabelText(/, your pick/)).toHaveLength(62);
});

it('leads through all games in the order in which they are picked, and says whom one chose', async () => {
  expect(await openBracket('Office Pool')).toEqual(GAMES.map(({ gameId }) => gameId));
  expect(screen.getAllByLabelText(/, your pick/)).toHaveLength(62);
  screen.getByText('Tiebreaker: 142');
});

it('opens only the rounds that a weekly pool has come to', async () => {
  const open = GAMES.filter(({ round }) => round <= 2 || round === 6);
  expect(await openBracket('Upset Alert')).toEqual(open.map(({ gameId }) => gameId));
});

it('shows those who look on the final alone', async () => {
  expect(await openBracket('Net Cutters', true)).toEqual(['RD6_FINAL_1']);
  // The winner stands between the two.
  await screen.findByText('Hillcrest State');
});

it('has all of a weekly pool’s games open to look at once the tournament is over', async () => {
  await session.control('clock', { days: 60 });
  await dispatch(initializeApp());
  clearQueryCache();
  expect(await openBracket('Upset Alert')).toHaveLength(GAMES.length);
});
