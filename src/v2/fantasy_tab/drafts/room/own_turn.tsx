import { createContext, type ReactNode, use } from 'react';
import { useAppSelector } from '@/core/store';
import { getIsOwnTurn } from '@/state/draft';
import { useRoom } from './room_place';

const OwnTurn = createContext(false);

/** Whether the user may pick now, or nominate. */
export const useIsOwnTurn = () => use(OwnTurn);

export function OwnTurnProvider({ children }: { children: ReactNode }) {
  const { draftId, leagueId, ownerId } = useRoom();
  const isOwnTurn = useAppSelector((state) => getIsOwnTurn(state, draftId, leagueId, ownerId));
  return <OwnTurn value={isOwnTurn}>{children}</OwnTurn>;
}
