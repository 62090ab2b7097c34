import { type RefObject, useEffect } from 'react';
import { openGlobalFullModal } from '@/core/message_bus';
import { subscribeToScreenshots } from '@/platform/screenshots';

// No feature declares this layer yet; the one that does takes the place of these lines.
declare module '@/core/message_bus/modals' {
  interface FullModals {
    screenshot: { uri: string; type: string };
  }
}

/** A view that can draw itself into a picture file and tells the file's address. */
export interface CapturableView {
  capture: () => Promise<string | undefined>;
}

/** Takes a picture of a view and offers it for sharing. */
export async function captureView(
  view: RefObject<CapturableView | null>,
  type: string,
  beforeOpening?: () => void,
): Promise<void> {
  const uri = await view.current?.capture();
  if (!uri) return;
  beforeOpening?.();
  openGlobalFullModal({ modal: 'screenshot', modalParams: { uri, type } });
}

/** Offers a clean picture of the view for sharing whenever the user takes a screenshot. */
export function useScreenshot(
  view: RefObject<CapturableView | null>,
  type: string,
  beforeOpening?: () => void,
): void {
  useEffect(
    () => subscribeToScreenshots(() => captureView(view, type, beforeOpening)),
    [view, type, beforeOpening],
  );
}
