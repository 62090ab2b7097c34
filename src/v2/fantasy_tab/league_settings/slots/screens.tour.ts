/*
 * Sample parameters for the roster settings screen, one set per case, checked by `satisfies`
 * against the screen declarations.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { slotSettingsScreens } from './screens';

export const slotSettingsSamples = {
  EditLeagueRosterSettingsScreen: {
    football: inLeague(),
    basketball: inLeague('Hardwood Social'),
    member: inLeague('The Long Haul'),
  },
} satisfies TourSamples<typeof slotSettingsScreens>;
