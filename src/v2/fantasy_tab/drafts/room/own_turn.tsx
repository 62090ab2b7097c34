import { createContext, type ReactNode, use, useDeferredValue, useState } from 'react';
import { isLeagueOfLegends } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { getDraftedPlayers, getIsOwnTurn } from '@/state/draft';
import { useIsSeen } from '@/ui/hooks';
import { useCommishPick } from './commish_pick';
import { useRoom } from './room_place';

const OwnTurn = createContext(false);
const ReadyToPick = createContext(false);
const GonePlayers = createContext<ReturnType<typeof getDraftedPlayers>>({});

/** Whether the user may pick now, or nominate. */
export const useIsOwnTurn = () => use(OwnTurn);

/**
 * Whether DRAFT takes somebody: in the user's turn, or for the pick that he fills as the commissioner, once
 * the lists of players have come to rest. Who has just moved up isn't meant.
 */
export const useIsReadyToPick = () => use(ReadyToPick);

/**
 * Who has left the lists of players. As the user's turn begins they stand still, or the finger that waits
 * for DRAFT would hit whoever moves up.
 */
export const useGonePlayers = () => use(GonePlayers);

export function OwnTurnProvider({ children }: { children: ReactNode }) {
  const { draftId, leagueId, ownerId, sport, type } = useRoom();
  const isOwnTurn = useAppSelector((state) => getIsOwnTurn(state, draftId, leagueId, ownerId));
  const drafted = useAppSelector((state) => getDraftedPlayers(state, draftId));
  const [gone, setGone] = useState(drafted);
  const ids = Object.keys(gone);
  // In League of Legends whoever shares his role goes with him.
  const goneByPick = isLeagueOfLegends(sport) ? 2 : 1;
  const standsStill =
    isOwnTurn &&
    type !== 'auction' &&
    // The pick before the turn. With more, a low panel might show nobody who can be drafted.
    Object.keys(drafted).length - ids.length <= goneByPick &&
    // The commissioner may have taken a pick back.
    ids.every((id) => id in drafted);
  if (!standsStill && gone !== drafted) setGone(drafted);
  // The lists are drawn a moment later, on a busy phone much later.
  const shown = useDeferredValue(ids.length);
  const isAtRest = useIsSeen(String(shown)) && shown === ids.length;
  const mayPick = !!useCommishPick() || isOwnTurn;
  return (
    <OwnTurn value={isOwnTurn}>
      <ReadyToPick value={mayPick && isAtRest}>
        <GonePlayers value={gone}>{children}</GonePlayers>
      </ReadyToPick>
    </OwnTurn>
  );
}
