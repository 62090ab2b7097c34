import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  beginPreferences,
  flattenCustomTagList,
  getGameKey,
  type MatchmakingGame,
  type MatchmakingPreferences,
} from '@/rules/matchmaking';
import {
  filterLobbySearchResults,
  getLobbySearchResults,
  getUserMatchmakingPreferences,
  searchMatchmakingLeagues,
  setUserMatchmakingPreferences,
} from '@/state/matchmaking';
import { getAllRequests } from '@/state/request';
import { useLocalCopy } from '@/ui/hooks';

/** Alike for two records that find the same lobbies. */
const describeSearch = (wishes: MatchmakingPreferences) =>
  JSON.stringify([
    wishes.tags,
    flattenCustomTagList(wishes.custom_tags),
    wishes.commitment_low,
    wishes.commitment_high,
  ]);

/** The lobbies of one game that fit what the user looks for, a page at a time. */
export function useLobbySearch(game: MatchmakingGame) {
  const dispatch = useAppDispatch();
  const key = getGameKey(game);
  const preferences = useAppSelector(({ matchmaking }) => matchmaking.userPreferencesMap[key]);
  const targetPage = useAppSelector(({ matchmaking }) => matchmaking.lobbySearchResultsTargetPage);
  // The results of another game's search may still be held.
  const lobbies = useAppSelector(getLobbySearchResults).filter((one) => getGameKey(one) === key);
  const [filters, setFilters] = useLocalCopy(
    beginPreferences(game, preferences),
    preferences ?? key,
  );
  const [isPrepared, setIsPrepared] = useState(false);
  const [isSearching, setIsSearching] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef({ turn: 0, wanted: '' });

  const search = async (wishes: MatchmakingPreferences, page: number) => {
    const turn = latest.current.turn + 1;
    latest.current = { turn, wanted: describeSearch(wishes) };
    const isLatest = () => turn === latest.current.turn;
    const ask = (at: number) => dispatch(searchMatchmakingLeagues(wishes, at, undefined, isLatest));
    setIsSearching(true);
    let answer = await ask(page);
    // Nothing new on this page, but perhaps on the first.
    if (isLatest() && filterLobbySearchResults(answer.lobbies ?? []).length === 0) {
      answer = await ask(0);
    }
    if (!isLatest()) return;
    setHasFailed(!!answer.errors);
    setIsSearching(false);
  };

  const prepare = useEffectEvent(async () => {
    await Promise.all([dispatch(getUserMatchmakingPreferences()), dispatch(getAllRequests())]);
    setIsPrepared(true);
  });
  useEffect(() => {
    prepare();
  }, []);

  // What the user looks for may also be changed on a page of its own.
  const wanted = describeSearch(filters);
  const follow = useEffectEvent(() => {
    if (wanted !== latest.current.wanted) search(filters, 0);
  });
  useEffect(() => {
    if (isPrepared && wanted) follow();
  }, [isPrepared, wanted]);

  /** They are kept, since leagues that look for members go by them too. */
  const changeFilters = (changes: Partial<MatchmakingPreferences>) => {
    const wishes = { ...filters, ...changes, is_open: preferences?.is_open ?? false };
    setFilters(wishes);
    dispatch(setUserMatchmakingPreferences(wishes));
  };

  return {
    filters,
    lobbies,
    isSearching,
    hasFailed: hasFailed && lobbies.length === 0,
    changeFilters,
    searchOn: () => search(filters, targetPage),
  };
}
