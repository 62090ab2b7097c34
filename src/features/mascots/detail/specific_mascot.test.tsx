/*
 * Drives the mascot screen on a fake clock, pressing moods by their labels and letting each run
 * out. The checked radio tells which mood plays, so the test sees the state through the grid
 * alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { getPlayTime, MascotMoods } from '@/rules/mascots';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import '@/test/whole_store';
import { SpecificMascotScreen } from './specific_mascot_screen';

jest.useFakeTimers();

/**
 * Of 12.5 thousandths the screen makes 13, hence the 1.3% expected below.
 */
const config = { assets_url: 'https://x/second', rarity: 0.0125 };
/**
 * Throws unless exactly one radio is checked, so it also proves that two moods are never marked
 * together.
 */
const playing = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel;

/** The large picture is the first one. */
const playOnce = (mood: string) => {
  fireEvent(screen.UNSAFE_getAllByType(Image)[0], 'load');
  act(() => jest.advanceTimersByTime(getPlayTime({}, mood) + 1));
};

it('plays each mood once, and rests', () => {
  renderScreen(<SpecificMascotScreen selectedMascot={{ id: 'm', name: 'Mo', config }} />);
  expect(screen.getByText('1.3% chance')).toBeVisible();
  expect(screen.queryByText('PURCHASE')).toBeNull();
  const { MoodsV2 } = MascotMoods;
  for (const [label, mood] of [
    ['Winning', MoodsV2.ACTIVE_WIN],
    ['Cheeky', MoodsV2.ACTIVE_HAPPY],
    ['Beaten', MoodsV2.ACTIVE_LOST],
    ['Cheeky', MoodsV2.ACTIVE_HAPPY],
  ]) {
    press(label, 'radio');
    expect(playing()).toBe(label);
    playOnce(mood);
    // Calm is never pressed here: it is reached only by a mood running out.
    expect(playing()).toBe('Calm');
  }
});
