import { SEEDED } from '@sandbox/channels/seeds';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createMessage } from '@/state/comment';
import { loadTopics } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { ChatScreen } from './chat_screen';

liveSession();
const { dispatch, getState } = appStore;
const { football } = SEEDED;

it('leaves a topic with the messages counted that were written in it', async () => {
  await dispatch(loadTopics(football));
  const id = getState().topic.topics[football]![0];
  const count = () => getState().topic.topicsMap[id]!.num_messages ?? 0;
  const before = count();
  const place = { chatType: 'topic', parentId: id, channelId: football } as const;
  const { unmount } = renderScreen(<ChatScreen {...place} />);
  await screen.findByLabelText('Attach');
  const message = { parentId: id, parentType: 'topic' } as const;
  for (const text of ['One', 'Two', 'Three'])
    await dispatch(createMessage({ ...message, text, clientId: text }));
  unmount();
  await waitFor(() => expect(count()).toBe(before + 3));
});
