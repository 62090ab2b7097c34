import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { EditLeagueGeneralSettingsScreen } from '../rules/edit_league_general_settings_screen';
import { LeagueSettingsScreen } from './league_settings_screen';

const session = liveSession();
const { lastPosted, sayYes } = recordBus();

const show = (name: string) => {
  const { league_id: leagueId } = findLeague(name);
  renderScreenWithLayers(<LeagueSettingsScreen leagueId={leagueId} />);
  return leagueId;
};
const isHeld = (leagueId: string) => leagueId in appStore.getState().league.leaguesMap;

it.each([
  ['Sunday Supper Club', ['Edit rosters', 'Edit Matchup Scores', 'Edit lineups']],
  ['Finders Keepers', ['Rosters and draft picks', 'Edit Matchup Scores', 'Edit lineups']],
  [
    'Hardwood Social',
    ['Edit rosters', 'Edit Selected Games', 'Edit Matchup Scores', 'Edit lineups'],
  ],
])('offers the commissioner’s tools in %s', (name, titles) => {
  show(name);
  press('COMMISH', 'tab');
  for (const title of titles) expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryByText('Edit Selected Games') !== null).toBe(name === 'Hardwood Social');
});

it.each([
  ['Hardwood Social', true],
  ['Paint Job', false],
])('teaches how games are picked beforehand only where they are: %s', async (name, isTaught) => {
  show(name);
  await screen.findByText('Leave league');
  expect(screen.queryByText('First, schedule a draft') !== null).toBe(isTaught);
});

it('asks before a draft in mid-season for no keepers, nor how many teams there are', async () => {
  const { league_id: leagueId } = findLeague('Finders Keepers');
  const add = `mutation { create_supplemental_draft(league_id: "${leagueId}") { status } }`;
  expect((await session.askAs('ada', add)).errors).toBeUndefined();
  await appStore.dispatch(getLeague(leagueId, true));
  show('Finders Keepers');
  expect(await screen.findByText('My team')).toBeOnTheScreen();
  expect(screen.queryByText('Keepers')).not.toBeOnTheScreen();
  screen.unmount();
  renderScreenWithLayers(<EditLeagueGeneralSettingsScreen leagueId={leagueId} />);
  expect(await screen.findByRole('button', { name: 'SAVE' })).toBeOnTheScreen();
  expect(screen.queryByLabelText('Teams')).not.toBeOnTheScreen();
});

it('offers a member no tools, but the way out', async () => {
  const leagueId = show('The Long Haul');
  expect(screen.queryByText('COMMISH')).not.toBeOnTheScreen();
  press('Leave league');
  expect(lastPosted('alert')!.title).toBe('Leave league');
  await session.control('refuse', { operation: 'leave_league', message: 'Not now.' });
  await sayYes();
  await waitFor(() => expect(lastPosted('alert')!.title).toBe('Not now.'));
  expect(isHeld(leagueId)).toBe(true);

  press('Leave league');
  await sayYes();
  await waitFor(() => expect(isHeld(leagueId)).toBe(false));
});

it('deletes a league only by its name, and says why it can’t', async () => {
  const leagueId = show('Back Porch Bowl');
  press('COMMISH', 'tab');
  press(/^Delete league/);
  const label = 'Enter the league’s name to confirm';
  await screen.findByLabelText(label);
  typeInto(label, 'Back Porch');
  expect(screen.getByRole('button', { name: 'DELETE LEAGUE' })).toBeDisabled();

  await session.control('refuse', { operation: 'delete_league', message: 'Not now.' });
  typeInto(label, 'back porch bowl');
  press('DELETE LEAGUE');
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  expect(screen.getByLabelText(label)).toHaveProp('value', '');

  typeInto(label, 'back porch bowl');
  press('DELETE LEAGUE');
  await waitFor(() => expect(isHeld(leagueId)).toBe(false));
  await act(async () => {});
});
