/*
 * Checks that a step ignores a press made right after it appears, yet accepts one a little later.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/test/render_screen';
import '@/test/whole_store';
import { CreationStep } from './creation_step';

it('isn’t passed by the second of two taps that led to it', async () => {
  const onNext = jest.fn();
  renderScreen(
    <CreationStep league={{ sport: 'nfl' }} onNext={onNext} title="Choose League Size">
      {null}
    </CreationStep>,
  );
  // Pressed again on each try of waitFor, until one gets through.
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));
  press();
  expect(onNext).not.toHaveBeenCalled();
  await waitFor(() => {
    press();
    expect(onNext).toHaveBeenCalled();
  });
});
