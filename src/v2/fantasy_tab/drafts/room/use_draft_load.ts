import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { followDraft, selectDraft } from '@/state/draft';
import { useAppState, useHasShown, useOnReturn } from '@/ui/hooks';
import { loadBoard, loadRoom } from './load_room';
import { tellRoom } from './room_events';
import type { RoomProps } from './room_place';
import { useRoomSounds } from './use_room_sounds';

/** An own pick's answer comes a moment before the event. */
const USUAL_DELAY = 500;

/** One load at a time; whoever asks during it gets one more after it. */
function oneAtATime(load: () => Promise<void>) {
  let isRunning = false;
  let isWanted = false;
  return async () => {
    isWanted = true;
    if (isRunning) return;
    isRunning = true;
    while (isWanted) {
      isWanted = false;
      await load();
    }
    isRunning = false;
  };
}

/**
 * Keeps the draft as the server has it: live while the app is in front, and loaded when the room
 * opens or is returned to, whenever its topic is joined (also after a break), and when a pick was
 * missed.
 */
export function useDraftLoad({ draftId, sport }: RoomProps) {
  const dispatch = useAppDispatch();
  const hasShown = useHasShown();
  const isInFront = useAppState() !== 'background';
  const playSound = useRoomSounds({ draftId, sport });
  const [state, setState] = useState({ isReady: false, hasFailed: false });
  const [load] = useState(() =>
    oneAtATime(async () => {
      const failure = await dispatch(loadRoom({ draftId, sport }));
      setState(({ isReady }) => ({
        isReady: isReady || !failure?.errors,
        hasFailed: Boolean(failure?.errors),
      }));
    }),
  );

  useEffect(() => {
    if (hasShown) load();
  }, [hasShown, load]);

  useEffect(() => {
    if (!hasShown || !isInFront) return;
    const onJoined = () => {
      load();
      tellRoom({ type: 'draft_queue', action: 'reload', draftId });
    };
    return dispatch(followDraft(draftId, { onJoined, onChange: playSound }));
  }, [dispatch, draftId, hasShown, isInFront, load, playSound]);

  useMissedPicks({ draftId, sport });
  useOnReturn((kind) => {
    if (kind === 'focus' && state.isReady) load();
  });

  const retry = () => {
    setState({ isReady: false, hasFailed: false });
    load();
  };
  return { ...state, retry };
}

/** The latest pick that was heard is the one before the current: if not, some were missed. */
function useMissedPicks(room: RoomProps) {
  const dispatch = useAppDispatch();
  const [load] = useState(() => oneAtATime(async () => void (await dispatch(loadBoard(room)))));
  const heard = useAppSelector(
    (state) => selectDraft(state, room.draftId)?.latestSocketPickNumber ?? 0,
  );
  const current = useAppSelector((state) => selectDraft(state, room.draftId)?.currentPickNumber);

  useEffect(() => {
    if (!heard || !current || heard === current - 1) return;
    const timer = setTimeout(load, heard > current ? 0 : USUAL_DELAY);
    return () => clearTimeout(timer);
  }, [current, heard, load]);
}
