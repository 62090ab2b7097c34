/*
 * Takes a whole chat screen through a block and its undoing: a chat with one person shows the
 * attach button, loses it once that person is blocked, and has it back after UNBLOCK.
 */
import { act, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createDm, DM_TYPE } from '@/state/dm';
import { blockUser } from '@/state/user';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressWhenShown } from '@/test/user';
import { ChatScreen } from './chat_screen';

const session = liveSession();
const { dispatch } = appStore;

it('lets nobody write to somebody whom he has blocked, until he takes that back', async () => {
  const ben = session.idOf('ben');
  const { dm } = await dispatch(createDm(DM_TYPE.SINGLE.name, [ben]));
  renderScreen(<ChatScreen chatType="dm" parentId={dm!.dm_id} />);
  await screen.findByLabelText('Attach');
  await act(() => dispatch(blockUser(ben)));
  await screen.findByText(/^You have blocked ben/);
  // The banner is awaited first, so this looks at a screen that has already taken in the block.
  expect(screen.queryByLabelText('Attach')).toBeNull();
  await pressWhenShown('UNBLOCK');
  await screen.findByLabelText('Attach');
});
