import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { book } from '@sandbox/wallet/ledger';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import config from '@/core/config';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import { updateNetworkState } from '@/state/network';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { tellViews } from '@/test/tell_views';
import { press, typeInto } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { WalletIndexScreen } from '../home/wallet_index_screen';
import { WalletDepositScreen } from './wallet_deposit_screen';
import { WalletPromoCodeEntryModal } from './wallet_promo_code_entry_modal';

// A busy machine may take longer than a user is made to wait.
jest.mock('@/utils/within_time', () => ({ withinMoment: (task: Promise<unknown>) => task }));

const session = liveSession();
const { toasts } = recordBus();

const Stack = createStackNavigator();

it('tells whoever waits when the user drags it away, but not when he goes on to a receipt', async () => {
  const onClose = jest.fn();
  const container = createNavigationContainerRef();
  const routes = ['Picks', 'Deposit', 'Receipt'].map((name) => ({ name }));
  await render(
    <NavigationContainer initialState={{ index: 2, routes }} ref={container}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Picks">{() => null}</Stack.Screen>
        <Stack.Screen name="Deposit">
          {() => <WalletDepositScreen onClose={onClose} />}
        </Stack.Screen>
        <Stack.Screen name="Receipt">{() => null}</Stack.Screen>
        <Stack.Screen name="Wallet">{() => <WalletIndexScreen onClose={onClose} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  await act(async () => container.dispatch(StackActions.popToTop()));
  expect(onClose).not.toHaveBeenCalled();

  await act(async () => container.dispatch(StackActions.push('Deposit')));
  // The stack does this at the end of a drag.
  await act(async () => container.dispatch(StackActions.pop()));
  expect(onClose).toHaveBeenCalledTimes(1);

  await act(async () => container.dispatch(StackActions.push('Deposit')));
  // So it leads on to the wallet once a payment goes on outside of the app.
  await act(async () => container.dispatch(StackActions.popTo('Wallet')));
  expect(onClose).toHaveBeenCalledTimes(1);
  await act(async () => container.dispatch(StackActions.pop()));
  expect(onClose).toHaveBeenCalledTimes(2);
});

it.each<[string, () => unknown]>([
  [
    'You have used this code already.',
    () =>
      book(session.world, session.idOf('ada'), {
        action: 'promo',
        type: 'x',
        id: '1',
        cents: 1,
        details: { promo_id: 'BIGGAME23' },
      }),
  ],
  [
    'This code doesn’t hold here',
    () =>
      session.control('lose', {
        operation: 'is_eligible_for_promo',
        answer: { data: { is_eligible_for_promo: false } },
        times: 2,
      }),
  ],
])('promises nothing for a code that is turned down, and says "%s"', async (reason, turnDown) => {
  await turnDown();
  await renderScreen(
    <WalletDepositScreen
      defaultPromoAmount={50}
      defaultPromoCode="BIGGAME23"
      defaultPromoType="deposit_match"
    />,
  );
  await screen.findByRole('button', { name: 'Add promo code' });
  expect(screen.queryByText(/match •/)).toBeNull();
  await waitFor(() => expect(toasts()).toEqual([reason]));
});

it('offers a deposit match whose check was lost with the connection, once that is back', async () => {
  const setDoubt = (isInDoubt: boolean) =>
    tellViews(updateNetworkState({ type: 'wifi', isInternetReachable: true, isInDoubt }));
  await appStore.dispatch(getAppInfo());
  await setDoubt(true);
  await session.control('drop', { operation: 'is_eligible_for_promo' });
  await renderScreen(<WalletDepositScreen />);
  await screen.findByRole('button', { name: 'Add promo code' });
  expect(screen.queryByRole('button', { name: /SUNDAY100/ })).toBeNull();
  await setDoubt(false);
  await screen.findByRole('button', { name: /SUNDAY100/ });
});

it('sends a code again whose check was not answered, but not one that was refused', async () => {
  Object.assign(config.googlePlaces, {
    geocodeUrl: `${config.app.base_api_url}/outside/geocode/json`,
    key: 'test',
  });
  pretend({
    permissions: { LOCATION: 'granted' },
    position: { latitude: 39.7, longitude: -105 },
  });
  const onUpdatePromo = jest.fn();
  await renderScreen(
    <WalletPromoCodeEntryModal onClose={() => {}} onUpdatePromo={onUpdatePromo} />,
  );
  const enter = async (code: string, answer: RegExp) => {
    await screen.findByLabelText('Promo code');
    typeInto('Promo code', code);
    await press('CONTINUE');
    await screen.findByText(answer);
  };
  await enter('LASTSUMMER', /expired/);
  expect(screen.getByRole('button', { name: 'CONTINUE' })).toBeDisabled();
  const no = { data: { is_eligible_for_promo: false } };
  await session.control('lose', { operation: 'is_eligible_for_promo', answer: no });
  await enter('BIGGAME23', /doesn’t hold here/);
  expect(screen.getByRole('button', { name: 'CONTINUE' })).toBeDisabled();
  await session.control('lose', { operation: 'is_eligible_for_promo' });
  await enter('PODCAST', /No answer came/);
  await press('CONTINUE');
  await waitFor(() => expect(onUpdatePromo).toHaveBeenCalledTimes(1));
  pretend();
});
