import type { Operation } from '@/core/store';
import { getAllLeagues, type League } from '@/state/league';

/** What came of it: a league, or the reasons why there is none. */
export interface Creation {
  league?: League;
  errors?: string[];
}

type Sending = Operation<Promise<Creation & { isLost?: boolean }>>;

/**
 * A league whose answer was lost may have been made all the same: the user's list, which has been
 * read again by then, tells. Otherwise the next press would make a second one.
 */
export const makeLeague =
  (send: Sending, isIt: (league: League) => boolean): Operation<Promise<Creation>> =>
  async (dispatch, getState) => {
    const known = getAllLeagues(getState()).map(({ league_id }) => league_id);
    const { league, errors, isLost } = await dispatch(send);
    const found =
      isLost &&
      getAllLeagues(getState()).find((one) => !known.includes(one.league_id) && isIt(one));
    const made = league ?? (found || undefined);
    return made ? { league: made } : { errors: errors ?? [] };
  };
