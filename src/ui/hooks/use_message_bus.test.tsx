import { render } from '@testing-library/react-native';
import { Suspense, useLayoutEffect } from 'react';
import { messageStream } from '@/core/message_bus';
import { useMessageBus } from './use_message_bus';

const heard: string[] = [];
const never = new Promise(() => {});

function Listener({ name }: { name: string }) {
  useMessageBus(
    (stream) => stream.subscribe(({ title }) => heard.push(`${name} ${title}`)),
    [name],
  );
  return null;
}

/** How phones put a covered screen to rest. */
function Freezer({ isFrozen }: { isFrozen: boolean }) {
  if (isFrozen) throw never;
  return null;
}

const page = (name: string, isFrozen: boolean) => (
  <Suspense>
    <Listener name={name} />
    <Freezer isFrozen={isFrozen} />
  </Suspense>
);

test('hears each event once until it is unmounted, also on a screen that is covered', () => {
  const { rerender, unmount } = render(page('first', false));
  const steps = {
    covered: () => rerender(page('first', true)),
    uncovered: () => rerender(page('first', false)),
    changed: () => rerender(page('second', false)),
    coveredAgain: () => rerender(page('second', true)),
    gone: unmount,
  };
  for (const [title, step] of Object.entries(steps)) {
    step();
    messageStream.onNext({ type: 'support', title });
  }
  expect(heard).toEqual([
    'first covered',
    'first uncovered',
    'second changed',
    'second coveredAgain',
  ]);
});

function Poster() {
  useLayoutEffect(() => messageStream.onNext({ type: 'support' }), []);
  return null;
}

function PostersParent({ onEvent }: { onEvent: () => void }) {
  useMessageBus((stream) => stream.subscribe(onEvent), []);
  return <Poster />;
}

test('hears what a child posts as soon as it is laid out', () => {
  const onEvent = jest.fn();
  render(<PostersParent onEvent={onEvent} />);
  expect(onEvent.mock.calls).toEqual([[{ type: 'support' }]]);
});
