/*
 * Renders the bank's screen and drives its web view with native events, to check failures, going
 * back and the end of a payment. Every test starts from a newly rendered page that has not loaded
 * yet.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { getWithdrawReturnUrl } from '@/rules/wallet';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { WalletDepositIframeScreen } from './wallet_deposit_iframe_screen';

const depositUrl = 'https://bank.example/pay?session=secret';

const page = () => screen.getByLabelText('Payment');
/**
 * Asks as the web view does before it loads an address; false means that the load is refused.
 */
const asksFor = (url: string): boolean => page().props.onShouldStartLoadWithRequest({ url });

beforeEach(() => {
  renderScreen(<WalletDepositIframeScreen amount={20} depositUrl={depositUrl} />);
});

// The page has never loaded, so trying again looks for no payment and simply puts the same address
// back. The code -2 doesn't show in the title.
test('a page that can’t be had says why, and can be asked for again', () => {
  expect(screen.getByText('Connecting...')).toBeTruthy();
  fireEvent(page(), 'error', { nativeEvent: { code: -2, description: 'net::ERR_FAILED' } });
  expect(screen.getByText('Error: net::ERR_FAILED')).toBeTruthy();
  press('Try again');
  expect(page().props.source).toEqual({ uri: depositUrl });
});

// Android reports the loss of the page's process with the first event, iOS with the second, and
// both must lead to the same message.
test('a page that the system has ended can be opened again', () => {
  fireEvent(page(), 'renderProcessGone');
  expect(screen.getByText('Error: The page was closed')).toBeTruthy();
  press('Try again');
  fireEvent(page(), 'contentProcessDidTerminate');
  expect(screen.getByText('Error: The page was closed')).toBeTruthy();
});

test('the back button goes back within a page, and leaves it from its start', () => {
  const at = (canGoBack: boolean) =>
    fireEvent(page(), 'navigationStateChange', { url: depositUrl, title: '', canGoBack });
  const backButton = jest.spyOn(BackHandler, 'addEventListener');
  // Without a page to go back to, the button is left to the app.
  at(false);
  expect(backButton).not.toHaveBeenCalled();
  at(true);
  expect(backButton).toHaveBeenCalledTimes(1);
});

test('a bank’s last address is never loaded, and nothing else after it', () => {
  // Until an ending has been seen, ordinary addresses are let through.
  expect(asksFor('https://bank.example/next')).toBe(true);
  // A form that was sent shows only afterwards where it went.
  fireEvent(page(), 'navigationStateChange', { url: getWithdrawReturnUrl(20), title: '' });
  expect(screen.getByText('Processing')).toBeTruthy();
  expect(asksFor(getWithdrawReturnUrl(20))).toBe(false);
  expect(asksFor('https://bank.example/next')).toBe(false);
});
