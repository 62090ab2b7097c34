import { chatOf } from '@sandbox/chat/state';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type BusEvent, messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { startReply } from '@/features/chat/row/start_reply';
import type { CachedComment } from '@/state/comment';
import { getInboxParentData } from '@/state/inbox';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { TopicHeaderCard } from './topic_header_card';

const session = liveSession();

const handle = () => screen.getByRole('button', { name: 'Pinned messages and hot takes' });

async function openHeader(words: string) {
  const topic = [...session.world.topics.values()].find(({ title }) => title.includes(words))!;
  const { topic_id: parentId, channel_id: channelId } = topic;
  await appStore.dispatch(getInboxParentData({ topicId: parentId, channelId }));
  renderScreen(
    <TopicHeaderCard
      parentId={parentId}
      channelId={channelId}
      chatType="topic"
      onPressBack={jest.fn()}
    />,
  );
  fireEvent.press(handle());
  const tell = (action: string, fields: object) =>
    act(() =>
      messageStream.onNext({
        type: 'chat_message_stream',
        action,
        parentId,
        ...fields,
      } as BusEvent),
    );
  return { tell, messages: chatOf(session.world, parentId).messages };
}

it('lists pinned messages and hot takes, follows the chat, and makes way for a reply', async () => {
  const { tell, messages } = await openHeader('on a tear');
  await screen.findByText('Pinned Messages');
  const react = (reaction: string) =>
    tell('reaction_created', {
      reactionData: {
        message_id: messages[1].message_id,
        reaction,
        reactor_id: session.idOf('ada'),
      },
    });
  react('like');
  react('fire');
  expect(screen.getByRole('checkbox', { name: 'fire 4' })).toBeChecked();
  expect(screen.queryByRole('checkbox', { name: 'like 1' })).toBeNull();

  tell('togglePinned', { messageId: messages[2].message_id, value: null });
  expect(screen.queryByText('Pinned Messages')).toBeNull();
  tell('new_message_count', {});
  screen.getByText('5');

  expect(handle()).toBeExpanded();
  act(() => startReply('1', {} as CachedComment));
  expect(handle()).toBeCollapsed();
});

it('says when there are none, and names the source of an article', async () => {
  await openHeader('why-targets');
  await screen.findByText('There are no hot takes yet.');
  screen.getByRole('link', { name: 'SOURCE' });
  screen.getByRole('button', { name: 'Read article news.tavolen.example' });
});
