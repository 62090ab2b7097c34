import type { Operation } from '@/core/store';
import { updateLeagueMascot } from '@/state/league';

/** Sends the user's first copy of a mascot. Of the built-in one nobody has a copy: it cheers when none is sent. */
export const setLeagueMascot =
  (
    leagueId: string,
    leg: number,
    typeId: string,
    mood?: string,
  ): Operation<ReturnType<ReturnType<typeof updateLeagueMascot>>> =>
  (dispatch, getState) => {
    const { items, itemsMap } = getState().iap;
    const itemId = items.find((id) => itemsMap[id]?.item_type_id === typeId);
    return dispatch(updateLeagueMascot(leagueId, leg, itemId, mood));
  };
