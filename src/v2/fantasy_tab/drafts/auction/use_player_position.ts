import { useAppSelector } from '@/core/store';
import { useRoom } from '../room';

export function usePlayerPosition(playerId: string): string {
  const { sport } = useRoom();
  return useAppSelector(({ player }) => player.playerInfoMap[sport]?.[playerId]?.position ?? '');
}
