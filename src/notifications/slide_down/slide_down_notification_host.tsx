import { useState, useSyncExternalStore } from 'react';
import type { SlideDownRequest } from '@/state/native_ui';
import { useMessageBus } from '@/ui/hooks';
import { followOccupations, getLeavingQuestion } from '@/utils/occupations';
import { NOTICE_KINDS } from './notice_kinds';
import { canShow, NoticePanel } from './notice_panel';

interface Turn {
  id: number;
  request: SlideDownRequest;
  isClosing?: boolean;
}

/** The one in sight slides away; those behind it never come. */
const withdraw = (turns: readonly Turn[], leagueId: string) =>
  turns.flatMap((turn, place) => {
    const { payload } = turn.request;
    if (!payload || !('leagueId' in payload) || payload.leagueId !== leagueId) return turn;
    return place === 0 ? { ...turn, isClosing: true } : [];
  });

/** Until it has been seen, each page may raise it anew. */
const isWaiting = (turns: readonly Turn[], { notificationType, payload }: SlideDownRequest) =>
  !payload && turns.some(({ request }) => request.notificationType === notificationType);

const readDraftId = ({ payload }: SlideDownRequest) =>
  payload && 'draftId' in payload ? payload.draftId : undefined;

/** One that was in sight comes again after an urgent one, unless that tells what has become of the same draft. */
function enqueue(turns: readonly Turn[], turn: Turn) {
  const { request } = turn;
  if (isWaiting(turns, request)) return turns;
  if (!NOTICE_KINDS[request.notificationType].isUrgent) return [...turns, turn];
  return [turn, ...turns.filter((held) => readDraftId(held.request) !== readDraftId(request))];
}

/** Slides the notices that the bus carries down from the top of the window, one after the other. */
export function SlideDownNotificationHost() {
  const [queue, setQueue] = useState<readonly Turn[]>([]);
  // Many lead elsewhere at one press, and none is worth a payment.
  const isHeld = !!useSyncExternalStore(followOccupations, getLeavingQuestion);

  /** A notice that closes itself late must not close the next one. */
  const close = (id?: number) =>
    setQueue((turns) =>
      turns.map((turn) => (turn.id === (id ?? turns[0].id) ? { ...turn, isClosing: true } : turn)),
    );

  useMessageBus((stream) => {
    let count = 0;
    return stream
      .filter(({ type }) => type === 'slide_down_notification_handler')
      .subscribe(({ action, data: request, leagueId }) => {
        if (action === 'close') close();
        if (action === 'withdraw') setQueue((turns) => withdraw(turns, leagueId));
        if (action !== 'open' || !canShow(request)) return;
        count += 1;
        const turn = { id: count, request };
        setQueue((turns) => enqueue(turns, turn));
      });
  }, []);

  const [current] = queue;
  if (!current || isHeld) return null;
  return (
    <NoticePanel
      isClosing={!!current.isClosing}
      key={current.id}
      onClose={() => close(current.id)}
      onClosed={() => setQueue((turns) => turns.filter(({ id }) => id !== current.id))}
      request={current.request}
    />
  );
}
