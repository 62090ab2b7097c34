/*
 * Makes the import of a sheet's code fail and checks that the frame drawn around the failure still
 * offers a close button wired to the caller's onClose.
 */
import '@/test/whole_store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { wrapper } from '@/test/wrapper';
import { DeclaredModal } from './declared_routes';
import { LazyModule } from './lazy_screen';

it('a sheet whose code didn’t load can be closed', async () => {
  const onClose = jest.fn();
  const module = new LazyModule(() => Promise.reject(new Error('offline')));
  render(<DeclaredModal entry={{ module, exportName: 'Sheet' }} props={{ onClose }} />, {
    wrapper,
  });
  await screen.findByText('That didn’t load');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalled();
});
