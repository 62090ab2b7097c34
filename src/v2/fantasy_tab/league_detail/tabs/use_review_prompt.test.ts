/*
 * Checks at which visits useReviewPrompt asks for a store review. Each visit mounts the hook
 * afresh, while the counter lives in the app's store and so carries on from one visit to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { requestStoreReview, STORE_REVIEW_FEATURE } from '@/platform/store_review';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { useReviewPrompt } from './use_review_prompt';

jest.mock('@/platform/store_review');

const demo = liveSession();
const request = jest.mocked(requestStoreReview);

/** For each of so many visits, whether the store was asked. */
async function visit(times: number) {
  const asked = [];
  while (asked.length < times) {
    // Forgets the calls of the last visit but keeps the queued answers, which mockReset would
    // drop.
    request.mockClear();
    const { unmount } = renderHook(useReviewPrompt, { wrapper });
    // The hook acts in a timeout of 0, so this later timer lets it run before the unmount.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    unmount();
    asked.push(request.mock.calls.length > 0);
  }
  return asked;
}

it('asks at the fourth visit since the server allowed it, until the store has shown its dialog', async () => {
  // These five visits must leave the counter at 0, or the fourth visit below would come too early.
  expect(await visit(5)).not.toContain(true);

  await demo.control('app_info', { enable_feature: { [STORE_REVIEW_FEATURE]: true } });
  await appStore.dispatch(getAppInfo());
  // Visits one to three raise the counter to 3. The fourth asks and gets false, so the counter
  // stays; the fifth asks again, gets true and makes it 4, which silences the sixth.
  request.mockResolvedValueOnce(false).mockResolvedValue(true);
  expect(await visit(6)).toEqual([false, false, false, true, true, false]);
});
