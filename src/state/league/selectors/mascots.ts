import { createSelector } from 'reselect';
import config from '@/core/config';
import type { MascotItemType } from '@/core/services';
import type { RootState } from '@/core/store';
import { checkIsBeforeSeason, getDefaultMascotForUser } from '@/rules/league';
import { selectLeague, selectMembersById, selectOwnUserId } from './inputs';
import { getUserRosterId } from './members';

/** Nothing until the catalogue has come. */
export const getDefaultMascot = (
  { iap }: RootState,
  userId: string | undefined,
): MascotItemType | undefined => iap.itemTypesMap[getDefaultMascotForUser(userId)];

type MemberInWeek = [state: RootState, leagueId: string, week: number, userId: string | undefined];

const selectChoice = (name: string, ...[state, leagueId, week, userId]: MemberInWeek) =>
  selectMembersById(state, leagueId)[userId ?? '']?.metadata?.[`${name}_leg_${week}`];

/** The type of the mascot that the user has chosen for a week. */
export const getOwnMascotId = (state: RootState, leagueId: string, week: number) =>
  selectChoice('mascot_item_type_id', state, leagueId, week, selectOwnUserId(state)) || undefined;

/** The mood that he has chosen for it. */
export const getOwnMascotMood = (state: RootState, leagueId: string, week: number) =>
  selectChoice('mascot_message_emotion', state, leagueId, week, selectOwnUserId(state)) ||
  undefined;

function selectMascot(...member: MemberInWeek) {
  const [state, , , userId] = member;
  const chosen = selectChoice('mascot_item_type_id', ...member);
  return state.iap.itemTypesMap[chosen ?? ''] ?? getDefaultMascot(state, userId);
}

/** Where the pictures of a member's mascot of a week are, and which of them to show. */
export const getMascotStarterData = createSelector(
  [selectMascot, (...member: MemberInWeek) => selectChoice('mascot_message_emotion', ...member)],
  (mascot, mood) => ({
    baseUrl: mascot?.config.assets_url ?? `${config.app.asset_url}/images/mascots/default`,
    mood: mood || 'idle',
    config: mascot?.config,
  }),
);

/** The newest taunt between two members in a week. One from before the start is the opponent's. */
export function getNewestTaunt(
  state: RootState,
  leagueId: string,
  week: number,
  userIds: readonly (string | undefined)[],
) {
  const ownId = state.auth.user?.user_id;
  const taunters = state.league.taunters[leagueId] ?? [];
  const rank = (id: string | undefined) => {
    const place = taunters.indexOf(id ?? '');
    return place === -1 ? taunters.length + (id === ownId ? 1 : 0) : place;
  };
  const [taunt] = userIds
    .map((userId) => ({
      userId,
      text: selectChoice('mascot_message', state, leagueId, week, userId) || '',
    }))
    .filter(({ text }) => text)
    .sort((one, other) => rank(one.userId) - rank(other.userId));
  return taunt;
}

/** Mascots stand in the stadium above a football matchup, so it takes a team that has one. */
export function showMascotsForLeague(
  state: RootState,
  leagueId: string,
  userId: string | undefined,
): boolean {
  const league = selectLeague(state, leagueId);
  return (
    league?.sport === 'nfl' &&
    !checkIsBeforeSeason(league) &&
    getUserRosterId(state, leagueId, userId) !== undefined
  );
}
