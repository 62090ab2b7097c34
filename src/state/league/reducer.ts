/*
 * Decides how the league state answers each action, mostly by passing the payload to a merge
 * function for leagues, members, rosters, matchups or history. Rows whose payloads have the same
 * shape share one handler, so an answer to the user's own request and a message pushed by the
 * server end in the same state. Transactions, drafts and bracket pools bring their own tables,
 * which are spread into this one. A handler returns the new fields, or nothing if the state is to
 * stay as it is, and must not alter the state that it is given.
 */
import { type Change, createReducer, type DeclaredType } from '@/core/store';
import { indexBy, withEntry } from '@/utils/records';
import { toReadMark } from '../read_receipt/reducer';
import { draftChanges } from './draft_changes';
import { fillDetail, setDetail, setUsersAndRosters, setWeeks } from './merge/detail';
import { removeSeason, saveSeason, setHistory } from './merge/history';
import {
  changeLeague,
  holdLeague,
  mergeLeague,
  moveReadMarks,
  removeLeague,
  setDisplayOrder,
  setLeagues,
} from './merge/leagues';
import { acceptChange, beginChange, refuseChange } from './merge/lineups';
import {
  changeLegLineup,
  mergePoints,
  mergeWeekLegs,
  removeLeg,
  setWeekLegs,
} from './merge/matchups';
import { mergeMember, mergeMembers, removeMember, setMembers } from './merge/members';
import { changeQuotedMessage, takeMessage } from './merge/messages';
import { changeRosterLineup, mergeRoster, mergeRosters, setRosters } from './merge/rosters';
import { poolChanges } from './pool_changes';
import { initialState, type LeagueState, type TrendingPlayer } from './state';
import { transactionChanges } from './transaction_changes';
import type { Roster } from './types';

/**
 * A handler is typed by one action but may stand in several rows. It fits wherever the payload has
 * the fields that it reads, so a new field read in a handler must exist in the actions of its
 * other rows too.
 */
type LeagueChange<Type extends DeclaredType> = Change<LeagueState, Type>;

/**
 * The list replaces the held one, and leagues that it no longer names are dropped. An answer
 * without a list changes nothing, which differs from an empty list.
 */
const takeUsersLeagues: LeagueChange<'bootstrap/REFRESH_APP_COMPLETED'> = (state, { leagues }) =>
  leagues && setLeagues(state, leagues);

/**
 * For leagues that may be new to the store, as after creating, joining, importing or continuing
 * one.
 */
const takeLeague: LeagueChange<'league/ON_LEAGUE_JOINED_RECEIVED'> = (state, { league }) =>
  mergeLeague(state, league);

/**
 * Works only on a league that is held already: a late update for one that the user has left must
 * not bring it back. Payloads without a league change nothing.
 */
const changeHeldLeague: LeagueChange<'league/ON_LEAGUE_UPDATED'> = (state, { league }) =>
  league && changeLeague(state, league.league_id, league);

/**
 * Leaving and deleting end alike for this user. The id may be undefined when the payload names no
 * league, and is passed on as such.
 */
const dropLeague: LeagueChange<'league/ON_DELETE_LEAGUE'> = (state, { league }) =>
  removeLeague(state, league?.league_id);

const takeMember: LeagueChange<'league/ON_USER_JOINED_LEAGUE_RECEIVED'> = (
  state,
  { leagueId, leagueUser },
) => mergeMember(state, leagueId, leagueUser);

/**
 * Serves the user's own mascot message as well as those pushed for others, so he takes his place
 * among the taunters too.
 */
const takeTaunt: LeagueChange<'league/ON_MASCOT_MESSAGE_SET_RECEIVED'> = (
  { taunters, ...state },
  { leagueId, leagueUser },
) => {
  const userId = leagueUser?.user_id;
  // Takes the user out before he is put in front, so nobody is listed twice and the latest comes
  // first. With `['b', 'a']` held, a new message from a gives `['a', 'b']`.
  const others = taunters[leagueId]?.filter((id) => id !== userId) ?? [];
  // Without a user there is nobody to list, and the held object is kept as it is.
  const latest = userId ? { ...taunters, [leagueId]: [userId, ...others] } : taunters;
  // The new list travels inside the state given to `mergeMember`, so it takes effect only through
  // what that function returns.
  return mergeMember({ ...state, taunters: latest }, leagueId, leagueUser);
};

