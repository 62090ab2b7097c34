import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { setIsPicksInvite } from '@/state/branch';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import '@/test/whole_store';
import { SignupLocationCheckScreen } from './signup_location_check_screen';

it('shows how picks work, and lets the invited one in after the question for his location', async () => {
  appStore.dispatch(setIsPicksInvite(true));
  renderScreen(<SignupLocationCheckScreen />);
  screen.getByText(/Select more or less/);
  expect(screen.queryByRole('button', { name: 'HAVE A CODE?' })).toBeNull();
  press('CHECK LOCATION');
  await waitFor(() => expect(appStore.getState().branch.isPicksInvite).toBe(false));
});
