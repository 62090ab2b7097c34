/*
 * Renders the two screens for managing favorites and works them as a user would, by label and
 * role. The first test follows a star through a refused request and then a removal; the second
 * checks the value that a save leaves in the store.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getUserPreferencesItem } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import '@/test/measured_lists';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown, typeInto } from '@/test/user';
import { ManageFavoriteSportsScreen } from './manage_favorite_sports_screen';
import { ManageFavoriteTeamsScreen } from './manage_favorite_teams_screen';

const session = liveSession();
const { toasts } = recordBus();

const star = (name: string) => screen.getByRole('checkbox', { name });

it('takes a refused star back, and drops a team from the favorites at once', async () => {
  await renderScreen(<ManageFavoriteTeamsScreen />);
  await screen.findByText('Buffalo Snowplows');
  typeInto('Search all teams', 'philadelphia');
  await screen.findByText('Philadelphia Kites');

  // Has to come before the press, so that the refusal is in place when the request goes out.
  await session.control('refuse', { operation: 'add_favorite_team' });
  press('Philadelphia Kites', 'checkbox');
  // Checked without waiting, because the star must light up before the answer arrives; only the
  // next line waits.
  expect(star('Philadelphia Kites')).toBeChecked();
  await waitFor(() => expect(star('Philadelphia Kites')).not.toBeChecked());
  expect(toasts()).toHaveLength(1);

  typeInto('Search all teams', '');
  await pressWhenShown('Buffalo Snowplows', 'checkbox');
  expect(screen.queryByText('Buffalo Snowplows')).toBeNull();
  await screen.findByText('No favorites yet');
});

it('saves the sports in the order in which they were chosen', async () => {
  await renderScreen(<ManageFavoriteSportsScreen />);
  // The second press on NFL takes it out again: nfl,nba,cfb becomes nba,cfb.
  for (const sport of ['NFL', 'NBA', 'CFB', 'NFL']) press(new RegExp(sport), 'checkbox');
  press('Save');
  await waitFor(() =>
    expect(getUserPreferencesItem(appStore.getState(), 'scores_sport_order')?.value).toBe(
      'nba,cfb',
    ),
  );
});
