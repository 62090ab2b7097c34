import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { WalletDepositScreen } from './wallet_deposit_screen';

liveSession();

const Stack = createStackNavigator();

it('tells whoever waits when the user drags it away, but not when he leaves by a receipt', async () => {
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
});
