import { createContext, type ReactNode, use, useState } from 'react';
import { alertReason, showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { draftPlayer, selectDraft } from '@/state/draft';
import { useSending } from '@/ui/hooks';
import { useCommishPick } from './commish_pick';
import { tellRoom } from './room_events';
import { useRoom } from './room_place';
import { unlessPassed } from './unless_passed';

const TOO_LATE = 'This pick was made before yours arrived.';

interface MakePick {
  /** The player whose pick is on its way: no other can be picked until it is through. */
  pendingId?: string;
  pick: (playerId: string) => void;
}

const Picking = createContext<MakePick>({ pick: () => undefined });

/** Drafts a player: for the pick on the clock, or for the one that the commissioner fills. */
export const useMakePick = () => use(Picking);

export function MakePickProvider({ children }: { children: ReactNode }) {
  const { draftId, sport } = useRoom();
  const commishPick = useCommishPick();
  const store = useAppStore();
  const { send } = useSending();
  const [pendingId, setPendingId] = useState<string>();
  const readDraft = () => selectDraft(store.getState(), draftId);

  const pick = (playerId: string) => {
    const pickNumber = commishPick?.pickNumber || readDraft()?.currentPickNumber;
    if (!pickNumber) return;
    send({
      request: async () => {
        setPendingId(playerId);
        const readPicked = () => readDraft()?.draftPicks?.[pickNumber - 1]?.player_id;
        const answer = store.dispatch(draftPlayer(sport, draftId, pickNumber, playerId));
        const outcome = await unlessPassed(store, answer, () => !!readPicked());
        setPendingId(undefined);
        const picked = readPicked();
        if (!picked) return outcome;
        if (picked !== playerId) showToast({ icon: 'error', text: TOO_LATE });
      },
      onSuccess: () => {
        if (commishPick) tellRoom({ type: 'draftboard', action: 'hideCommishSetPlayer', draftId });
      },
      onErrors: alertReason,
    });
  };
  return <Picking value={{ pendingId, pick }}>{children}</Picking>;
}
