/*
 * Runs the edit screen against a live session: a topic is created through the store, changed on
 * the screen, and read back from the session's world.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createTopic } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { isWindowTaken } from '@/utils/occupations';
import { EditTopicScreen } from './edit_topic_screen';

const demo = liveSession();

it('offers a topic as it was typed, keeps the window while it is written, and saves its signs and links unharmed', async () => {
  const typed = 'Tom & @ben are <30: https://news.example/?a=1&b=2';
  const { topic } = await appStore.dispatch(createTopic(SEEDED.football, typed));
  const { topic_id: id, title } = topic!;
  renderScreen(<EditTopicScreen topic={topic!} />);
  expect(screen.getByDisplayValue(typed)).toBeOnTheScreen();
  typeInto('Topic title', `Yes, ${typed}`);
  await waitFor(() => expect(isWindowTaken()).toBe(true));
  press('Save');
  // Compares with the title that creation returned, not with `typed`. A save that altered the
  // signs or brackets of the stored form would fail here.
  await waitFor(() => expect(demo.world.topics.get(id)?.title).toBe(`Yes, ${title}`));
});
