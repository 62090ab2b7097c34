import type { ReactNode } from 'react';
import { BoardViewProvider } from './board_view';
import { CommishPickProvider } from './commish_pick';
import { MakePickProvider } from './make_pick';
import { OwnTurnProvider } from './own_turn';
import { RoomPlaceProvider, type RoomProps } from './room_place';

/** What the views of a draft room share: see the hooks of this folder's `index.ts`. */
export function RoomProvider({
  children,
  ...room
}: RoomProps & { isReady: boolean; children: ReactNode }) {
  return (
    <RoomPlaceProvider {...room}>
      <CommishPickProvider>
        <OwnTurnProvider>
          <MakePickProvider>
            <BoardViewProvider>{children}</BoardViewProvider>
          </MakePickProvider>
        </OwnTurnProvider>
      </CommishPickProvider>
    </RoomPlaceProvider>
  );
}
