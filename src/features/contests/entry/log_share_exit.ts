import { AnalyticsTracker } from '@/core/analytics';
import { readPromoLineIds } from '@/features/picks/lines/line_views';
import { entrySlip } from '@/features/picks/slip/entry_slip';
import { type ContestLocation, getContestEventData, type Parlay } from '@/rules/picks';

/** How somebody has left the place where an entry can be shared. */
export type ShareExit =
  'closeWithoutSharing' | 'entries' | 'closeShareModalWithoutSharing' | 'shared';

/** What the slip tells of the entry that is made of it. */
export interface EntryOrigin {
  isCopy: boolean;
  promoId: string | null;
  contestAnalytics: ContestLocation | null;
}

/** An entry that has just been placed. Its slip is emptied right after. */
export interface PlacedEntry {
  parlay: Parlay;
  origin: EntryOrigin;
}

export function readOrigin(): EntryOrigin {
  const { copyParlayId, promoId, contestAnalytics } = entrySlip.read();
  return { isCopy: !!copyParlayId, promoId, contestAnalytics };
}

export function logShareExit(
  reason: ShareExit,
  parlay: Parlay,
  { isCopy, promoId, contestAnalytics }: EntryOrigin = readOrigin(),
): void {
  // Whoever doesn't share is not asked with that group again.
  if (reason !== 'shared') entrySlip.read().setSlipState({ lastSharedLeagueId: null });
  AnalyticsTracker.trackDfsShareExit(
    reason,
    getContestEventData(parlay, isCopy, readPromoLineIds(), promoId, contestAnalytics ?? undefined),
  );
}
