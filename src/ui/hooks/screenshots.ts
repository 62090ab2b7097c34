import { type RefObject, useEffect } from 'react';
import { openGlobalFullModal } from '@/core/message_bus';
import { subscribeToScreenshots } from '@/platform/screenshots';
import type { CapturableView } from '@/platform/view_capture';

/** Takes a picture of a view and offers it for sharing. It fails as long as the view isn't there. */
export async function captureView(
  view: RefObject<CapturableView | null>,
  type: string,
  beforeOpening?: () => void,
  sport?: string,
): Promise<void> {
  const uri = await view.current?.capture();
  if (!uri) throw new Error('There is nothing to take a picture of');
  beforeOpening?.();
  openGlobalFullModal({ modal: 'screenshot', modalParams: { uri, type, sport } });
}

/** Offers a clean picture of the view for sharing whenever the user takes a screenshot. */
export function useScreenshot(
  view: RefObject<CapturableView | null>,
  type: string,
  beforeOpening?: () => void,
  sport?: string,
): void {
  useEffect(
    () =>
      subscribeToScreenshots(() => {
        // Nobody has asked for it, so a failure is none of the user's concern.
        captureView(view, type, beforeOpening, sport).catch(() => undefined);
      }),
    [view, type, beforeOpening, sport],
  );
}
