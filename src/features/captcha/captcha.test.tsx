/*
 * Checks the captcha components and the retry hook without a real web page. The web view is
 * replaced by a plain element that keeps its props, so a test can call the page's callbacks or
 * send it messages. The hook is tested through the real message stream, with a subscriber acting
 * as the user who solves or closes the sheet.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { closeGlobalModal, messageStream } from '@/core/message_bus';
import { CheckboxRecaptcha, InvisibleRecaptcha, useCaptcha } from '.';
import { scorePage } from './pages';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with 'mock'. Reload and injection share this function, so the count is the same on
 * either platform.
 */
const mockReload = jest.fn();
jest.mock('@/platform/web_view', () => {
  // Required in here because the factory may run before the file's imports are ready.
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView({ ref, ...props }: { ref: unknown }) {
      useImperativeHandle(ref, () => ({ reload: mockReload, injectJavaScript: mockReload }));
      return createElement('View', { testID: 'page', ...props });
    },
  };
});

const REFUSED = { errors: ['Solve the captcha.'] };

it('lets no key end the script of its page', () => {
  const page = scorePage('"</script><script>alert(1)//', 'login');
  // One closing tag for each of the page's two scripts; a third would mean that the key's text had
  // ended one early.
  expect(page.match(/<\/script>/g)).toHaveLength(2);
  expect(page).not.toContain('<script>alert');
});

it('lets only the platform and the service into the page', () => {
  render(<CheckboxRecaptcha captchaDomain="https://tavolen.example" />);
  const { onShouldStartLoad: admits } = screen.getByTestId('page').props;
  // The first address matches in full. The second differs only in its scheme, and the third merely
  // begins with the right host, so comparing prefixes would wrongly admit it.
  expect(admits('https://tavolen.example/')).toBe(true);
  expect(admits('http://tavolen.example/')).toBe(false);
  expect(admits('https://tavolen.example.evil.test/')).toBe(false);
});

it('takes nothing for a token but a solved checkbox', () => {
  const onReceiveToken = jest.fn();
  render(<CheckboxRecaptcha onReceiveToken={onReceiveToken} />);
  for (const text of [
    'hello',
    'null',
    '{"type":"other","response":"a"}',
    '{"type":"verifyCallback","response":"b"}',
  ]) {
    fireEvent(screen.getByTestId('page'), 'message', text);
  }
  // The first text is not JSON, the second parses to null and the third has another type, so just
  // the last one gets through.
  expect(onReceiveToken.mock.calls).toEqual([['b']]);
});

it('renews its token at the interval, however often it is drawn, until that is 0', () => {
  jest.useFakeTimers();
  const draw = (interval: number) => (
    <InvisibleRecaptcha
      action="login"
      onReceiveToken={jest.fn()}
      refreshInterval={interval}
      siteKey="key"
    />
  );
  render(draw(1000));
  // Four steps of 600 make 2400 ms, so a timer of 1000 fires twice. Were it restarted at each
  // drawing, it would never get past 600 and the count would be 0.
  for (let turn = 0; turn < 4; turn += 1) {
    jest.advanceTimersByTime(600);
    screen.rerender(draw(1000));
  }
  screen.rerender(draw(0));
  jest.advanceTimersByTime(5000);
  expect(mockReload).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

it.each([
  ['repeats a refused request once with the solved token', 'solved', [undefined, 'solved']],
  ['gives up when the sheet is closed unsolved', undefined, [undefined]],
])('%s', async (_, solution, tokens) => {
  // Plays the user: solves the captcha if the case has a solution, then closes the sheet on a
  // later timer turn, once the opening message has been delivered.
  const user = messageStream
    .filter(({ type, action }) => type === 'global_modal' && action === 'open')
    .subscribe(({ modalParams }) => {
      const { onReceiveToken } = modalParams as { onReceiveToken: (token: string) => void };
      if (solution) onReceiveToken(solution);
      setTimeout(closeGlobalModal);
    });
  const request = jest.fn(async (_token?: string) => REFUSED);
  const { result } = renderHook(() => useCaptcha('login'));

  // The request refuses every time, so the solved case ends in a refusal too, which shows that
  // there is no third attempt.
  expect(await act(() => result.current.send(request))).toMatchObject(REFUSED);
  expect(request.mock.calls.map(([token]) => token)).toEqual(tokens);
  // The stream outlives the test. Left subscribed, the solving user of the first case would also
  // answer the sheet of the second.
  user.dispose();
});
