import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { makeAfterLoss } from '@/state/make_after_loss';
import { getAllLeagues } from '../selectors/league_list';
import type { League } from '../types';
import { reloadLeagueList } from './reloads';

/** What came of it: a league, or the reasons why there is none. */
export interface Creation {
  league?: League;
  errors?: string[];
}

/** A try whose answer was lost. It also counts for whoever leaves the form and comes back. */
let unsettled: { userId?: string; known: readonly string[] } | undefined;

/**
 * Every new league of the user's own. One whose answer was lost may have been made all the same:
 * the list of leagues tells, before a second one is asked for.
 */
export const makeLeague =
  (
    send: Operation<Promise<Partial<Failure> & { league?: League }>>,
    isIt: (league: League) => boolean,
  ): Operation<Promise<Creation>> =>
  async (dispatch, getState) => {
    const userId = getState().auth.user?.user_id;
    const lost = unsettled?.userId === userId ? unsettled : undefined;
    const known = lost?.known ?? getAllLeagues(getState()).map(({ league_id }) => league_id);
    let league: League | undefined;
    const { errors, isLost } = await dispatch(
      makeAfterLoss({
        isAfterLoss: !!lost,
        reload: reloadLeagueList(),
        isMade() {
          league = getAllLeagues(getState()).find(
            (one) => !known.includes(one.league_id) && isIt(one),
          );
          return !!league;
        },
        async make() {
          const made = await dispatch(send);
          league = made.league;
          return made;
        },
      }),
    );
    unsettled = isLost ? { userId, known } : undefined;
    return league ? { league } : { errors: errors ?? [] };
  };
