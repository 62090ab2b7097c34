/** @jest-environment jsdom */
import { act, type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { Pressable as LibraryPressable, type PressableProps, StyleSheet, Text } from 'react-native';
import { describeDrawn, drawOnPage } from '@/test/page_elements';
import { BarePressable } from './bare_pressable.web';

// The library's build that a bundle takes is one that Jest can't read.
jest.mock('react-native', () => require('react-native-web/dist/cjs'));
// The component imports these modules by their own paths. They must come from the same build as
// the mocked `react-native`: a second copy of the context would not know that a `Text` stands
// around the pressable.
jest.mock('react-native-web/dist/exports/Text/TextAncestorContext', () =>
  require('react-native-web/dist/cjs/exports/Text/TextAncestorContext'),
);
jest.mock('react-native-web/dist/modules/usePressEvents/PressResponder', () =>
  require('react-native-web/dist/cjs/modules/usePressEvents/PressResponder'),
);
jest.mock('react-native-web/dist/modules/useResponderEvents/ResponderSystem', () =>
  require('react-native-web/dist/cjs/modules/useResponderEvents/ResponderSystem'),
);

// Makes the component load the web module, whatever platform Jest resolves for.
jest.mock('../drag/swallow_click', () => jest.requireActual('../drag/swallow_click.web'));

const styles = StyleSheet.create({ chip: { padding: 8, borderRadius: 4, cursor: 'auto' } });

/**
 * Each builder is called with both pressables. The menu has a role outside `PLAIN_ROLES`, so
 * `BarePressable` hands it to the library's; the other cases are drawn as a lone element.
 */
const CASES: Record<string, (Pressable: ComponentType<PressableProps>) => ReactElement> = {
  'a button': (Pressable) => (
    <Pressable
      accessibilityLabel="Close"
      accessibilityRole="button"
      hitSlop={4}
      style={styles.chip}
    />
  ),
  'a checkbox': (Pressable) => <Pressable aria-checked role="checkbox" testID="choice" />,
  'a tab': (Pressable) => <Pressable accessibilityRole="tab" aria-selected={false} />,
  'an open menu': (Pressable) => <Pressable aria-expanded role="menu" />,
  'a disabled button': (Pressable) => <Pressable accessibilityRole="button" disabled />,
  'a place that keyboards pass over': (Pressable) => <Pressable accessible={false} tabIndex={-1} />,
  'one within a text': (Pressable) => (
    <Text>
      <Pressable style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })} />
    </Text>
  ),
};

test.each(Object.entries(CASES))('draws %s as the library does', (_name, build) => {
  const theirs = describeDrawn(build(LibraryPressable));
  // Guards the comparison below: two descriptions without styles would be equal too.
  expect(theirs[0].style).toHaveProperty('display');
  expect(describeDrawn(build(BarePressable))).toEqual(theirs);
});

/**
 * Handlers add their names here in the order they run. It outlives a test, so each test that reads
 * it empties it before drawing.
 */
const told: string[] = [];
const tell = (name: string) => () => told.push(name);
/**
 * React listens at the root, so the events have to bubble. `act` finishes the redraw before the
 * next line looks at the page.
 */
const send = (element: Element, type: string, more: object = {}) =>
  act(() => {
    // Pointer events are made as `MouseEvent` too, since React goes by the name of the type.
    const Event = type.startsWith('key') ? KeyboardEvent : MouseEvent;
    element.dispatchEvent(new Event(type, { bubbles: true, cancelable: true, ...more }));
  });
/**
 * `pointerdown` must come first: on it `BarePressable` joins the responder system, which then
 * hears the `mousedown`.
 */
const push = (element: Element) => {
  send(element, 'pointerdown');
  send(element, 'mousedown', { buttons: 1 });
};
const release = (element: Element) => {
  send(element, 'pointerup');
  send(element, 'mouseup');
  send(element, 'click');
};

/**
 * Redraws its child 200 ms after it appears, which is in the middle of a long press.
 */
function SoonSent({ children }: { children: (state: string) => ReactElement }) {
  const [state, setState] = useState('unsent');
  useEffect(() => {
    const timer = setTimeout(() => setState('sent'), 200);
    return () => clearTimeout(timer);
  }, []);
  return children(state);
}

