import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import config from '@/core/config';
import { appStore } from '@/core/store';
import { DeclaredStack } from '@/navigation';
import { requestVerificationCode } from '@/state/auth';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { press, typeInto } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { signInScreens } from './screens';

const navigator = createNavigationContainerRef<ParamListBase>();
let demo: DemoSandbox;

beforeAll(async () => {
  demo = await startDemoSandbox();
});
beforeEach(async () => {
  config.app.base_api_url = demo.sandbox.urls.api;
  render(
    <NavigationContainer ref={navigator}>
      <DeclaredStack
        first="LoginEmailOrUsernameScreen"
        screens={signInScreens.AuthNavigator.LoginScreenStack.screens}
      />
    </NavigationContainer>,
    { wrapper },
  );
  await screen.findByLabelText('Email or username');
});
afterAll(() => demo.stop());

async function enterName(name: string) {
  typeInto('Email or username', name);
  press('Next');
  await screen.findByLabelText('Password');
}

it('keeps a wrong password and says so, and signs in with the right one', async () => {
  await enterName('ada');
  typeInto('Password', 'touchdown');
  press('Log in');

  await screen.findByText('That password is not right. Please try again.');
  expect(screen.getByLabelText('Password').props.value).toBe('touchdown');

  typeInto('Password', 'touchdown1');
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  await waitFor(() => expect(appStore.getState().auth.user?.display_name).toBe('ada'));
});

it.each([
  ['an unknown name', 'nobody', /no account with that name/],
  ['only spaces', '  ', 'Enter your email or username'],
])('stays at the first field with %s', async (_, name, message) => {
  typeInto('Email or username', name);
  press('Next');

  await screen.findByText(message);
  expect(screen.getByLabelText('Email or username').props.value).toBe(name);
});

it('resets a password by a mobile number as people write it', async () => {
  act(() => navigator.dispatch(StackActions.push('ForgotPasswordScreen')));
  await screen.findByLabelText('Email or phone number');
  typeInto('Email or phone number', '(202) 555-0102');
  press('Send code');
  await screen.findByText(/2025550102/);
});

it('says that no answer came, and goes on from there once the platform answers', async () => {
  config.app.base_api_url = 'http://localhost:1';
  typeInto('Email or username', 'ada');
  press('Next');
  await screen.findByText(/No answer came/);

  config.app.base_api_url = demo.sandbox.urls.api;
  press('Next');
  await screen.findByLabelText('Password');
});

it('opens the developers’ sign-in at the tenth tap, and says beside which field it failed', async () => {
  const tapTitle = () => fireEvent.press(screen.getByText('Login with email or username'));
  for (let taps = 0; taps < 9; taps += 1) tapTitle();
  expect(screen.queryByLabelText('Password')).toBeNull();
  tapTitle();
  await screen.findByLabelText('Password');

  typeInto('Email or username', 'ben');
  typeInto('Password', 'fumble');
  press('Log in');
  await screen.findByText(/That password is not right/);
  typeInto('Email or username', 'benn');
  expect(screen.getByText(/That password is not right/)).toBeOnTheScreen();
  press('Log in');
  await screen.findByText(/no account with that name/);
  expect(screen.queryByText(/That password is not right/)).toBeNull();
});

it('checks a code for a caller that only wants to know', async () => {
  await appStore.dispatch(requestVerificationCode('ada@example.com'));
  const answers: unknown[] = [];
  for (const code of ['0000', '1234']) {
    const params = {
      email: 'ada@example.com',
      fulfillmentCallback: (answer?: boolean) => answers.push(answer),
    };
    act(() => navigator.navigate('VerifyCodeScreen', params));
    fireEvent.changeText(await screen.findByLabelText('Verification code'), code);
    await waitFor(() => expect(navigator.getCurrentRoute()?.name).not.toBe('VerifyCodeScreen'));
  }
  expect(answers).toEqual([undefined, true]);
});
