/*
 * Presses the resend button under fake timers and checks both ends of a request: a success starts
 * the countdown, a failure leaves the button ready.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { passTime } from '@/test/time';
import { ResendCodeButton } from './resend_code_button';

jest.useFakeTimers();

const press = () => fireEvent.press(screen.getByRole('button'));
/**
 * An empty async `act` lets the settled promise and the state updates after it run before the next
 * check.
 */
const answer = () => act(async () => {});

test('two presses ask for one code, and the next can be had after half a minute', async () => {
  const requestCode = jest.fn(async () => ({}));
  render(<ResendCodeButton requestCode={requestCode} />);
  press();
  press();
  await answer();
  expect(requestCode).toHaveBeenCalledTimes(1);
  passTime(29_000);
  // After 29 of the 30 seconds one is left; a second later the button is back.
  expect(screen.getByText(/ 1s$/)).toBeTruthy();
  passTime(1000);
  expect(screen.getByRole('button')).toBeTruthy();
});

test.each([
  ['refused', async () => ({ errors: ['Too many codes'] })],
  ['rejected', () => Promise.reject(new Error('broken'))],
])('a %s request is reported and can be repeated at once', async (_case, requestCode) => {
  const onError = jest.fn();
  render(<ResendCodeButton onRequestCodeError={onError} requestCode={requestCode} text="Again" />);
  press();
  await answer();
  // Both failures arrive as a list holding one string, since a rejection is turned into a message.
  expect(onError).toHaveBeenCalledWith([expect.any(String)]);
  expect(screen.getByRole('button', { name: 'Again' })).toBeTruthy();
});
