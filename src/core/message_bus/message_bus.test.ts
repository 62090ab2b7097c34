/*
 * Tests the message bus through its public exports: events posted to the shared `messageStream`
 * reach its current subscribers synchronously, and the toast, modal and alert helpers post to that
 * same stream. As the stream outlives each test, every test disposes its subscriptions.
 */
import { debounce } from '@/utils/time_windows';
import {
  closeGlobalModal,
  type MessageBusEvent,
  messageStream,
  showAlert,
  showGlobalModal,
  showNetworkActionFailureToastIfNeeded,
  showToast,
} from '.';

/**
 * The returned array is the one the subscriber pushes to, so it keeps growing until the caller
 * disposes the subscription.
 */
function recordEvents(type: string) {
  const events: MessageBusEvent[] = [];
  const subscription = messageStream
    .filter((event) => event.type === type)
    .subscribe((event) => events.push(event));
  return { events, subscription };
}

it('delivers at once, to those who listen and as long as they do', () => {
  messageStream.onNext({ type: 'watchlist', action: 'add', playerId: 'too early' });
  const { events, subscription } = recordEvents('watchlist');
  messageStream.onNext({ type: 'watchlist', action: 'add', playerId: 'player-1' });
  messageStream.onNext({ type: 'toast', action: 'hide' });
  expect(events.map(({ playerId }) => playerId)).toEqual(['player-1']);
  subscription.dispose();
  messageStream.onNext({ type: 'watchlist', action: 'add', playerId: 'too late' });
  expect(events).toHaveLength(1);
});

// Posting from inside a handler delivers the inner event to everyone before the outer one goes on,
// so "last" hears `app_drawer` before `support`. "gone" hears nothing, "late" misses the event
// during which it joined, and the thrown error does not keep "last" from its turn.
it('delivers soundly to handlers that come, go, post or fail meanwhile', () => {
  const heard: string[] = [];
  const listen = (name: string, react?: (event: MessageBusEvent) => void) =>
    messageStream.subscribe((event) => {
      heard.push(`${name} ${event.type}`);
      react?.(event);
    });
  const subscriptions = [
    listen('first', ({ type }) => {
      // Without this guard the nested post would re-enter the handler and post again without end.
      if (type !== 'support') return;
      subscriptions[1].dispose();
      subscriptions.push(listen('late'));
      messageStream.onNext({ type: 'app_drawer', action: 'lock_drawer' });
      throw new Error('A fault of the first');
    }),
    listen('gone'),
    listen('last'),
  ];
  messageStream.onNext({ type: 'support' });
  expect(heard).toEqual([
    'first support',
    'first app_drawer',
    'last app_drawer',
    'late app_drawer',
    'last support',
  ]);
  // Covers "late", which was added during delivery, and disposes "gone" a second time.
  for (const subscription of subscriptions) subscription.dispose();
});

// A network error gets its own text when it comes first; behind "Locked" the general text is
// shown. With an empty or absent list the helper returns false and posts nothing.
it.each([
  [['Network Error'], 'Network Error, please check your internet connection and try again'],
  [['Locked', 'Network Error'], "We're sorry, something went wrong. Please try again"],
  [[], undefined],
  [undefined, undefined],
])('says what went wrong for %j', (errors, text) => {
  const { events, subscription } = recordEvents('toast');
  expect(showNetworkActionFailureToastIfNeeded({ errors })).toBe(text !== undefined);
  expect(events).toMatchObject(text ? [{ action: 'show', icon: 'error', text }] : []);
  subscription.dispose();
});

it('posts what the hosts of modals and toasts listen for', () => {
  const modals = recordEvents('global_modal');
  const toasts = recordEvents('toast');
  const callback = () => undefined;
  showGlobalModal({ modalParams: { week: 5 } }, { onlyShowIfActive: true });
  closeGlobalModal(callback);
  showToast({ text: 'Saved' });
  expect(modals.events).toEqual([
    { type: 'global_modal', action: 'show', onlyShowIfActive: true, modalParams: { week: 5 } },
    { type: 'global_modal', action: 'close', callback },
  ]);
  expect(toasts.events).toMatchObject([
    { action: 'show', text: 'Saved', style: {}, textStyle: {} },
  ]);
  modals.subscription.dispose();
  toasts.subscription.dispose();
});

it('waits for the button that answers an alert', async () => {
  // Answers with the last button: index 1 of two, and 0 when the alert falls back to its single
  // "OK".
  const subscription = messageStream
    .filter(({ type }) => type === 'alert')
    .subscribe(({ buttons, resolve }) => resolve(buttons.length - 1));
  const buttons = [{ text: 'Cancel' }, { text: 'Leave league' }];
  expect(await showAlert({ title: 'Leave?', buttons })).toBe(1);
  expect(await showAlert({ title: 'Done' })).toBe(0);
  subscription.dispose();
});

test('a subscriber that has left gets nothing that was waiting in its time window', () => {
  // Fake timers have to be in place before the first event starts the debounce timer.
  jest.useFakeTimers();
  const handle = jest.fn();
  const subscription = messageStream.subscribe(debounce(100, handle));
  messageStream.onNext({ type: 'support', title: 'first' });
  jest.runAllTimers();
  messageStream.onNext({ type: 'support', title: 'second' });
  subscription.dispose();
  // Runs whatever is still scheduled, so a second event that survived `dispose` would show up in
  // the calls.
  jest.runAllTimers();
  jest.useRealTimers();
  expect(handle.mock.calls).toEqual([[{ type: 'support', title: 'first' }]]);
});
