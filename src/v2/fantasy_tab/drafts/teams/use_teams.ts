/*
 * Builds the list of teams that the team tab shows. The draftboard gives one list of picks for
 * each slot, and the slot number leads to the user id, the user and, in a league, the member's own
 * avatar.
 */
import { useAppSelector } from '@/core/store';
import { getDraftboardData, getUserIdMapBySlot, getUsersInDraftMap } from '@/state/draft';
import { useRoom } from '../room';

/** The draft's teams with their picks: the user's own first, then by slot. */
export function useTeams() {
  const { draftId, leagueId, ownerId, slot: ownSlot } = useRoom();
  const userIds = useAppSelector((state) => getUserIdMapBySlot(state, draftId));
  const users = useAppSelector((state) => getUsersInDraftMap(state, draftId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId ?? '']);
  const picksBySlot = useAppSelector(
    (state) => getDraftboardData(state, draftId, leagueId, ownerId).rosterPlayers,
  );
  const teams = picksBySlot.map((picks, index) => {
    // Slots count from 1 and the array from 0.
    const slot = index + 1;
    const userId = userIds[slot];
    const held = userId ? users[userId] : undefined;
    // A bot is treated as nobody: its team has no user id and is called by its slot, such as "Slot
    // 3".
    const user = held?.user_is_bot ? undefined : held;
    return {
      slot,
      userId: user?.user_id,
      name: user?.user_display_name ?? `Slot ${slot}`,
      avatar: (userId && members?.[userId]?.metadata?.avatar) || user?.user_avatar,
      picks,
    };
  });
  // Only the own slot scores 1, all others tie at 0, and the stable sort keeps ties in slot order:
  // own slot 3 of 4 gives 3, 1, 2, 4. Sorting in place is fine because `map` has just made this
  // array.
  return teams.sort((a, b) => Number(b.slot === ownSlot) - Number(a.slot === ownSlot));
}

export type DraftTeam = ReturnType<typeof useTeams>[number];