beforeEach(() => jest.useFakeTimers());
// Timers left over run while the clock is still the fake one, so none reaches the next test.
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

// Running both against the same expectations shows that ours differs in none of them.
describe.each([
  ['ours', BarePressable],
  ['the library’s', LibraryPressable],
])('a press on %s', (_name, Pressable: ComponentType<PressableProps>) => {
  const drawRow = () => {
    told.length = 0;
    const page = drawOnPage(
      <Pressable
        onLongPress={tell('row held')}
        onPress={tell('row')}
        style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}
        testID="row"
      >
        <Pressable accessibilityRole="button" onPress={tell('button')} testID="button" />
        <Pressable disabled onPress={tell('disabled')} testID="disabled" />
      </Pressable>,
    );
    return (name: string) => page.querySelector(`[data-testid=${name}]`) as HTMLElement;
  };

  test('belongs to the innermost that takes it', () => {
    const find = drawRow();
    for (const name of ['row', 'button', 'disabled']) {
      push(find(name));
      release(find(name));
    }
    // Three presses give three names: the button keeps its press from the row, and the disabled
    // one leaves its press to the row around it.
    expect(told).toEqual(['row', 'button', 'row']);
  });

  test('shows, and becomes a long one that is no short one too', () => {
    const find = drawRow();
    push(find('row'));
    // After 100 ms the press shows; after 600 in all it is a long one, and the release adds no
    // `row`.
    act(() => jest.advanceTimersByTime(100));
    expect(getComputedStyle(find('row')).opacity).toBe('0.5');
    act(() => jest.advanceTimersByTime(500));
    release(find('row'));
    expect(told).toEqual(['row held']);
    expect(getComputedStyle(find('row')).opacity).toBe('1');
  });

  test('becomes a long one of what the row shows by then', () => {
    told.length = 0;
    const page = drawOnPage(
      <SoonSent>
        {(state) => <Pressable onLongPress={tell(`${state} message`)} testID="row" />}
      </SoonSent>,
    );
    const row = page.querySelector('[data-testid=row]') as HTMLElement;
    push(row);
    // The state changes at 200 ms and the hold is told between 300 and 600. Two steps are needed,
    // because `act` redraws at its end: in a single one the old handler would still be there.
    act(() => jest.advanceTimersByTime(300));
    act(() => jest.advanceTimersByTime(300));
    release(row);
    expect(told).toEqual(['sent message']);
  });

  test('tells when it begins, and of the focus', () => {
    told.length = 0;
    const page = drawOnPage(
      <Pressable
        accessibilityRole="button"
        onBlur={tell('left')}
        onFocus={tell('reached')}
        onPress={tell('pressed')}
        onPressIn={tell('begun')}
      />,
    );
    const button = page.querySelector('button') as HTMLElement;
    act(() => button.focus());
    push(button);
    // A press counts as begun only after a short delay.
    act(() => jest.advanceTimersByTime(100));
    expect(told).toEqual(['reached', 'begun']);
    release(button);
    act(() => button.blur());
    expect(told).toEqual(['reached', 'begun', 'pressed', 'left']);
  });

  test('works by keyboard, and by a click alone', () => {
    const find = drawRow();
    send(find('row'), 'keydown', { key: 'Enter' });
    send(find('row'), 'keyup', { key: 'Enter' });
    // No pointer event comes before this click, as when a screen reader presses.
    find('row').click();
    expect(told).toEqual(['row', 'row']);
  });
});

test('the end of a long press presses neither a link in the row nor what has come over it', () => {
  told.length = 0;
  const page = drawOnPage(
    <BarePressable onLongPress={tell('row held')}>
      <Text onPress={tell('link')} testID="link" />
    </BarePressable>,
  );
  const link = page.querySelector('[data-testid=link]') as HTMLElement;
  push(link);
  // Long enough for `hold` to run, and with it `swallowClick`.
  act(() => jest.advanceTimersByTime(600));
  // Browsers make a click of a touch unless its end is prevented.
  expect(window.dispatchEvent(new Event('touchend', { cancelable: true }))).toBe(false);
  // Its click lands on the link, and `link` must still not be told.
  release(link);
  expect(told).toEqual(['row held']);
});
