/*
 * Drives the draft hook against a live session, without a screen. The first test covers a post
 * with a video, sent to its end or taken away midway; the second a post whose answer is lost and
 * which must not be made twice.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { createTopic } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { useTopicDraft } from './use_topic_draft';

// Node's forms take only blobs.
jest.mock('@/platform/upload_file', () => ({
  // Wraps the uri's own text, so no file has to exist.
  openForUpload: async ({ uri, type }: Record<string, string>) => new Blob([uri], { type }),
}));

const demo = liveSession();

it.each([false, true])(
  'posts with a video, unless that is taken away while it is sent: %s',
  async (isRemoved) => {
    const outcomes = { onPosted: jest.fn(), onFailed: jest.fn() };
    const { result } = renderHook(() => useTopicDraft(SEEDED.football, {}, outcomes), { wrapper });
    const clip = { uri: 'clip', mimeType: 'video/mp4', width: 640, height: 360 };
    act(() => {
      result.current.write('Look at that catch');
      result.current.setMedia(clip);
    });
    // The promise is kept, not awaited, so that the video can be removed while the post is still
    // under way.
    let posted = Promise.resolve();
    act(() => {
      posted = result.current.post();
    });
    if (isRemoved) act(() => result.current.removeMedia?.());
    await act(() => posted);
    expect(outcomes.onPosted).toHaveBeenCalledTimes(isRemoved ? 0 : 1);
    const titles = [...demo.world.topics.values()].map(({ title }) => title);
    // Looks at the stored topics too, since silence from `onPosted` alone wouldn't show that
    // nothing was created.
    expect(titles.includes('Look at that catch')).toBe(!isRemoved);
  },
);

it('counts a topic as posted once the channel shows it, though its answer was lost', async () => {
  const words = 'Snow is coming';
  await appStore.dispatch(createTopic(SEEDED.football, words));
  const outcomes = { onPosted: jest.fn(), onFailed: jest.fn() };
  const { result } = renderHook(() => useTopicDraft(SEEDED.football, {}, outcomes), { wrapper });
  act(() => result.current.write(words));

  // The same words of before are no proof.
  await demo.control('refuse', { operation: 'create_topic' });
  // The topic from the start bears the same title and author. Counting it as this post would call
  // `onPosted` here.
  await act(() => result.current.post());
  expect(outcomes.onPosted).not.toHaveBeenCalled();

  await demo.control('lose', { operation: 'create_topic' });
  await act(() => result.current.post());
  await waitFor(() => expect(outcomes.onPosted).toHaveBeenCalled());
  const posted = [...demo.world.topics.values()].filter(({ title }) => title === words);
  // One from the start and one from the try whose answer was lost. The refused try adds none, and
  // a third would mean that the lost one was posted again.
  expect(posted).toHaveLength(2);
});
