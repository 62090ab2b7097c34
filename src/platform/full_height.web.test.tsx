/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { useFullHeight } from './full_height.web';

jest.mock('react-native', () => jest.requireActual('react-native-web'));

const View = () => useFullHeight();

test('a page that takes its new height after the turn of a device corrects what was told', () => {
  const sight = Object.assign(new EventTarget(), { width: 412, height: 915, scale: 1 });
  const page = { height: 915, hasChanged: () => undefined };
  Object.assign(window, {
    visualViewport: sight,
    ResizeObserver: class {
      /**
       * Keeps the hook's callback, so that the test decides when the page tells of its new height.
       */
      constructor(hasChanged: () => undefined) {
        page.hasChanged = hasChanged;
      }
      observe() {}
      disconnect() {}
    },
  });
  // jsdom lays nothing out, so the page's height is given by hand.
  Object.defineProperty(document.documentElement, 'clientHeight', { get: () => page.height });
  const body = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(body).render(<View />));

  // What is in sight turns first: the page still has 915, so the larger of 412 and 915 stays 915.
  act(() => {
    Object.assign(sight, { width: 915, height: 412 }).dispatchEvent(new Event('resize'));
  });
  // Only this second notice brings the page's 412, and the larger of both is now 412.
  act(() => {
    page.height = 412;
    page.hasChanged();
  });
  expect(body.textContent).toBe('412');
});