/**
 * A payload may hold just the changed fields beside `roster_id`, since it is merged into the held
 * roster and does not replace it.
 */
const takeRoster: LeagueChange<'league/ON_LEAGUE_ROSTER_UPDATED'> = (state, { leagueId, roster }) =>
  mergeRoster(state, leagueId, roster);

/**
 * These actions name their league `league_id`. The row for custom standings does the same merge
 * but reads `leagueId`, so it can't share this handler.
 */
const takeRosters: LeagueChange<'league/REMOVE_DIVISIONS_FOR_ROSTERS_COMPLETED'> = (
  state,
  { league_id, rosters },
) => mergeRosters(state, league_id, rosters);

/**
 * Merges only into a leg that is already held. Otherwise the store would gain a leg with little
 * more than its champions, which readers would take for a loaded one. Without the leg the result
 * is undefined and the state stays. `round` and `roster_id` are written last, so the place that
 * the action names wins over what the answer says.
 */
const takeChampions: LeagueChange<'league/PICK_CHAMPION_COMPLETED'> = (
  state,
  { leagueId, round, rosterId, matchupLeg },
) =>
  state.matchupsInLeagueMap[leagueId]?.[round]?.[rosterId] &&
  mergeWeekLegs(state, leagueId, [{ ...matchupLeg, round, roster_id: rosterId }]);

/**
 * Loading the rewards and claiming one both answer with the sport's data, which replaces the held
 * entry as a whole.
 */
const takeRewards: LeagueChange<'league/REWARD_ONBOARDING_COMPLETED'> = (
  { onboardingRewards },
  { sport, data },
) => ({
  onboardingRewards: withEntry(onboardingRewards, sport, data),
});

/**
 * The action names no roster, so the user is taken off whichever rosters of the league list him. A
 * roster with `['cat', 'dan']` is merged back with `['dan']` when cat goes, and rosters without
 * him are not touched. If no rosters are loaded the list is empty and there is nothing to merge.
 */
const removeCoOwner: LeagueChange<'league/REMOVE_CO_OWNER_COMPLETED'> = (
  state,
  { leagueId, coOwnerId },
) =>
  mergeRosters(
    state,
    leagueId,
    (state.rostersInLeague[leagueId] ?? [])
      .filter((roster) => roster.co_owners?.includes(coOwnerId))
      .map(({ roster_id, co_owners }) => ({
        roster_id,
        co_owners: co_owners?.filter((user) => user !== coOwnerId),
      })),
  );

/**
 * Only the new number comes with the action, so the roster's other settings are copied beside it
 * and don't depend on how deep the merge goes.
 */
const changeTiebreaker: LeagueChange<'league/UPDATE_ROSTER_TIEBREAKER_COMPLETED'> = (
  state,
  { leagueId, rosterId, tiebreaker },
) => {
  // The roster may not be loaded, which the annotation makes the compiler heed. Nothing is stored
  // then, as a roster made of a tiebreaker alone would pass for a real one.
  const held: Roster | undefined = state.rostersInLeagueMap[leagueId]?.[rosterId];
  return (
    held &&
    mergeRoster(state, leagueId, {
      roster_id: rosterId,
      settings: { ...held.settings, tiebreaker },
    })
  );
};

/**
 * Goes with the list, which keeps the server's order, while this finds a player by id. Both are
 * set from the same answer in one step, so they can't disagree.
 */
const byPlayer = (players: readonly TrendingPlayer[]) =>
  indexBy(players, (player) => player.player_id);

/**
 * A lineup change takes three rows: the plain action shows it at once, `_COMPLETED` confirms it
 * and `_ERROR` takes it back. A new kind of lineup action needs all three, or its change stays
 * pending. `isListed` decides whether a loaded league joins the user's list or is merely held. In
 * the row for a changed owner, a missing `owner_id` becomes null, because a field left undefined
 * would not say that the team has no owner. Among rows with the same key, the later one wins, also
 * across the spread tables.
 */
