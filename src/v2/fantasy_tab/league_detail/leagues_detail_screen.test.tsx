import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { appStore } from '@/core/store';
import { onDeleteLeague } from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { LeaguesDetailScreen } from './leagues_detail_screen';

let session: DemoSandbox;
beforeAll(async () => {
  AppState.currentState = 'active';
  session = await startDemoSession();
});
afterAll(() => session.stop());

const open = (leagueId: string) => renderScreen(<LeaguesDetailScreen leagueId={leagueId} />);

it('says so when the league disappears while it is open', async () => {
  const league = findLeague('Third Floor Rivals');
  open(league.league_id);
  await screen.findByRole('tab', { name: 'TEAM' });
  act(() => void appStore.dispatch(onDeleteLeague(league)));
  await screen.findByText(/isn’t here any more/);
});

it('offers to try again only while nobody answers', async () => {
  await session.control('drop', { operation: 'get_league' });
  open('404');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(/isn’t here any more/);
});
