import { type RefObject, useEffect } from 'react';
import { openGlobalFullModal } from '@/core/message_bus';
import { subscribeToScreenshots } from '@/platform/screenshots';
import type { CapturableView } from '@/platform/view_capture';

/** Takes a picture of a view and offers it for sharing. */
export async function captureView(
  view: RefObject<CapturableView | null>,
  type: string,
  beforeOpening?: () => void,
  sport?: string,
): Promise<void> {
  const uri = await view.current?.capture();
  if (!uri) return;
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
    () => subscribeToScreenshots(() => captureView(view, type, beforeOpening, sport)),
    [view, type, beforeOpening, sport],
  );
}
