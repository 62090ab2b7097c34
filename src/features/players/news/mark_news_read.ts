import type { Operation } from '@/core/store';
import { setPlayerNewsLastRead } from '@/state/native_popup';

/** Turns the players' news marks grey, until there is something newer about them. */
export const markNewsRead =
  (sport: string, playerIds: readonly string[]): Operation<void> =>
  (dispatch, getState) => {
    const marks = getState().player.playerNewsUpdated[sport];
    if (marks && playerIds.length > 0) dispatch(setPlayerNewsLastRead(sport, playerIds, marks));
  };
