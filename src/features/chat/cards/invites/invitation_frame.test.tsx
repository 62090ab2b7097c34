/*
 * Checks the number of parts in the frame after its button is taken away: two at first, with the
 * words already gone, and one later.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { InvitationFrame } from './invitation_frame';

it('keeps the room of a button that has gone, until an impatient press can no longer be meant for it', async () => {
  const button = { text: 'Claim', onPress: () => undefined };
  const draw = (hasButton: boolean) => (
    <InvitationFrame button={hasButton ? button : undefined} label="Gift" picture={null} />
  );
  // toJSON gives one node or a list of them, and flat makes both a list whose first root is
  // counted.
  const countParts = () => [screen.toJSON()].flat()[0]?.children?.length;
  const { rerender } = render(draw(true), { wrapper });
  expect(countParts()).toBe(2);
  rerender(draw(false));
  expect(screen.queryByText('CLAIM')).toBeNull();
  expect(countParts()).toBe(2);
  await waitFor(() => expect(countParts()).toBe(1));
});
