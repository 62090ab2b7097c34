/** @jest-environment jsdom */
import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { FocusArea } from './focus_area.web';

// Stands in for the phone library so that `inert` reaches the DOM and the selectors below can find
// it.
jest.mock('react-native', () => jest.requireActual('react-native-web'));

const shutOut = jest.fn();

function Field({ isActive }: { isActive: boolean }) {
  useEffect(() => {
    // A child's effects run before its parent's. This records null only if the area opened during
    // render; opening it in an effect would come too late for a field that takes the focus here.
    if (isActive) shutOut(document.querySelector('[inert] input'));
  }, [isActive]);
  return <input />;
}

test('a field can take the focus as soon as its screen is in front again', () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const show = (isActive: boolean) =>
    act(() =>
      root.render(
        <FocusArea isActive={isActive}>
          <Field isActive={isActive} />
        </FocusArea>,
      ),
    );
  show(false);
  expect(document.querySelector('[inert] input')).not.toBeNull();
  show(true);
  expect(shutOut).toHaveBeenCalledWith(null);
});
