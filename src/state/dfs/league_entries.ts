/*
 * Works out which members of a league have picked a line, a player or a game, and whether an entry
 * can be copied. indexUsers makes the memoised selectors: each walks the league's entries leg by
 * leg, asks its own function for a key and gathers the members under it. The indexes differ only
 * in that key. The other selectors tell squads from other leagues and decide what is visible. All
 * of them only read the root state.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import {
  getLegGameId,
  getLegPlayerId,
  isCopyable,
  PARLAY_TYPES,
  type Parlay,
  type ParlayLeg,
  readCopyingUsers,
} from '@/rules/picks';
import { getUserPreferencesItem, isDisableDfs, isFeatureEnabled } from '@/state/preference';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import type { LeagueUser } from '../league/types';

/** A member with those of his entries that hold some line. */
export interface ParlayUser {
  user: LeagueUser;
  parlays: ReadonlySet<string>;
}

/**
 * Key of the leg → user id → the member and the ids of his entries.
 */
type UsersByKey = ById<ById<ParlayUser>>;

interface LeagueGame {
  leagueId: string;
  gameId?: string;
}

/**
 * Ids whose entry isn't in parlaysMap are dropped: [a, b] with only a loaded gives [a]. flatMap
 * makes a new array on each call, and createSelector compares its inputs by reference, so the
 * result has to pass through sameList.
 */
const getParlaysInLeague = ({ dfs }: RootState, leagueId: string) =>
  sameList((dfs.parlayIdsInLeague[leagueId] ?? []).flatMap((id) => dfs.parlaysMap[id] ?? []));

/** The members behind a league's entries, under a key that each leg gives. */
const indexUsers = (readKey: (leg: ParlayLeg, gameId?: string) => string | undefined) =>
  createSelector(
    [
      (state: RootState, { leagueId }: LeagueGame) => getParlaysInLeague(state, leagueId),
      ({ league }: RootState, { leagueId }: LeagueGame) => league.usersInLeagueMap[leagueId],
      (_: RootState, { gameId }: LeagueGame) => gameId,
    ],
    (parlays: readonly Parlay[], members, gameId): UsersByKey => {
      const index: Record<string, Record<string, { user: LeagueUser; parlays: Set<string> }>> = {};
      for (const { parlay_id, user_id, legs } of parlays) {
        const user = members?.[user_id];
        // An entry whose owner isn't among the known members yields no legs, so it is left out of
        // the index altogether.
        for (const leg of (user && legs) || []) {
          const key = readKey(leg, gameId);
          // A leg without a key is skipped. The loop never runs without a user; testing it again
          // only narrows the type.
          if (!key || !user) continue;
          index[key] ??= {};
          index[key][user_id] ??= { user, parlays: new Set() };
          // A set counts an entry once however many of its legs share a key: two legs of entry p1
          // in game 401 leave one member there with just p1.
          index[key][user_id].parlays.add(parlay_id);
        }
      }
      return index;
    },
  );

/** Keys such as "401__4034__passing_yards__over": game, player, kind of line and side. */
export const getParlayUsersInLeagueByPlayerIdAndType = indexUsers((leg, gameId) => {
  // Without a gameId the legs of all games are indexed; with one, those of other games get no key.
  // A leg without its line can't be named and gets none either.
  const game = getLegGameId(leg);
  if (!leg.line || (gameId && gameId !== game)) return undefined;
  return [game, getLegPlayerId(leg), leg.line.wager_type, leg.line.outcome].join('__');
});

/**
 * Unlike the index above, the key is the player alone, so callers have to name the game that they
 * mean.
 */
export const getParlayUsersInLeagueByPlayerIdForGameId = indexUsers((leg, gameId) =>
  getLegGameId(leg) === gameId ? getLegPlayerId(leg) : undefined,
);

const indexByGame = indexUsers(getLegGameId);

/** Game id → the members of the user's squads who have picked somebody in it. */
export const getParlayUsersInLeagueByGameId = (
  state: RootState,
  { leagueId }: { leagueId: string },
) => indexByGame(state, { leagueId });

/** Squads are the leagues in which people only pick. */
export const getSquadLeagueIds = createSelector(
  [({ league }: RootState) => league.leagues, ({ league }: RootState) => league.leaguesMap],
  (ids, leagues): readonly string[] => ids.filter((id) => leagues[id]?.sport === 'lounge'),
);

/** Whether a league's members share entries there, and the user may see such things. */
export const getIsLeagueSquadsActive = (state: RootState, leagueId: string) =>
  !isDisableDfs(state) && (state.dfs.parlayIdsInLeague[leagueId]?.length ?? 0) > 0;

export const getIsOverUnderStatsInLeagueVisible = (state: RootState) =>
  !isDisableDfs(state) && isFeatureEnabled('over_under_league_upsell', true, state);

/**
 * Only the value "on" hides it, so a user who has never set the preference still sees it, provided
 * DFS and the switch allow.
 */
export const getIsDailyDraftStatsInLeagueVisible = (state: RootState) =>
  !isDisableDfs(state) &&
  isFeatureEnabled('daily_draft_league_upsell', true, state) &&
  getUserPreferencesItem(state, 'hide_daily_draft_stats_in_league')?.value !== 'on';

/**
 * Gives undefined, without throwing, when the sport or the player isn't in the map.
 */
export const getPlayerBySubjectIdAndSport = (
  { player }: RootState,
  sport: string,
  subjectId: string,
) => player.playerInfoMap[sport]?.[subjectId];

export interface CopyStatus {
  canCopyParlay: boolean;
  /**
   * Can exceed the length of copyingUsers, which names only members of the entry's league.
   */
  numCopied: number;
  copyingUsers: readonly LeagueUser[];
}

/**
 * One shared list, so repeated calls without copiers return the same reference.
 */
const NOBODY: readonly LeagueUser[] = [];

/**
 * Only the all-in pick 8 kind depends on a switch; any other kind, and an entry without display
 * data, counts as offered.
 */
const isOffered = (state: RootState, { display_data: data }: Parlay) =>
  data?.type !== PARLAY_TYPES.ALL_IN_PICK_8 ||
  isFeatureEnabled('over_under_pick_8_bundles', true, state);

/** Whether others may play the same picks, and who has done so. */
export function getCopyStatusForParlay(state: RootState, parlay: Parlay): CopyStatus {
  const members = state.league.usersInLeagueMap[parlay.league_id ?? ''];
  const canCopyParlay = isCopyable(parlay) && isOffered(state, parlay);
  // Without display data or loaded members nobody can be named, so the count is 0 too, while
  // canCopyParlay keeps its own answer.
  if (!parlay.display_data || !members) {
    return { canCopyParlay, numCopied: 0, copyingUsers: NOBODY };
  }
  // With ids [a, b, c], of which only a and b are members, and no copies_count, numCopied is 3 and
  // copyingUsers holds two.
  const ids = readCopyingUsers(parlay);
  return {
    canCopyParlay,
    numCopied: parlay.display_data.copies_count ?? ids.length,
    copyingUsers: sameList(ids.flatMap((id) => members[id] ?? [])),
  };
}
