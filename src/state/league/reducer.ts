import { type Change, createReducer, resetOnLogout } from '@/core/store';
import { bootstrapActionTypes } from '@/state/bootstrap/action_types';
import { playerActionTypes } from '@/state/player/action_types';
import { indexBy, withEntry } from '@/utils/records';
import { leagueActionTypes as types } from './action_types';
import { fillDetail, setDetail, setUsersAndRosters, setWeeks } from './merge/detail';
import { removeSeason, saveSeason, setHistory } from './merge/history';
import {
  changeLeague,
  mergeLeague,
  removeLeague,
  setDisplayOrder,
  setLeagues,
} from './merge/leagues';
import { acceptChange, beginChange, refuseChange } from './merge/lineups';
import { fileLiveStats } from './merge/live_updates';
import { changeLegLineup, mergeWeekLegs, setWeekLegs } from './merge/matchups';
import { mergeMember, mergeMembers, removeMember, setMembers } from './merge/members';
import { changeRosterLineup, mergeRoster, mergeRosters, setRosters } from './merge/rosters';
import { mergeTransactions } from './merge/transactions';
import { initialState, type LeagueState, type TrendingPlayer } from './state';
import type { Roster } from './types';

type LeagueChange = Change<LeagueState>;

const takeUsersLeagues: LeagueChange = (state, { leagues }) =>
  leagues && setLeagues(state, leagues);

const takeLeague: LeagueChange = (state, { league }) => mergeLeague(state, league);

const changeHeldLeague: LeagueChange = (state, { league }) =>
  changeLeague(state, league?.league_id, league);

const dropLeague: LeagueChange = (state, { league }) => removeLeague(state, league?.league_id);

const changeLeagueField =
  (field: 'name' | 'avatar' | 'metadata'): LeagueChange =>
  (state, action) =>
    changeLeague(state, action.league_id, { [field]: action[field] });

const takeMember: LeagueChange = (state, { leagueId, leagueUser }) =>
  mergeMember(state, leagueId, leagueUser);

const takeRoster: LeagueChange = (state, { leagueId, roster }) =>
  mergeRoster(state, leagueId, roster);

const takeRosters: LeagueChange = (state, { leagueId, league_id = leagueId, rosters }) =>
  mergeRosters(state, league_id, rosters);

const takeTransaction: LeagueChange = (state, { leagueId, transaction }) =>
  mergeTransactions(state, leagueId, [transaction]);

const takeRewards: LeagueChange = ({ onboardingRewards }, { sport, data }) => ({
  onboardingRewards: withEntry(onboardingRewards, sport, data),
});

const removeCoOwner: LeagueChange = (state, { leagueId, coOwnerId }) =>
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

const changeTiebreaker: LeagueChange = (state, { leagueId, rosterId, tiebreaker }) => {
  const held: Roster | undefined = state.rostersInLeagueMap[leagueId]?.[rosterId];
  return (
    held &&
    mergeRoster(state, leagueId, {
      roster_id: rosterId,
      settings: { ...held.settings, tiebreaker },
    })
  );
};

const byPlayer = (players: readonly TrendingPlayer[]) =>
  indexBy(players, (player) => player.player_id);

