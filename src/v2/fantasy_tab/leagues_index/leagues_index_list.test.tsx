import { act, screen } from '@testing-library/react-native';
import { appStore, registerStateModules } from '@/core/store';
import { authModule } from '@/state/auth';
import { deviceModule } from '@/state/device';
import { leagueModule, onLeagueJoinedReceived } from '@/state/league';
import { sportInfoModule } from '@/state/sport_info';
import { renderScreen } from '@/test/render_screen';
import { LeaguesIndexList } from './leagues_index_list';

registerStateModules({
  auth: authModule,
  device: deviceModule,
  league: leagueModule,
  sportInfo: sportInfoModule,
});

const join = (league_id: string, name: string, sport: string) =>
  act(async () => {
    const league = { league_id, name, sport, status: 'in_season', settings: {} } as const;
    appStore.dispatch(onLeagueJoinedReceived(league as never));
    await new Promise(requestAnimationFrame);
  });

it('leaves squads out, and starts afresh for somebody who has nothing else', async () => {
  await join('1', 'Picks Squad', 'lounge');
  renderScreen(<LeaguesIndexList />);
  expect(screen.getByText('Your leagues will be here')).toBeVisible();

  await join('2', 'Sunday Football', 'nfl');
  expect(screen.getByRole('button', { name: /^Sunday Football/ })).toBeVisible();
  expect(screen.queryByText('Picks Squad')).toBeNull();
});
