/*
 * Takes the reducer from a selection to a bare launch action, which copies 'CHANNEL', and then to
 * setLaunchNav(), which clears it to null.
 */
import { setLaunchNav, setSelectedNav } from '.';
import { initialState, reducer } from './reducer';

it('notes at the start what the last run ended with, unless told otherwise', () => {
  const selected = reducer(initialState, setSelectedNav('CHANNEL'));
  expect(selected).toMatchObject({ selectedNavTypeId: '', selectedNavData: {} });
  const started = reducer(selected, { type: 'native_nav/SET_LAUNCH_NAV' });
  expect(started.launchNavType).toBe('CHANNEL');
  expect(reducer(started, setLaunchNav()).launchNavType).toBeNull();
});
