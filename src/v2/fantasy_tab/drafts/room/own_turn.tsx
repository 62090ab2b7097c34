import { createContext, type ReactNode, use, useDeferredValue } from 'react';
import { useAppSelector } from '@/core/store';
import { getDraftedBeforeTurn, getDraftedPlayers, getIsOwnTurn } from '@/state/draft';
import { useIsSeen } from '@/ui/hooks';
import { useRoom } from './room_place';

const OwnTurn = createContext(false);
const ReadyToPick = createContext(false);

/** Whether the user may pick now, or nominate. */
export const useIsOwnTurn = () => use(OwnTurn);

/** The same once the lists of players have come to rest: who has just moved up isn't meant. */
export const useIsReadyToPick = () => use(ReadyToPick);

/**
 * Who has left the lists of players. In the user's turn they stand still, or the finger that waits for
 * DRAFT, or presses it once more, would hit whoever moves up.
 */
export function useGonePlayers() {
  const { draftId, ownerId, type } = useRoom();
  const standsStill = useIsOwnTurn() && type !== 'auction';
  return useAppSelector((state) =>
    standsStill ? getDraftedBeforeTurn(state, draftId, ownerId) : getDraftedPlayers(state, draftId),
  );
}

function ReadyToPickProvider({ children }: { children: ReactNode }) {
  const isOwnTurn = useIsOwnTurn();
  // The lists, too, follow a moment later.
  const count = useDeferredValue(Object.keys(useGonePlayers()).length);
  const isSeen = useIsSeen(String(count));
  return <ReadyToPick value={isOwnTurn && isSeen}>{children}</ReadyToPick>;
}

export function OwnTurnProvider({ children }: { children: ReactNode }) {
  const { draftId, leagueId, ownerId } = useRoom();
  const isOwnTurn = useAppSelector((state) => getIsOwnTurn(state, draftId, leagueId, ownerId));
  return (
    <OwnTurn value={isOwnTurn}>
      <ReadyToPickProvider>{children}</ReadyToPickProvider>
    </OwnTurn>
  );
}
