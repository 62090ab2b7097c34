import { AnalyticsTracker } from '@/core/analytics';
import { showAlert } from '@/core/message_bus';
import type { Outcome } from '@/core/store';
import { navigateMain } from '@/navigation';
import { useSending } from '@/ui/hooks';

interface NewMockDraft {
  create: () => Promise<Outcome<'draft/NEW_DRAFT_COMPLETED'>>;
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
      request: async () => {
        const outcome = await create();
        if (outcome.errors || !outcome.draft) return { errors: outcome.errors ?? [] };
        const { draft_id: draftId, sport } = outcome.draft;
        onCreated?.();
        navigateMain('DraftboardScreen', { draftId, sport, title });
        AnalyticsTracker.trackEventName(event);
        if (callback) setTimeout(callback);
        return undefined;
      },
      onErrors: ([title = 'Unable to create the mock draft']) => showAlert({ title }),
    });
  return { start, isCreating: loading };
}
