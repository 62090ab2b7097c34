/*
 * Drives a rendered Mascot through its ref handle and judges the outcome by the props of the expo
 * Image that it draws. Time is faked, so a picture counts as seen only after a load event is fired
 * by hand, and moods and flights end only when the timers are moved on. State changes go through
 * `act`, so that the next look at the screen meets the new render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { createRef, type RefObject } from 'react';
import * as imageCache from '@/platform/image_cache';
import { wrapper } from '@/test/wrapper';
import '@/test/whole_store';
import { Mascot, type MascotHandle, type MascotProps } from './mascot';

jest.useFakeTimers();

const shownMood = () => {
  const { source } = screen.UNSAFE_getAllByType(Image)[0].props;
  return /\/(\w+)-mobile/.exec(source)?.[1];
};

/**
 * The handle is built anew at each render of Mascot, so tests go through `mascot.current` for
 * every call and don't keep a method of it.
 */
function show(props: MascotProps) {
  const ref = createRef<MascotHandle>();
  render(<Mascot ref={ref} {...props} />, { wrapper });
  return ref as RefObject<MascotHandle>;
}

/**
 * The play time of a mood starts to run only once its picture has settled; without this event the
 * mood would stay.
 */
const arrive = () => fireEvent(screen.UNSAFE_getAllByType(Image)[0], 'load');
const first = { assets_url: 'https://x/first', legacy: true };

test.each<[string, MascotProps, string]>([
  ['its mood', { config: first, mood: 'idle_sad' }, 'idle_sad'],
  ['"idle" for one that it lacks', { config: first, mood: 'dancing' }, 'idle'],
  [
    '"idle" for the other colours',
    { config: { jersey: true }, isAway: true, mood: 'color_idle' },
    'idle',
  ],
])('a mascot shows %s', (_case, props, mood) => {
  show(props);
  expect(shownMood()).toBe(mood);
});

test('a mood that is played gives way to the base mood, once it has been seen', () => {
  const mascot = show({ config: first });
  // Two loops are asked for. The checks below put their end after 5400 ms and no later than 5500
  // ms, so one loop lasts between 2700 and 2750 ms.
  act(() => mascot.current.triggerMood('action_hurt01', false, 2));
  // A minute without a loaded picture must not use up the play time.
  act(() => jest.advanceTimersByTime(60_000));
  expect(shownMood()).toBe('action_hurt01');
  arrive();
  act(() => jest.advanceTimersByTime(5400));
  expect(shownMood()).toBe('action_hurt01');
  act(() => jest.advanceTimersByTime(100));
  expect(shownMood()).toBe('idle');
});

test('a mood that persists ends with a reset', () => {
  const mascot = show({ config: first });
  // The loop count is still 1 here, so the timer does run out, but its end is ignored while
  // `persist` is set.
  act(() => mascot.current.triggerMood('action_hurt01', true));
  arrive();
  act(() => jest.advanceTimersByTime(60_000));
  expect(shownMood()).toBe('action_hurt01');
  act(() => mascot.current.reset());
  expect(shownMood()).toBe('idle');
});

test('no random mood is the one that plays already', () => {
  const mascot = show({ config: first });
  // Each trigger has to be rendered before the next one, because the handle leaves out the mood of
  // its latest render.
  const moods = Array.from({ length: 20 }, () => {
    act(() => mascot.current.triggerRandomMood());
    return shownMood();
  });
  expect(moods.filter((mood, index) => mood === moods[index + 1])).toEqual([]);
});

test('each picture is fetched ahead once, whichever mascot asks', () => {
  const preload = jest.spyOn(imageCache, 'preloadPictures').mockImplementation(() => {});
  // Fetched addresses are remembered by the module, beyond the life of one mascot, so this test
  // needs an address of its own.
  const config = { assets_url: 'https://x/ahead', jersey: true, defeat_effect: 'stars' };
  show({ config }).current.preloadImages();
  show({ config }).current.preloadImages();
  expect(preload).toHaveBeenCalledTimes(1);
  // The effect comes last, since it is added after the moods.
  expect(preload.mock.calls[0][0].map((address) => address.replace(/.*\//, ''))).toEqual([
    'color_idle-mobile.gif',
    'color_dance-mobile.gif',
    'color_taunt-mobile.gif',
    'color_victory-mobile.gif',
    'stars-mobile.gif',
  ]);
});

test('an effect flies, and is gone at its end', () => {
  const mascot = show({ config: first });
  act(() => mascot.current.triggerEffect('stars'));
  // One Image is the mascot, the other the effect in flight.
  expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(2);
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(1);
});
