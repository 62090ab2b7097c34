import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { AppRoot } from './root';

let demo: DemoSandbox;
const requests = jest.spyOn(globalThis, 'fetch');

beforeAll(async () => {
  demo = await startDemoSandbox();
});
// What is under way, and what that leads to, must end before Jest takes the modules away.
afterEach(async () => {
  while (requests.mock.results.length > 0) {
    const answers = requests.mock.results.map(({ value }) => value);
    requests.mockClear();
    await Promise.allSettled(answers);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
});
afterAll(() => demo.stop());

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

it('signs in and changes a lineup with what phones use in place of a browser', async () => {
  render(<AppRoot />);
  await press('Log in');
  await press('Email or username');
  await type('Email or username', 'ada');
  await press('Next');
  await type('Password', 'touchdown1');
  await press('Log in');
  await press(/^Sunday Supper Club/);
  fireEvent.press(await screen.findByRole('tab', { name: 'TEAM' }));
  await press('Move Jalen Vale, BN');
  await screen.findByRole('button', { name: 'W. Whitlock' });
  // A screen reader finds nothing behind the sheet.
  await waitFor(() => expect(screen.queryByRole('tab', { name: 'TEAM' })).not.toBeOnTheScreen());
  await press('W. Whitlock');
  await screen.findByRole('button', { name: 'Move Jalen Vale, QB' });
  screen.unmount();
});