export const reducer = resetOnLogout(
  createReducer(initialState, {
    // The device's copy only fills an empty store: whatever is held already is newer.
    [bootstrapActionTypes.INITIALIZE_APP_CACHE]: (state, action) =>
      state.leagues.length ? undefined : takeUsersLeagues(state, action),
    [bootstrapActionTypes.INITIALIZE_APP_COMPLETED]: takeUsersLeagues,
    [bootstrapActionTypes.REFRESH_APP_COMPLETED]: takeUsersLeagues,
    [bootstrapActionTypes.SYNC_MY_LEAGUES_COMPLETED]: takeUsersLeagues,

    [types.GET_LEAGUE_COMPLETED]: takeLeague,
    [types.CREATE_LEAGUE_COMPLETED]: takeLeague,
    [types.CONTINUE_LEAGUE_COMPLETED]: (state, { league, removeLeagueId }) =>
      removeLeague(mergeLeague(state, league), removeLeagueId),
    [types.ON_LEAGUE_CREATED_RECEIVED]: takeLeague,
    [types.ON_LEAGUE_JOINED_RECEIVED]: takeLeague,
    [types.DELETE_LEAGUE_COMPLETED]: dropLeague,
    [types.LEAVE_LEAGUE_COMPLETED]: dropLeague,
    [types.ON_LEAVE_LEAGUE]: dropLeague,
    [types.ON_DELETE_LEAGUE]: dropLeague,
    [types.UPDATE_LEAGUE_NAME_COMPLETED]: changeLeagueField('name'),
    [types.UPDATE_LEAGUE_AVATAR_COMPLETED]: changeLeagueField('avatar'),
    [types.UPDATE_LEAGUE_METADATA_COMPLETED]: changeLeagueField('metadata'),
    [types.UPDATE_LEAGUE_SETTINGS_COMPLETED]: changeHeldLeague,
    [types.UPDATE_SCORING_SETTINGS_COMPLETED]: changeHeldLeague,
    [types.UPDATE_LEAGUE_ROSTER_POSITIONS_COMPLETED]: changeHeldLeague,
    [types.ON_LEAGUE_UPDATED]: changeHeldLeague,
    [types.ON_UPDATE_LEAGUE_SETTINGS_RECEIVED]: changeHeldLeague,
    [types.ON_UPDATE_SCORING_SETTINGS_RECEIVED]: changeHeldLeague,
    [types.ON_UPDATE_LEAGUE_ROSTER_POSITIONS_RECEIVED]: changeHeldLeague,
    [types.UPDATE_LEAGUES_DISPLAY_ORDER_COMPLETED]: (state, { orderMap }) =>
      setDisplayOrder(state, orderMap),
    [types.ON_MESSAGE_RECEIVED_IN_LEAGUE]: (state, { leagueId, message }) =>
      changeLeague(state, leagueId, {
        last_message_id: message.message_id,
        last_message_time: message.created,
        last_message_text: message.text,
        last_message_text_map: message.text_map ?? null,
        last_message_attachment: message.attachment ?? null,
        last_author_id: message.author_id,
        last_author_avatar: message.author_avatar ?? null,
        last_author_display_name: message.author_display_name,
        last_author_is_bot: message.author_is_bot ?? false,
      }),

    [types.GET_LEAGUE_DETAIL_DATA_COMPLETED]: setDetail,
    [types.GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE]: fillDetail,
    [types.GET_USERS_AND_ROSTERS_IN_LEAGUE_COMPLETED]: setUsersAndRosters,

    [types.GET_LEAGUE_USERS_COMPLETED]: (state, { leagueId, users }) =>
      setMembers(state, leagueId, users),
    [types.GET_LEAGUE_USERS_BATCH_COMPLETED]: (state, { leagueIdToUsersMap }) =>
      Object.keys(leagueIdToUsersMap).reduce(
        (next, leagueId) => setMembers(next, leagueId, leagueIdToUsersMap[leagueId] ?? []),
        state,
      ),
    [types.GET_LEAGUE_USERS_METADATA_COMPLETED]: (state, { leagueId, users }) => ({
      leagueUsersGlobalMetadataMap: withEntry(
        state.leagueUsersGlobalMetadataMap,
        leagueId,
        indexBy(users, (user: { user_id: string }) => user.user_id),
      ),
    }),
    [types.UPDATE_LEAGUE_USER_METADATA_COMPLETED]: (state, { league_id, user_id, metadata }) =>
      mergeMember(state, league_id, { user_id, metadata }),
    [types.UPDATE_LEAGUE_OWNERS_COMPLETED]: (state, { leagueId, users }) =>
      mergeMembers(state, leagueId, users),
    [types.UPDATE_LEAGUE_MASCOT_COMPLETED]: takeMember,
    [types.UPDATE_LEAGUE_MASCOT_EMOTION_COMPLETED]: takeMember,
    [types.UPDATE_LEAGUE_MASCOT_MESSAGE_COMPLETED]: takeMember,
    [types.ON_USER_JOINED_LEAGUE_RECEIVED]: takeMember,
    [types.ON_MASCOT_SET_RECEIVED]: takeMember,
    [types.ON_MASCOT_MESSAGE_SET_RECEIVED]: takeMember,
    [types.ON_USER_LEFT_LEAGUE]: (state, { leagueId, leagueUser }) =>
      removeMember(state, leagueId, leagueUser?.user_id),

    [types.GET_LEAGUE_ROSTERS_COMPLETED]: (state, { leagueId, rosters }) =>
      setRosters(state, leagueId, rosters),
    [types.ROSTER_UPDATE_STARTERS]: changeRosterLineup(beginChange),
    [types.ROSTER_UPDATE_RESERVE]: changeRosterLineup(beginChange),
    [types.ROSTER_UPDATE_TAXI]: changeRosterLineup(beginChange),
    [types.ROSTER_UPDATE_STARTERS_COMPLETED]: changeRosterLineup(acceptChange),
    [types.ROSTER_UPDATE_RESERVE_COMPLETED]: changeRosterLineup(acceptChange),
    [types.ROSTER_UPDATE_TAXI_COMPLETED]: changeRosterLineup(acceptChange),
    [types.ROSTER_UPDATE_STARTERS_ERROR]: changeRosterLineup(refuseChange),
    [types.ROSTER_UPDATE_RESERVE_ERROR]: changeRosterLineup(refuseChange),
    [types.ROSTER_UPDATE_TAXI_ERROR]: changeRosterLineup(refuseChange),
    [types.UPDATE_ROSTER_KEEPERS_COMPLETED]: takeRoster,
    [types.UPDATE_ROSTER_SETTINGS_COMPLETED]: takeRoster,
    [types.UPDATE_ROSTER_METADATA_COMPLETED]: takeRoster,
    [types.ON_LEAGUE_ROSTER_CREATED]: takeRoster,
    [types.ON_LEAGUE_ROSTER_UPDATED]: takeRoster,
    [types.CONFIGURE_DIVISIONS_FOR_ROSTERS_COMPLETED]: takeRosters,
    [types.REMOVE_DIVISIONS_FOR_ROSTERS_COMPLETED]: takeRosters,
    [types.UPDATE_LEAGUE_CUSTOM_STANDINGS_COMPLETED]: takeRosters,
    [types.UPDATE_ROSTER_TIEBREAKER_COMPLETED]: changeTiebreaker,
    [types.CHANGE_ROSTER_OWNER_COMPLETED]: (state, { league_id, owner_id = null, roster_id }) =>
      mergeRoster(state, league_id, { roster_id, owner_id }),
    [types.REMOVE_CO_OWNER_COMPLETED]: removeCoOwner,

    [types.GET_MATCHUP_LEGS_COMPLETED]: (state, { leagueId, round, matchups }) =>
      setWeekLegs(state, leagueId, round, matchups),
    [types.GET_MULTIPLE_MATCHUP_LEGS_COMPLETED]: setWeeks,
    [types.GET_MATCHUP_LEGS_RELATED_TO_ROSTER_COMPLETED]: (state, action) => {
      const { leagueId, rosterId, rosterMatchupsInLeague } = action;
      const held = state.rosterMatchupsInLeague;
      const inLeague = withEntry(held[leagueId] ?? {}, rosterId, rosterMatchupsInLeague);
      return { rosterMatchupsInLeague: withEntry(held, leagueId, inLeague) };
    },
    [types.MATCHUP_UPDATE_STARTERS]: changeLegLineup(beginChange),
    [types.FORCE_MATCHUP_UPDATE_STARTERS]: changeLegLineup(beginChange),
    [types.MATCHUP_UPDATE_STARTERS_COMPLETED]: changeLegLineup(acceptChange),
    [types.FORCE_MATCHUP_UPDATE_STARTERS_COMPLETED]: changeLegLineup(acceptChange),
    [types.MATCHUP_UPDATE_STARTERS_ERROR]: changeLegLineup(refuseChange),
    [types.FORCE_MATCHUP_UPDATE_STARTERS_ERROR]: changeLegLineup(refuseChange),
    [types.ON_LEAGUE_MATCHUP_LEG_UPDATED]: (state, { leagueId, matchupLeg }) =>
      mergeWeekLegs(state, leagueId, [matchupLeg]),

    [types.ON_LEAGUE_TRANSACTION_CREATED]: takeTransaction,
    [types.ON_LEAGUE_TRANSACTION_UPDATED]: takeTransaction,

    [types.GET_LEAGUE_PLAYOFF_BRACKET_COMPLETED]: (state, { leagueId, bracket, loserBracket }) => ({
      playoffsInLeague: withEntry(state.playoffsInLeague, leagueId, { bracket, loserBracket }),
    }),
    [types.ON_LEAGUE_PLAYER_UPDATED]: (state, { leagueId, leaguePlayerStatus }) => {
      const held = state.leaguePlayersStatusMap;
      const { player_id } = leaguePlayerStatus;
      const inLeague = withEntry(held[leagueId] ?? {}, player_id, leaguePlayerStatus);
      return { leaguePlayersStatusMap: withEntry(held, leagueId, inLeague) };
    },

    [types.GET_MANUAL_LEAGUE_HISTORY_COMPLETED]: (state, { leagueId, leagueHistory }) =>
      setHistory(state, leagueId, leagueHistory),
    [types.SAVE_MANUAL_LEAGUE_HISTORY_COMPLETED]: (state, { leagueId, leagueHistory }) =>
      saveSeason(state, leagueId, leagueHistory),
    [types.DELETE_MANUAL_LEAGUE_HISTORY_COMPLETED]: (state, { leagueId, leagueHistory }) =>
      removeSeason(state, leagueId, leagueHistory),
    [types.GET_LEAGUE_STAT_CORRECTIONS_COMPLETED]: (state, { key, statCorrections }) => ({
      statCorrections: withEntry(state.statCorrections, key, statCorrections?.data),
    }),
    [types.GET_ONBOARDING_REWARDS_COMPLETED]: takeRewards,
    [types.REWARD_ONBOARDING_COMPLETED]: takeRewards,

    [playerActionTypes.GET_TRENDING_PLAYERS_COMPLETED]: (state, { sport, adds, drops }) => ({
      trendingUpPlayers: withEntry(state.trendingUpPlayers, sport, adds),
      trendingDownPlayers: withEntry(state.trendingDownPlayers, sport, drops),
      trendingUpPlayersMap: withEntry(state.trendingUpPlayersMap, sport, byPlayer(adds)),
      trendingDownPlayersMap: withEntry(state.trendingDownPlayersMap, sport, byPlayer(drops)),
    }),
    [playerActionTypes.ON_STATS_UPDATED]: (state, { stats }) => fileLiveStats(state, stats),

    [types.SET_LEAGUE_CHAT_EXPANDED]: (_, { isExpanded }) => ({ chatExpanded: isExpanded }),
    [types.SET_MASCOT_MESSAGE_EMOTION]: (_, { emotion }) => ({ mascotEmotionSelector: emotion }),
  }),
  initialState,
);
