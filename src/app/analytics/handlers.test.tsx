import { act, render, waitFor } from '@testing-library/react-native';
import { logEvent, registerDob, setName, trackUser } from '@/core/analytics';
import { appStore } from '@/core/store';
import * as recorder from '@/platform/analytics';
import { joinedFromLeagueInvite } from '@/state/breadcrumb';
import { getAppInfo } from '@/state/preference';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { LeagueFilledTracker } from '@/v2/fantasy_tab/league_detail/arrival/league_filled_tracker';
import { BrazeDataHandler } from './braze_data_handler';
import { UserAnalyticsHandler } from './user_analytics_handler';

liveSession();
const record = jest.spyOn(recorder, 'record');

beforeEach(async () => {
  await appStore.dispatch(getAppInfo());
  record.mockClear();
});

const sent = (service: string, name: string) =>
  record.mock.calls
    .filter(([{ destination, event }]) => destination === service && event === name)
    .map(([{ properties }]) => properties);

it('tells the services who the user is, and each new fact once', async () => {
  render(
    <>
      <BrazeDataHandler />
      <UserAnalyticsHandler />
    </>,
    { wrapper },
  );
  const onRegistered = jest.fn();
  trackUser(onRegistered);
  expect(onRegistered).toHaveBeenCalled();
  const userId = appStore.getState().auth.user?.user_id;
  for (const service of ['amplitude', 'firebase', 'braze']) {
    expect(sent(service, '$set_user_id')).toEqual([{ userId }]);
  }

  await act(async () => {
    appStore.dispatch({ type: 'wallet/ON_CURRENCIES_UPDATED', currencyMap: { USD: 5, CAD: 2 } });
    const userProfile = { region: 'TX', country_code: 'US', national_id_verification: null };
    appStore.dispatch({ type: 'wallet/GET_MY_VERIFICATION_SUCCESS', userProfile });
  });
  await waitFor(() =>
    expect(sent('amplitude', '$set_user_properties')).toEqual([
      { kyc_region: 'TX', kyc_country_code: 'US', kyc_status: 'deposit', username: 'ada' },
      { balance_USD: 5, balance_CAD: 2 },
    ]),
  );
  const attributes = sent('braze', '$set_user_attribute').map(({ key }) => key);
  expect(attributes).toEqual(['has_not_deposited', 'balance_USD', 'balance_CAD']);
  // The server has not marked her as one of the service's users.
  setName('Ada', 'Marlow');
  registerDob(1990, 3, 12);
  expect(sent('braze', '$register_name').concat(sent('braze', '$register_dob'))).toEqual([]);
  expect(sent('braze', '$set_user_properties')).toEqual([]);
});

it('tells the messaging service nothing while the server has that switched off', async () => {
  appStore.dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo: {} });
  await render(<BrazeDataHandler />, { wrapper });
  const onRegistered = jest.fn();
  trackUser(onRegistered);
  logEvent('kyc_submit_success');
  expect(onRegistered).not.toHaveBeenCalled();
  expect(record.mock.calls.filter(([{ destination }]) => destination === 'braze')).toEqual([]);
});

it('records once that an invited user has filled a league', () => {
  const { league_id: leagueId, total_rosters: size } = findLeague('Sunday Supper Club');
  const visit = (others: number) =>
    render(<LeagueFilledTracker leagueId={leagueId} numUsersInLeague={others} />, {
      wrapper,
    }).unmount();
  appStore.dispatch(joinedFromLeagueInvite(leagueId));
  for (const others of [size - 2, size - 1, size - 1]) visit(others);
  expect(sent('amplitude', 'league_filled')).toEqual([{ sport: 'nfl', size, type: 'redraft' }]);
});
