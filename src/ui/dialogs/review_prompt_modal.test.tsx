/*
 * Presses each way out of the review prompt, with the feature on or off, and checks three results:
 * that it closes once, whether the store's review was requested, and whether a refusal was
 * remembered. The close button differs from NO only in that last one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { requestStoreReview } from '@/platform/store_review';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { ReviewPromptModal } from './review_prompt_modal';

jest.mock('@/platform/store_review');

const demo = liveSession();

it.each([
  { button: 'YES', isOffered: false, reviews: 0, isDeclined: false },
  { button: 'YES', isOffered: true, reviews: 1, isDeclined: false },
  { button: 'Close', isOffered: true, reviews: 0, isDeclined: false },
  { button: 'NO', isOffered: true, reviews: 0, isDeclined: true },
])(
  'closes at $button; reviews offered: $isOffered',
  async ({ button, isOffered, reviews, isDeclined }) => {
    // The mock is shared by all rows, so its calls must be cleared before they are counted.
    jest.clearAllMocks();
    const features = isOffered ? { in_app_review_android: true, in_app_review_ios: true } : {};
    await demo.control('app_info', { enable_feature: features });
    // The flags reach the store only with this fetch, so it has to finish before the press.
    await appStore.dispatch(getAppInfo());
    const onClose = jest.fn();
    render(<ReviewPromptModal onClose={onClose} />, { wrapper });

    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(requestStoreReview).toHaveBeenCalledTimes(reviews);
    expect(!!appStore.getState().nativePopup.hasDismissedPromptReviewAndroid).toBe(isDeclined);
  },
);
