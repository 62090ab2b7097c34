/*
 * Draws a child that always throws inside each kind of boundary, and looks at both the fallback
 * and the account cache. The cache tells the two apart: a crash of the app empties it, a failed
 * part leaves it alone.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { accountCache } from '@/core/storage';
import * as crashReports from '@/platform/crash_reports';
import { ErrorBoundary, ErrorBoundaryWithReporting } from './error_boundary';

function Broken(): never {
  throw new Error('cannot be drawn');
}

it('shows its fallback, and forgets the copies that may have caused the fault', async () => {
  // React logs an error that a boundary has caught, and the boundary's own report does too.
  jest.spyOn(console, 'error').mockImplementation();
  await accountCache.setItem('leagues', 'damaged');
  render(
    <ErrorBoundary fallback={() => <Text>Sorry</Text>}>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.getByText('Sorry')).toBeTruthy();
  // The boundary does not wait for the cache to be cleared, so the test has to.
  await waitFor(async () => expect(await accountCache.getItem('leagues')).toBeNull());
});

it('reports a failed part under its name, and does not count it as a crash of the app', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const capture = jest.spyOn(crashReports, 'captureException');
  await accountCache.setItem('leagues', 'sound');
  render(
    <ErrorBoundaryWithReporting fallback={<Text>Sorry</Text>} name="Field" tags={{ sport: 'nfl' }}>
      <Broken />
    </ErrorBoundaryWithReporting>,
  );
  expect(screen.getByText('Sorry')).toBeTruthy();
  expect(capture).toHaveBeenCalledWith(expect.any(Error), { boundary: 'Field', sport: 'nfl' });
  // The part's own error handler replaces the default one, which is what clears the cache.
  expect(await accountCache.getItem('leagues')).toBe('sound');
});
