import { act, render, waitFor } from '@testing-library/react-native';
import '@/app/reducers';
import * as prompts from '@/core/prompts/biometrics';
import { appStore } from '@/core/store';
import * as navigation from '@/navigation/navigation_service';
import { setBiometricsEnabled } from '@/state/wallet';
import { wrapper } from '@/test/wrapper';
import { DeepLinkHandler } from './link_handlers';
import { waitingLink } from './waiting_link';

it('lets nobody into a locked wallet by a link', async () => {
  const screen = { routeName: 'LeaguesIndexScreen', params: {} };
  jest.spyOn(navigation, 'getCurrentMainRouteData').mockReturnValue(screen);
  jest.spyOn(navigation, 'isDeclared').mockReturnValue(true);
  const open = jest.spyOn(navigation, 'navigateFromOutside').mockReturnValue(true);
  const ask = jest.spyOn(prompts, 'openBiometricsAuthPromptWithCallbacks').mockResolvedValue();
  appStore.dispatch(setBiometricsEnabled(true));
  render(<DeepLinkHandler isEnabled />, { wrapper });

  act(() => waitingLink.set({ path: 'wallet/deposit', query: {} }));
  await waitFor(() => expect(waitingLink.get()).toBeUndefined());
  expect(open).not.toHaveBeenCalled();
  const [[onOwner]] = ask.mock.calls;
  onOwner?.();
  expect(open).toHaveBeenCalledWith('WalletDepositScreen', expect.anything());
});
