import { act, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onFloatieReceived } from '@/state/floaties';
import type { Topic } from '@/state/topic';
import { renderScreen } from '@/test/render_screen';
import { passTime } from '@/test/time';
import '@/test/whole_store';
import { FloatieCounter } from './floatie_counter';

jest.useFakeTimers();

function receive(count: number, parentId: string, isSelf: boolean) {
  const floatie = { userId: '1', displayName: 'ben', floatieUrl: 'floatie_fire', parentId };
  act(() => {
    for (let turn = 0; turn < count; turn += 1)
      appStore.dispatch(onFloatieReceived({ ...floatie, parentType: 'topic' }, isSelf));
  });
}

it('counts the user’s floaties at once, and ten a window of the others’ at this topic', () => {
  renderScreen(<FloatieCounter topicId="7" />);
  screen.getByText('Like!');
  receive(12, '7', true);
  screen.getByText('12');
  receive(10, '8', false);
  receive(15, '7', false);
  passTime(300);
  screen.getByText('22');
});

it('keeps what has come since the topic was loaded when it is drawn anew', () => {
  const counter = <FloatieCounter topicId="9" upvotes={3} />;
  const topics = [{ topic_id: '9', upvotes: 3 }] as Topic[];
  appStore.dispatch({ type: 'topic/LOAD_LATEST_TOPICS_COMPLETED', topics });
  const { unmount } = renderScreen(counter);
  receive(2, '9', true);
  screen.getByText('5');
  unmount();
  renderScreen(counter);
  screen.getByText('5');
});
