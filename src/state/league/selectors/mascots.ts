import { createSelector } from 'reselect';
import config from '@/core/config';
import type { MascotItemType } from '@/core/services';
import type { RootState } from '@/core/store';
import { checkIsBeforeSeason, getDefaultMascotForUser } from '@/rules/league';
import { selectLeague, selectMembersById } from './inputs';
import { getUserRosterId } from './members';

/** Nothing until the catalogue has come. */
export const getDefaultMascot = (
  { iap }: RootState,
  userId: string | undefined,
): MascotItemType | undefined => iap.itemTypesMap[getDefaultMascotForUser(userId)];

type MemberInWeek = [state: RootState, leagueId: string, week: number, userId: string | undefined];

const selectChoice = (name: string, ...[state, leagueId, week, userId]: MemberInWeek) =>
  selectMembersById(state, leagueId)[userId ?? '']?.metadata?.[`${name}_leg_${week}`];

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
  }),
);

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
