import type { RootState } from '@/core/store';
import type { RosterDraftPick } from '@/rules/league';
import { parseServerTime } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { generateMap } from '@/utils/lists';
import { getServerTime } from '@/utils/server_time';
import { getDraftSize, getRoundNumberFromPick, getSlotNumberFromPick } from './pick_order';
import { getDraftPicksTradedMap, type RostersById } from './traded_picks';
import type { Draft, DraftPicksTradedMap, DraftRoster, DraftUser, PickHolder } from './types';

/** A slow draft that pauses by itself rests from 04:00 to 13:00 UTC: the night in America. */
export const AUTOPAUSE_START_TIME_DEFAULT = 4 * 60;
export const AUTOPAUSE_END_TIME_DEFAULT = 13 * 60;

const NOBODY: PickHolder = {};

function findCurrentCell(draft: Draft, tradedMap?: DraftPicksTradedMap) {
  const { currentPickNumber = 0, type, settings } = draft;
  const { teams } = getDraftSize(draft);
  const slot = getSlotNumberFromPick(currentPickNumber, teams, type, settings);
  const round = getRoundNumberFromPick(currentPickNumber, teams);
  return { slot, holder: tradedMap?.[round - 1]?.[slot - 1]?.user };
}

function isTurnOf(draft: Draft, userId: string, isOpen: boolean, tradedMap: DraftPicksTradedMap) {
  if (draft.type === 'auction') {
    return draft.status === 'drafting' && draft.metadata?.nominating_user_id === userId;
  }
  const { slot, holder } = findCurrentCell(draft, tradedMap);
  return holder ? holder.user_id === userId : isOpen && draft.draft_order?.[userId] === slot;
}

/** Whoever is on the clock when a draft pauses for the night may still pick. */
export function checkIsMyTurnToDraft(
  state: RootState,
  draft: Draft | undefined,
  league: { league_id?: string } | undefined,
  userId: string | undefined,
  rosters: RostersById,
  trades: readonly RosterDraftPick[],
  tradedMap?: DraftPicksTradedMap,
): boolean {
  if (!draft?.status || !userId || (draft.league_id && !league?.league_id)) return false;
  const isOpen =
    draft.status === 'drafting' || draft.metadata?.is_autopaused?.toLowerCase() === 'true';
  const traded = tradedMap ?? getDraftPicksTradedMap(state, draft, rosters, trades);
  return isTurnOf(draft, userId, isOpen, traded);
}

/** For lists of drafts: without a league at hand, and not during the night's pause. */
export function checkIsMyTurnToDraft2(
  state: RootState,
  draft: Draft | undefined,
  userId: string | undefined,
  rosters: readonly DraftRoster[],
  trades: readonly RosterDraftPick[],
  tradedMap?: DraftPicksTradedMap,
): boolean {
  if (!draft?.status || !userId) return false;
  const traded =
    tradedMap ?? getDraftPicksTradedMap(state, draft, generateMap(rosters, 'roster_id'), trades);
  return isTurnOf(draft, userId, draft.status === 'drafting', traded);
}

/** Who is on the clock; in an auction, who nominates. */
export function getCurrentDraftingSlotDataHelper(
  draft: Draft | undefined,
  userIdBySlot: Readonly<Partial<Record<number, string>>>,
  users: Readonly<Partial<Record<string, DraftUser>>>,
  tradedMap?: DraftPicksTradedMap,
): PickHolder {
  if (!draft) return NOBODY;
  const cell = findCurrentCell(draft, tradedMap);
  const slot = draft.type === 'auction' ? Number(draft.metadata?.nominating_slot) : cell.slot;
  return cell.holder ?? users[userIdBySlot[slot] ?? ''] ?? NOBODY;
}

/** Under whose id a user stands in a league's draft order: a co-owner acts for the team's owner. */
export function getRosterUserIdForCurrentUserOrCoOwner(
  { league }: RootState,
  leagueId: string | null | undefined,
  userId: string,
): string {
  const rosters = league.rostersInLeague[leagueId ?? ''] ?? [];
  if (rosters.some(({ owner_id }) => owner_id === userId)) return userId;
  return rosters.find(({ co_owners }) => co_owners?.includes(userId))?.owner_id ?? userId;
}

/** Whole seconds on the server's clock. An auction's ends at a time of its own. */
export function getTimeRemaining(
  pickTimer?: number | null,
  lastPickTime?: number | null,
  offerTimerEnd?: string | null,
): number {
  const now = getServerTime();
  const end = offerTimerEnd
    ? parseServerTime(offerTimerEnd)
    : (lastPickTime ?? now) + Duration.seconds(pickTimer ?? 0);
  return Math.max(0, Math.ceil((end - now) / Duration.seconds(1))) || 0;
}
