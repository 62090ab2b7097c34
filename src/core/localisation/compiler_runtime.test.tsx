/*
 * Checks that a view drawn from a compiler cache follows the language and the day although its
 * props and state stay the same.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { formatMoment } from '@/utils/dates';
import { KEYS, LanguageProvider, localize, setLanguage } from '.';
import { c } from './compiler_runtime';

/**
 * Months count from 0, so 8 is September.
 */
const EVENING = new Date(2026, 8, 13, 19, 30);

/** As the compiler writes a view: what it shows is worked out once, and then taken from the cache. */
function Compiled() {
  'use no memo';
  const cache = c(1);
  // An emptied slot holds a symbol, not a string, so the text is worked out again.
  if (typeof cache[0] !== 'string')
    cache[0] = `${localize(KEYS.common.Cancel)} ${formatMoment(EVENING)}`;
  return <Text>{cache[0] as string}</Text>;
}

it('draws compiled views again in a new language, and when "Today" has become another day', async () => {
  // The fake timers must be in place before rendering, when the provider starts its one-minute
  // interval. Two minutes after 23:59 it is 00:01 on September 14.
  jest.useFakeTimers({ now: new Date(2026, 8, 13, 23, 59) });
  render(<Compiled />, { wrapper: LanguageProvider });
  screen.getByText('Cancel Today 7:30 PM');
  await act(() => setLanguage('es'));
  screen.getByText('Cancelar Today 7:30 PM');
  act(() => jest.advanceTimersByTime(120_000));
  screen.getByText('Cancelar Sep 13, 7:30 PM');
});
