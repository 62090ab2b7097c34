import { useAppSelector } from '@/core/store';
import { getDraftedPlayers } from '@/state/draft';
import { type DraftPanelPlayer, usePool } from '../panel';
import { useRoom } from '../room';
import { useQueuedIds } from './queue_provider';

/** The players whom the user wants next, without those who are gone. */
export function useQueuedPlayers(): DraftPanelPlayer[] {
  const { draftId } = useRoom();
  const { players } = usePool();
  const drafted = useAppSelector((state) => getDraftedPlayers(state, draftId));
  return useQueuedIds().flatMap((id) => (id in drafted ? [] : (players[id] ?? [])));
}
