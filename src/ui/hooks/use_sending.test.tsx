import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { abandonRequests, type Failure } from '@/core/api';
import { recordBus } from '@/test/record_bus';
import { wrapper } from '@/test/wrapper';
import { useFormSending, useSending } from './use_sending';

type Pages = Record<'Start' | 'Form' | 'Other', undefined>;

const Stack = createStackNavigator<Pages>();
const pages = createNavigationContainerRef<Pages>();
const bus = recordBus();

const REFUSED = { errors: ['Not now.'] };

const WAYS = {
  here: () => {},
  'on another page': () => pages.navigate('Other'),
  away: () => pages.goBack(),
  'signed out'() {
    pages.goBack();
    abandonRequests();
  },
};

const Page = () => null;

let senders: Record<'button' | 'form', ReturnType<typeof useSending>>;

function Form() {
  senders = { button: useSending(), form: useFormSending() };
  return null;
}

/** What a toast says of the end, once the user has gone that way. */
async function hear(
  way: keyof typeof WAYS,
  result?: Failure,
  sender: keyof typeof senders = 'button',
) {
  render(
    <NavigationContainer ref={pages}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen component={Page} name="Start" />
        <Stack.Screen component={Form} name="Form" />
        <Stack.Screen component={Page} name="Other" />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  act(() => pages.navigate('Form'));
  const before = bus.toasts().length;
  const onSuccess = jest.fn();
  let answer = (_?: Failure) => {};
  const request = () =>
    new Promise<Failure | undefined>((resolve) => {
      answer = resolve;
    });
  let sent = Promise.resolve();
  act(() => {
    sent = senders[sender].send({ request, onSuccess, news: 'Made' });
  });
  act(WAYS[way]);
  answer(result);
  await act(() => sent);
  screen.unmount();
  const isLedOn = onSuccess.mock.calls.some(([, isHere]) => isHere);
  return isLedOn ? 'led on' : bus.toasts().slice(before).join();
}

it.each([
  { way: 'here', done: 'led on', refused: 'Not now.', inForm: '', declined: '' },
  { way: 'on another page', done: 'Made', refused: 'Not now.', inForm: 'Not now.', declined: '' },
  { way: 'away', done: 'Made', refused: 'Not now.', inForm: 'Not now.', declined: 'Not now.' },
  { way: 'signed out', done: '', refused: '', inForm: '', declined: '' },
] as const)('tells whoever is $way by then how it has ended', async ({ way, ...told }) => {
  expect({
    done: await hear(way),
    refused: await hear(way, REFUSED),
    inForm: await hear(way, REFUSED, 'form'),
    declined: await hear(way, { ...REFUSED, isDeclined: true }),
  }).toEqual(told);
});

it('still says in the form why the last one has failed, once the next is given up', async () => {
  const { result } = renderHook(() => useFormSending(), { wrapper });
  const send = (end: Failure) =>
    act(() => result.current.send({ request: () => Promise.resolve(end) }));
  await send(REFUSED);
  await send({ errors: [], isDeclined: true });
  expect(result.current.errors).toEqual(REFUSED.errors);
});
