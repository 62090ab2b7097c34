import '@/test/whole_store';
import { render, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onFloatieReceived } from '@/state/floaties';
import { setAppState } from '@/state/native_ui';
import type { Topic } from '@/state/topic';
import { wrapper } from '@/test/wrapper';
import { Icon } from '@/ui/icons';
import { TopicFooter } from './topic_footer';

const { dispatch } = appStore;
const nothing = () => undefined;

it('shows a cheer that was given in the topic’s chat', async () => {
  const topic = { topic_id: '1', channel_id: '2', num_messages: 3 } as Topic;
  const presses = { onLongPress: nothing, onPressCheer: nothing, onPressMessages: nothing };
  render(<TopicFooter isUnread={false} topic={topic} {...presses} />, { wrapper });
  const icons = () => screen.UNSAFE_getAllByType(Icon).map(({ props }) => props.name);
  expect(icons()).toContain('beer-outline');
  const floatie = { userId: '3', displayName: 'ada', floatieUrl: '', parentId: '1' };
  dispatch(onFloatieReceived({ ...floatie, parentType: 'topic', channelId: '2' }, true));
  dispatch(setAppState('active'));
  await waitFor(() => expect(icons()).toContain('beer'));
});
