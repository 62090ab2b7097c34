import { createContext, type ReactNode, use, useState } from 'react';
import { tellRoom, useRoomEvents } from './room_events';
import { useRoom } from './room_place';

export interface CommishPick {
  pickNumber: number;
  /** Of the pick's column, counted from 0. */
  slotIndex: number;
}

const FilledPick = createContext<CommishPick | undefined>(undefined);

/** The pick that the commissioner fills in somebody's place, while one is being filled. */
export const useCommishPick = () => use(FilledPick);

export function CommishPickProvider({ children }: { children: ReactNode }) {
  const { draftId } = useRoom();
  const [pick, setPick] = useState<CommishPick>();
  useRoomEvents('draftboard', {
    allowCommishSetPlayer: ({ pickNumber, slot }) => {
      setPick({ pickNumber, slotIndex: slot });
      // The players to choose from are there.
      tellRoom({ type: 'draftboard_panel', action: 'default', draftId });
    },
    hideCommishSetPlayer: () => setPick(undefined),
  });
  return <FilledPick value={pick}>{children}</FilledPick>;
}
