import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { accountCache } from '@/core/storage';
import { ErrorBoundary } from './error_boundary';

function Broken(): never {
  throw new Error('cannot be drawn');
}

it('shows its fallback, and forgets the copies that may have caused the fault', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await accountCache.setItem('leagues', 'damaged');
  render(
    <ErrorBoundary fallback={() => <Text>Sorry</Text>}>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.getByText('Sorry')).toBeTruthy();
  await waitFor(async () => expect(await accountCache.getItem('leagues')).toBeNull());
});
