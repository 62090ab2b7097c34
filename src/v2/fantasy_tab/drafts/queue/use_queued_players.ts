import { type DraftPanelPlayer, usePool } from '../panel';
import { useGonePlayers } from '../room';
import { useQueuedIds } from './queue_provider';

/** The players whom the user wants next, without those who are gone. */
export function useQueuedPlayers(): DraftPanelPlayer[] {
  const { players } = usePool();
  const gone = useGonePlayers();
  return useQueuedIds().flatMap((id) => (id in gone ? [] : (players[id] ?? [])));
}
