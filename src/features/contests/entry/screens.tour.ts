/*
 * Supplies sample parameters for the two screens of a contest entry: each awaits an entry from
 * `ownEntry` and passes its `parlay_id` on.
 */
import { ownEntry } from '@/features/picks/entries/screens.tour';
import type { TourSamples } from '@/navigation';
import type { contestEntryScreens } from './screens';

export const contestEntrySamples = {
  ContestEntryDetailScreen: async (demo) => ({ parlayId: (await ownEntry(demo)).parlay_id }),
  cancel_contest_entry: async (demo) => ({ parlayId: (await ownEntry(demo)).parlay_id }),
} satisfies TourSamples<typeof contestEntryScreens>;
