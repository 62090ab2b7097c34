import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { getDraftedPlayers, getDraftQueue, updateDraftQueue } from '@/state/draft';
import { useAppState } from '@/ui/hooks';
import { useRoom, useRoomEvents } from '../room';
import { DraftQueue, type QueueChange } from './draft_queue';

const Shared = createContext<DraftQueue | undefined>(undefined);

function useQueue(): DraftQueue {
  const queue = use(Shared);
  if (!queue) throw new Error('This view stands in no draft panel.');
  return queue;
}

/** The players whom the user wants, in order; also those who are drafted by now. */
export function useQueuedIds(): readonly string[] {
  const queue = useQueue();
  return useSyncExternalStore(queue.subscribe, queue.getIds, queue.getIds);
}

export function useIsQueued(playerId: string): boolean {
  const queue = useQueue();
  const isQueued = () => queue.ids.includes(playerId);
  return useSyncExternalStore(queue.subscribe, isQueued, isQueued);
}

/** Keeps the user's queue, and makes the changes that the room's views ask for. */
export function QueueProvider({ children }: { children: ReactNode }) {
  const { draftId, isReady } = useRoom();
  const store = useAppStore();
  const { dispatch } = store;
  const [queue] = useState(
    () =>
      new DraftQueue({
        load: async () => {
          const answer = await dispatch(getDraftQueue(draftId));
          return answer.errors ? undefined : answer.draftQueue;
        },
        save: async (ids) => {
          const answer = await dispatch(updateDraftQueue(draftId, ids));
          return answer.errors ? undefined : answer.draftQueue;
        },
      }),
  );
  // Also after a while in the background, where no change of another device is heard.
  const isInFront = useAppState() !== 'background';
  useEffect(() => {
    if (isReady && isInFront) queue.load();
  }, [isReady, isInFront, queue]);
  useEffect(() => {
    // A browser's page that closes is gone before it is drawn again.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') queue.sendAtOnce();
    });
    return () => {
      subscription.remove();
      queue.sendAtOnce();
    };
  }, [queue]);

  const change = async (kind: QueueChange, playerId: string, playerName?: string) => {
    const drafted = getDraftedPlayers(store.getState(), draftId);
    const isSaved = await queue.change(kind, playerId, (id) => id in drafted);
    const texts = KEYS.queue;
    if (!isSaved) showToast({ icon: 'error', text: localize(texts.saveError) });
    else if (kind === 'add' && playerName) {
      showToast({ icon: 'success', text: localize(texts.add, { playerName }) });
    } else if (kind === 'remove') {
      const text = playerName ? localize(texts.remove, { playerName }) : localize(texts.update);
      showToast({ icon: 'success', text });
    }
  };
  useRoomEvents('draft_queue', {
    add: ({ playerId, playerName }) => change('add', playerId, playerName),
    remove: ({ playerId, playerName }) => change('remove', playerId, playerName),
    moveUp: ({ playerId }) => change('moveUp', playerId),
    moveDown: ({ playerId }) => change('moveDown', playerId),
    update: ({ playerIds }) => queue.take(playerIds),
    reload: () => isReady && queue.load(),
  });
  return <Shared value={queue}>{children}</Shared>;
}
