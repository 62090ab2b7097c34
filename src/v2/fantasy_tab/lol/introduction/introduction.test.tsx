/*
 * Drives the summoner name screen as a user would: a search that is refused and tried again, then
 * a link that is refused and one that goes through.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown, typeInto } from '@/test/user';
import { LolSummonerNameScreen } from './lol_summoner_name_screen';

const session = liveSession();
const { toasts } = recordBus();
const { getState } = appStore;

it('links the account of the region that was chosen, and says when that fails', async () => {
  await renderScreen(<LolSummonerNameScreen isSettingsPage />);
  // This comes before the typing because the search starts by itself after a pause.
  await session.control('refuse', { operation: '/lol/summoners/nobody%20at%20all' });
  typeInto('Summoner name', 'nobody at all');
  await pressWhenShown('Try again');
  await screen.findByText(/couldn’t find that summoner/);

  typeInto('Summoner name', 'BEN');
  await session.control('refuse', { operation: 'update_user_summoner_name', message: 'Not now.' });
  await pressWhenShown('BEN - [kr]');
  await waitFor(() => expect(toasts()).toEqual(['Not now.']));
  // A refused link must leave the user in the store as he was.
  expect(getState().auth.user?.summoner_name).toBeFalsy();

  // A failed choice returns before the screen finishes, so the same row can be pressed again.
  await pressWhenShown('BEN - [kr]');
  await waitFor(() => expect(getState().auth.user?.summoner_name).toBe('ben'));
});
