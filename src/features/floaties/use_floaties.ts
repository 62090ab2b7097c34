import type { Floatie } from '@/state/floaties';
import { useMessageBus, useSyncedRef } from '@/ui/hooks';
import { gather } from '@/utils/time_windows';

const WINDOW = 300;
const MOST_PER_WINDOW = 10;

/**
 * Hears the floaties of a topic, or without one of all: the user's own at once, and the others'
 * a few at a time, so that a shower of them can't keep the screen busy.
 */
export function useFloaties(topicId: string | undefined, onFloaties: (some: Floatie[]) => void) {
  const latestRef = useSyncedRef(onFloaties);
  useMessageBus(
    (stream) => {
      const hearOther = gather<Floatie>(
        WINDOW,
        (all) => latestRef.current(all.slice(0, MOST_PER_WINDOW)),
        { isFixed: true },
      );
      const subscription = stream
        .filter(({ type, action }) => type === 'floatie' && action === 'new')
        .subscribe(({ data, isSelf }) => {
          if (topicId && data.parentId !== topicId && data.topicId !== topicId) return;
          if (isSelf) latestRef.current([data]);
          else hearOther(data);
        });
      return {
        dispose() {
          subscription.dispose();
          hearOther.cancel();
        },
      };
    },
    [topicId],
  );
}
