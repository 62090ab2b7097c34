import { createSelector } from 'reselect';
import { type Operation, type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { getDraftsByLeagueId } from '@/state/draft';
import {
  getAllLeagueTransactions,
  getLeague,
  getLeagueDraftPicks,
  getLeaguePlayoffBracket,
  getLeagueRosters,
  getMatchupLegs,
  getUsersInLeague,
} from '@/state/league';
import { getDraftPicks, getUser } from '@/state/mini';
import { sportInfo } from '@/state/sport_info';
import { Duration } from '@/utils/duration';
import { throttle } from '@/utils/time_windows';
import type { LazyField, LazyFields, MiniFields } from './context_builder';
import { podcasts, videos } from './topic_pages';

/** The league that is chosen in the mini's header, or else in the app. */
export const getMiniLeagueId = ({ mini, sharedNavParams }: RootState) =>
  mini.dropdownLeagueId ?? sharedNavParams.leagueId;

const selectUser = createSelector(
  (state: RootState) => state.auth.user,
  (user) => {
    if (!user) return undefined;
    const { avatar, display_name, user_id } = user;
    // The name that the user signs in with is the one that he shows.
    return { avatar, display_name, user_id, username: display_name };
  },
);

const selectLocation = createSelector(
  (state: RootState) => state.location.location?.state,
  (state: RootState) => state.location.location?.country,
  (state: RootState) => state.location.hasPermission,
  (state, country, hasPermission) => ({ state, country, hasPermission }),
);

const SELECTORS: { [Field in keyof MiniFields]-?: (state: RootState) => MiniFields[Field] } = {
  user: selectUser,
  league: (state) => state.league.leaguesMap[getMiniLeagueId(state) ?? ''],
  userLeagueList: (state) => state.league.sortedActiveLeagues,
  leaguesMap: (state) => state.league.leaguesMap,
  rostersInLeagueMap: (state) => state.league.rostersInLeagueMap,
  userMap: (state) => state.mini.userMap,
  matchupsInLeagueMap: (state) => state.league.matchupsInLeagueMap,
  usersInLeagueMap: (state) => state.league.usersInLeagueMap,
  playoffsInLeagueMap: (state) => state.league.playoffsInLeague,
  transactionsInLeagueMap: (state) => state.league.transactionsInLeague,
  transactionsMap: (state) => state.league.transactionsMap,
  sportInfoMap: (state) => state.sportInfo,
  draftsInLeagueMap: (state) => state.league.draftsInLeague,
  draftPickTradesInLeagueMap: (state) => state.league.draftPickTradesInLeague,
  draftPicksInDraftMap: (state) => state.mini.draftPicksInDraftMap,
  playersInSportMap: (state) => state.player.playerInfoMap,
  podcasts: podcasts.select,
  videos: videos.select,
  location: selectLocation,
};

const selectMiniFields = (state: RootState) =>
  Object.fromEntries(
    Object.entries(SELECTORS).map(([field, select]) => [field, select(state)]),
  ) as unknown as MiniFields;

/** Everything that minis are told. Each field stays the same until it changes. */
export const useMiniReduxSelector = () => useAppSelectorShallowEqual(selectMiniFields);

const TIMES = { cacheTime: Duration.minutes(5), staleTime: Duration.minutes(5) };

/** Of those who are asked for within this time, the first and the last are fetched. */
const USER_WINDOW = 100;

type Load = Operation<Promise<unknown>>;

/** Starts a load, unless the one under this key is under way or has only just ended. */
export type Ask = (key: string, load: Load) => void;

/** What the missing entries of each field are fetched with. One record has one such table. */
export function createLazyFields(ask: Ask): LazyFields {
  const fetching = (name: string, createLoad: (...path: string[]) => Load): LazyField => ({
    proxyFunction: (...path) => ask([name, ...path].join(), createLoad(...path)),
  });
  const askForUser = throttle(USER_WINDOW, (id: string) => ask(`user,${id}`, getUser(id, TIMES)));
  return {
    leaguesMap: fetching('league', (id) => getLeague(id, false)),
    rostersInLeagueMap: fetching('rosters', (id) => getLeagueRosters(id, false, TIMES)),
    userMap: { proxyFunction: askForUser },
    matchupsInLeagueMap: {
      proxyEntry: fetching('matchups', (id, round) =>
        getMatchupLegs(id, Number.parseInt(round, 10) || 0),
      ),
    },
    usersInLeagueMap: fetching('members', (id) => getUsersInLeague(id)),
    playoffsInLeagueMap: fetching('playoffs', (id) => getLeaguePlayoffBracket(id, TIMES)),
    transactionsInLeagueMap: fetching('transactions', (id) =>
      getAllLeagueTransactions(id, [], [], [], [], undefined, TIMES),
    ),
    sportInfoMap: fetching('sport', (sport) => sportInfo(sport, TIMES)),
    draftsInLeagueMap: fetching('drafts', (id) => getDraftsByLeagueId(id, TIMES)),
    draftPickTradesInLeagueMap: fetching('traded picks', (id) => getLeagueDraftPicks(id, TIMES)),
    draftPicksInDraftMap: fetching('picks', (id) => getDraftPicks(id, TIMES)),
    podcasts: fetching('podcasts', (page) => podcasts.load(Number(page))),
    videos: fetching('videos', (page) => videos.load(Number(page))),
  };
}
