/*
 * Presses the same player twice in quick succession on the tagging screen and checks what the
 * session's world holds in the end.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createTopic } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { pressFirst } from '@/test/user';
import { TagPlayerScreen } from './tag_player_screen';

const session = liveSession();

it('takes a tag back that is pressed again while it is on its way', async () => {
  const { topic } = await appStore.dispatch(createTopic(SEEDED.football, 'Who is it?'));
  const id = topic!.topic_id;
  renderScreen(<TagPlayerScreen channelId={SEEDED.football} sport="nfl" topicId={id} />);
  await screen.findAllByRole('checkbox');
  const heard = jest.spyOn(session.world, 'publish');
  // Nothing is awaited between the presses, so the second comes before the first is answered.
  for (const _press of [1, 2]) pressFirst(/./, 'checkbox');
  const told = () => heard.mock.calls.filter(([, event]) => event === 'topic_updated').length;
  // Both changes have to be heard first: the topic starts untagged, so an empty list alone would
  // prove nothing.
  await waitFor(() => expect(told()).toBe(2));
  expect(session.world.topics.get(id)?.player_tags).toEqual([]);
});