export const reducer = createReducer(initialState, {
  // The device's copy only fills an empty store: whatever is held already is newer.
  'bootstrap/INITIALIZE_APP_CACHE': (state, action) =>
    state.leagues.length ? undefined : takeUsersLeagues(state, action),
  'bootstrap/INITIALIZE_APP_COMPLETED': takeUsersLeagues,
  'bootstrap/REFRESH_APP_COMPLETED': takeUsersLeagues,
  'bootstrap/SYNC_MY_LEAGUES_COMPLETED': takeUsersLeagues,

  'league/GET_LEAGUE_COMPLETED': (state, { league, isListed }) =>
    (isListed ? mergeLeague : holdLeague)(state, league),
  'league/CREATE_LEAGUE_COMPLETED': takeLeague,
  'league/JOIN_PUBLIC_LEAGUE_COMPLETED': takeLeague,
  'league_import/IMPORT_LEAGUE_COMPLETE': takeLeague,
  'matchmaking/JOIN_MATCHMAKING_LEAGUE_COMPLETED': takeLeague,
  'league/CONTINUE_LEAGUE_COMPLETED': takeLeague,
  'league/ON_LEAGUE_CREATED_RECEIVED': takeLeague,
  'league/ON_LEAGUE_JOINED_RECEIVED': takeLeague,
  'league/DELETE_LEAGUE_COMPLETED': dropLeague,
  'league/LEAVE_LEAGUE_COMPLETED': dropLeague,
  'league/ON_LEAVE_LEAGUE': dropLeague,
  'league/ON_DELETE_LEAGUE': dropLeague,
  'league/UPDATE_LEAGUE_NAME_COMPLETED': (state, { league_id, name }) =>
    changeLeague(state, league_id, { name }),
  'league/UPDATE_LEAGUE_AVATAR_COMPLETED': (state, { league_id, avatar }) =>
    changeLeague(state, league_id, { avatar }),
  'league/UPDATE_LEAGUE_METADATA_COMPLETED': (state, { league_id, metadata }) =>
    changeLeague(state, league_id, { metadata }),
  'league/UPDATE_LEAGUE_SETTINGS_COMPLETED': changeHeldLeague,
  'league/UPDATE_SCORING_SETTINGS_COMPLETED': changeHeldLeague,
  'league/UPDATE_LEAGUE_ROSTER_POSITIONS_COMPLETED': changeHeldLeague,
  'league/ON_LEAGUE_UPDATED': changeHeldLeague,
  'league/ON_UPDATE_LEAGUE_SETTINGS_RECEIVED': changeHeldLeague,
  'league/ON_UPDATE_SCORING_SETTINGS_RECEIVED': changeHeldLeague,
  'league/ON_UPDATE_LEAGUE_ROSTER_POSITIONS_RECEIVED': changeHeldLeague,
  'league/UPDATE_LEAGUES_DISPLAY_ORDER_COMPLETED': (state, { orderMap }) =>
    setDisplayOrder(state, orderMap),
  'readReceipt/SEND_READ_RECEIPT': (state, mark) => moveReadMarks(state, [mark]),
  'readReceipt/UPDATE_CLIENT_READ_RECEIPT': (state, { receipts }) => moveReadMarks(state, receipts),
  'readReceipt/RECEIPT_RECEIVED': (state, { receipts }) =>
    moveReadMarks(state, receipts.map(toReadMark)),
  'league/ON_MESSAGE_RECEIVED_IN_LEAGUE': (state, { leagueId, message }) =>
    takeMessage(state, leagueId, message),
  // Some may be his, and are then no longer counted.
  'user/BLOCK_USER': () => ({ heardMessages: {} }),
  'league/ON_MESSAGE_CHANGED_IN_LEAGUE': (state, { leagueId, message }) =>
    changeQuotedMessage(state, leagueId, message),
  'league/ON_TOPIC_JOINED': ({ topicJoins }, { leagueId }) => ({
    topicJoins: withEntry(topicJoins, leagueId, (topicJoins[leagueId] ?? 0) + 1),
  }),

  'league/GET_LEAGUE_DETAIL_DATA_COMPLETED': setDetail,
  'league/GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE': fillDetail,
  'league/GET_USERS_AND_ROSTERS_IN_LEAGUE_COMPLETED': setUsersAndRosters,

  'league/GET_LEAGUE_USERS_COMPLETED': (state, { leagueId, users }) =>
    setMembers(state, leagueId, users),
  'league/GET_LEAGUE_USERS_BATCH_COMPLETED': (state, { leagueIdToUsersMap }) =>
    Object.keys(leagueIdToUsersMap).reduce(
      (next, leagueId) => setMembers(next, leagueId, leagueIdToUsersMap[leagueId] ?? []),
      state,
    ),
  'league/GET_LEAGUE_USERS_METADATA_COMPLETED': (state, { leagueId, users }) => ({
    leagueUsersGlobalMetadataMap: withEntry(
      state.leagueUsersGlobalMetadataMap,
      leagueId,
      indexBy(users, (user) => user.user_id),
    ),
  }),
  'league/UPDATE_LEAGUE_USER_METADATA_COMPLETED': (state, { league_id, user_id, metadata }) =>
    mergeMember(state, league_id, { user_id, metadata }),
  'league/UPDATE_LEAGUE_OWNERS_COMPLETED': (state, { leagueId, users }) =>
    mergeMembers(state, leagueId, users),
  'league/UPDATE_LEAGUE_MASCOT_COMPLETED': takeMember,
  'league/UPDATE_LEAGUE_MASCOT_EMOTION_COMPLETED': takeMember,
  'league/UPDATE_LEAGUE_MASCOT_MESSAGE_COMPLETED': takeTaunt,
  'league/ON_USER_JOINED_LEAGUE_RECEIVED': takeMember,
  'league/ON_MASCOT_SET_RECEIVED': takeMember,
  'league/ON_MASCOT_MESSAGE_SET_RECEIVED': takeTaunt,
  'league/ON_USER_LEFT_LEAGUE': (state, { leagueId, leagueUser }) =>
    removeMember(state, leagueId, leagueUser?.user_id),

  'league/GET_LEAGUE_ROSTERS_COMPLETED': (state, { leagueId, rosters }) =>
    setRosters(state, leagueId, rosters),
  'league/ROSTER_UPDATE_STARTERS': changeRosterLineup(beginChange),
  'league/ROSTER_UPDATE_RESERVE': changeRosterLineup(beginChange),
  'league/ROSTER_UPDATE_TAXI': changeRosterLineup(beginChange),
  'league/ROSTER_UPDATE_STARTERS_COMPLETED': changeRosterLineup(acceptChange),
  'league/ROSTER_UPDATE_RESERVE_COMPLETED': changeRosterLineup(acceptChange),
  'league/ROSTER_UPDATE_TAXI_COMPLETED': changeRosterLineup(acceptChange),
  'league/ROSTER_UPDATE_STARTERS_ERROR': changeRosterLineup(refuseChange),
  'league/ROSTER_UPDATE_RESERVE_ERROR': changeRosterLineup(refuseChange),
  'league/ROSTER_UPDATE_TAXI_ERROR': changeRosterLineup(refuseChange),
  'league/UPDATE_ROSTER_KEEPERS_COMPLETED': takeRoster,
  'league/UPDATE_ROSTER_SETTINGS_COMPLETED': takeRoster,
  'league/UPDATE_ROSTER_METADATA_COMPLETED': takeRoster,
  'league/CREATE_ROSTER_COMPLETED': takeRoster,
  'league/ON_LEAGUE_ROSTER_CREATED': takeRoster,
  'league/ON_LEAGUE_ROSTER_UPDATED': takeRoster,
  'league/CONFIGURE_DIVISIONS_FOR_ROSTERS_COMPLETED': takeRosters,
  'league/REMOVE_DIVISIONS_FOR_ROSTERS_COMPLETED': takeRosters,
  'league/UPDATE_LEAGUE_CUSTOM_STANDINGS_COMPLETED': (state, { leagueId, rosters }) =>
    mergeRosters(state, leagueId, rosters),
  'league/UPDATE_ROSTER_TIEBREAKER_COMPLETED': changeTiebreaker,
  'league/CHANGE_ROSTER_OWNER_COMPLETED': (state, { league_id, owner_id = null, roster_id }) =>
    mergeRoster(state, league_id, { roster_id, owner_id }),
  'league/REMOVE_CO_OWNER_COMPLETED': removeCoOwner,

  'league/GET_MATCHUP_LEGS_COMPLETED': (state, { leagueId, round, matchups }) =>
    setWeekLegs(state, leagueId, round, matchups),
  'league/GET_MULTIPLE_MATCHUP_LEGS_COMPLETED': setWeeks,
  'league/GET_MATCHUP_LEGS_RELATED_TO_ROSTER_COMPLETED': (state, action) => {
    // Kept apart from the legs by week: these are one roster's matchups, stored by league and then
    // by roster.
    const { leagueId, rosterId, rosterMatchupsInLeague } = action;
    const held = state.rosterMatchupsInLeague;
    // Copies the league's record with this roster's entry replaced, so the matchups loaded for
    // other rosters stay. The first load in a league starts from an empty record.
    const inLeague = withEntry(held[leagueId] ?? {}, rosterId, rosterMatchupsInLeague);
    return { rosterMatchupsInLeague: withEntry(held, leagueId, inLeague) };
  },
  'league/MATCHUP_UPDATE_STARTERS': changeLegLineup(beginChange),
  'league/FORCE_MATCHUP_UPDATE_STARTERS': changeLegLineup(beginChange),
  'league/MATCHUP_UPDATE_STARTERS_COMPLETED': changeLegLineup(acceptChange),
  'league/FORCE_MATCHUP_UPDATE_STARTERS_COMPLETED': changeLegLineup(acceptChange),
  'league/MATCHUP_UPDATE_STARTERS_ERROR': changeLegLineup(refuseChange),
  'league/FORCE_MATCHUP_UPDATE_STARTERS_ERROR': changeLegLineup(refuseChange),
  'league/ON_LEAGUE_MATCHUP_LEG_UPDATED': (state, { leagueId, matchupLeg }) =>
    mergeWeekLegs(state, leagueId, [matchupLeg]),
  'league/ON_MATCHUP_POINTS_UPDATED': mergePoints,
  'league/ON_LEAGUE_MATCHUP_LEG_DELETED': removeLeg,

  'league/PICK_CHAMPION_COMPLETED': takeChampions,
  'league/BAN_CHAMPION_COMPLETED': takeChampions,

  ...transactionChanges,
  ...draftChanges,
  ...poolChanges,

  'league/GET_LEAGUE_PLAYOFF_BRACKET_COMPLETED': (state, { leagueId, bracket, loserBracket }) => ({
    playoffsInLeague: withEntry(state.playoffsInLeague, leagueId, { bracket, loserBracket }),
  }),

  'league/GET_MANUAL_LEAGUE_HISTORY_COMPLETED': (state, { leagueId, leagueHistory }) =>
    setHistory(state, leagueId, leagueHistory),
  'league/SAVE_MANUAL_LEAGUE_HISTORY_COMPLETED': (state, { leagueId, leagueHistory }) =>
    saveSeason(state, leagueId, leagueHistory),
  'league/DELETE_MANUAL_LEAGUE_HISTORY_COMPLETED': (state, { leagueId, leagueHistory }) =>
    removeSeason(state, leagueId, leagueHistory),
  'league/GET_LEAGUE_STAT_CORRECTIONS_COMPLETED': (state, { key, statCorrections }) => ({
    statCorrections: withEntry(state.statCorrections, key, statCorrections?.data),
  }),
  'league/GET_ONBOARDING_REWARDS_COMPLETED': takeRewards,
  'league/REWARD_ONBOARDING_COMPLETED': takeRewards,

  'player/GET_TRENDING_PLAYERS_COMPLETED': (state, { sport, adds, drops }) => ({
    trendingUpPlayers: withEntry(state.trendingUpPlayers, sport, adds),
    trendingDownPlayers: withEntry(state.trendingDownPlayers, sport, drops),
    trendingUpPlayersMap: withEntry(state.trendingUpPlayersMap, sport, byPlayer(adds)),
    trendingDownPlayersMap: withEntry(state.trendingDownPlayersMap, sport, byPlayer(drops)),
  }),

  'league/SET_LEAGUE_CHAT_EXPANDED': (_, { isExpanded }) => ({ chatExpanded: isExpanded }),
  'league/SET_MASCOT_MESSAGE_EMOTION': (_, { emotion }) => ({ mascotEmotionSelector: emotion }),
});
