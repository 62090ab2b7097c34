/*
 * Waits on the message bus for something to share and shows the share sheet for it. A message must
 * carry a known share type to pass. It then becomes one `Opening`, from which the modal takes its
 * height, key and content.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { lazyScreen } from '@/navigation';
import { SHARE_TYPE } from '@/state/share';
import { useMessageBus } from '@/ui/hooks';
import { SwipeModal } from '@/ui/sheets';
import type { ShareRequest } from '../share_request';

const HEIGHT = 264;
/**
 * With the outside targets the sheet is 264 + 140 = 404 high, without them 264, each plus the safe
 * area.
 */
const OUTSIDE_TARGETS_HEIGHT = 140;

const ShareSheet = lazyScreen(() => import('./share_sheet'), 'ShareSheet');

interface Opening {
  request: ShareRequest;
  hideExternal?: boolean;
  isOpen: boolean;
  /** Goes up when the closed sheet opens: the choice of leagues then starts anew. */
  count: number;
}

/** The share sheet, mounted once above all screens. `openShareModal` opens it. */
export function ShareModal() {
  const safeAreaBottom = useAppSelector((state) => state.device.safeAreaBottom);
  // `count` serves as the modal's key. The first message makes it 1, and another while the sheet
  // is open leaves it at 1, so the ticks survive. After a close the next one makes it 2, and the
  // new key mounts the sheet afresh.
  const [opening, setOpening] = useState<Opening>();
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === 'share_modal' && action === 'share')
        .filter(({ shareType }) => Object.values(SHARE_TYPE).includes(shareType))
        .subscribe(({ shareType, shareData, shareParams, hideExternal }) =>
          setOpening((last) => ({
            request: { shareType, shareData, shareParams },
            hideExternal,
            isOpen: true,
            count: (last?.count ?? 0) + (last?.isOpen ? 0 : 1),
          })),
        ),
    [],
  );
  if (!opening) return null;

  const { request, hideExternal } = opening;
  // Only `isOpen` changes, so the closed sheet keeps its request and `count` has a number to go on
  // from.
  const close = () => setOpening((last) => last && { ...last, isOpen: false });
  return (
    <SwipeModal
      height={HEIGHT + safeAreaBottom + (hideExternal ? 0 : OUTSIDE_TARGETS_HEIGHT)}
      isBottomAlign
      key={opening.count}
      label="Share"
      onClose={close}
      visible={opening.isOpen}
    >
      <ShareSheet hideExternal={hideExternal} onClose={close} request={request} />
    </SwipeModal>
  );
}
