import type { Operation } from '@/core/store';
import { type Made, makeOnce } from '@/state/make_once';
import { getAllLeagues } from '../selectors/league_list';
import type { League } from '../types';
import { reloadLeagueList } from './reloads';

/** What came of it: a league, or the reasons why there is none. */
export type Creation = Made<{ league: League }>;

interface Founding {
  name: string;
  details?: string;
  question: string;
  isIt: (league: League) => boolean;
  send: Operation<Promise<Creation>>;
}

/** Every new league of the user's own. It is founded once for one wish. */
export const makeLeague =
  ({ isIt, send, ...founding }: Founding): Operation<Promise<Creation>> =>
  (dispatch, getState) =>
    dispatch(
      makeOnce({
        ...founding,
        makes: 'league',
        id: 'league_id',
        list: () => getAllLeagues(getState()).filter(isIt),
        reload: reloadLeagueList(),
        make: () => dispatch(send),
      }),
    );
