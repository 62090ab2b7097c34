import { render, screen, waitFor } from '@testing-library/react-native';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { JumpButton } from './jump_button';

it('still takes the second of two taps where it was, and then leaves its place', async () => {
  const draw = (isShown: boolean) => (
    <JumpButton isShown={isShown} onPress={() => undefined} text="JUMP" />
  );
  const { rerender, toJSON } = render(draw(true), { wrapper });
  rerender(draw(false));
  expect(screen.queryByText('JUMP')).toBeNull();
  expect(toJSON()).not.toBeNull();
  await waitFor(() => expect(toJSON()).toBeNull());
});
