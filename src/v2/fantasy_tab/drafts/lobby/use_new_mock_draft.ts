import { AnalyticsTracker } from '@/core/analytics';
import { showAlert } from '@/core/message_bus';
import { navigateMain } from '@/navigation';
import type { Draft } from '@/state/draft';
import type { Made } from '@/state/make_once';
import { useSending } from '@/ui/hooks';

interface NewMockDraft {
  create: () => Promise<Made<{ draft: Draft }>>;
  /** The board's, until the draft has a name. */
  title?: string;
  /** For analytics. */
  event: string;
  /** Right before the board opens. */
  onCreated?: () => void;
  /** Handed over by whoever opened the lobby. */
  callback?: () => void;
}

/** Creates one mock draft at a time, and opens its board. */
export function useNewMockDraft() {
  const { send, loading } = useSending();
  const start = ({ create, title, event, onCreated, callback }: NewMockDraft) =>
    send({
      request: create,
      onSuccess({ draft }, isHere) {
        AnalyticsTracker.trackEventName(event);
        if (!draft || !isHere) return;
        const { draft_id: draftId, sport } = draft;
        onCreated?.();
        navigateMain('DraftboardScreen', { draftId, sport, title });
        if (callback) setTimeout(callback);
      },
      news: 'Your draft has been created',
      onErrors: ([title = 'Unable to create the mock draft']) => showAlert({ title }),
    });
  return { start, isCreating: loading };
}
