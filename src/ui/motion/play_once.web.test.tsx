/** @jest-environment jsdom */
import { act, Suspense, use, useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';

jest.mock('react-native', () => require('react-native-web/dist/cjs'));

const { PlayOnce } = require('./play_once.web') as typeof import('./play_once.web');

/**
 * Kept outside `Screen` because `PlayOnce` has `values` among its effect's dependencies: a new
 * array in a render would restart the animation.
 */
const RUN_OUT = [1, 0];
/**
 * Never settles, so `use` suspends the screen for as long as it is covered.
 */
const NEVER = new Promise(() => undefined);
const delays: unknown[] = [];
HTMLElement.prototype.animate = (_frames, options) => {
  delays.push((options as KeyframeAnimationOptions).delay);
  return { cancel: () => undefined } as Animation;
};

/**
 * A child's layout effects run before its parent's, so one animation must already be counted here.
 */
const onFirstFrame = jest.fn(() => delays.length);

function Screen({ isCovered }: { isCovered: boolean }) {
  useLayoutEffect(() => void onFirstFrame(), []);
  if (isCovered) use(NEVER);
  return <PlayOnce duration={1000} elapsed={200} property="scaleX" values={RUN_OUT} />;
}

test('it plays from the first frame on, and goes on where it would be after a cover', async () => {
  jest.useFakeTimers();
  const root = createRoot(document.createElement('div'));
  const show = (isCovered: boolean) =>
    act(async () =>
      root.render(
        <Suspense>
          <Screen isCovered={isCovered} />
        </Suspense>,
      ),
    );
  await show(false);
  expect(onFirstFrame).toHaveReturnedWith(1);
  await show(true);
  jest.advanceTimersByTime(300);
  await show(false);
  // First 0 - 200 = -200. After 300 ms under the cover, -300 - 200 = -500.
  expect(delays).toEqual([-200, -500]);
});
