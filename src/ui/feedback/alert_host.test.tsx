import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { showAlert } from '@/core/message_bus';
import { AlertHost } from './alert_host';

const buttons = [{ text: 'Stay', style: 'cancel' as const }, { text: 'Leave' }];

function ask(title: string) {
  let answer!: Promise<number>;
  act(() => {
    answer = showAlert({ title, buttons });
  });
  return answer;
}

test('answers with the pressed button, one question after the other', async () => {
  render(<AlertHost />);
  const [first, second] = [ask('First?'), ask('Second?')];
  expect(screen.queryByText('Second?')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Leave' }));
  expect(await first).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: 'Stay' }));
  expect(await second).toBe(0);
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});

test('takes the back button for the way out, and leaves nobody waiting', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  render(<AlertHost />);
  const answer = ask('Leave?');
  const [[, pressBack]] = listen.mock.calls as unknown as [[string, () => void]];
  act(pressBack);
  expect(await answer).toBe(0);
  const open = ask('Again?');
  screen.unmount();
  expect(await open).toBe(0);
});
