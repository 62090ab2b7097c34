/*
 * Sample parameters for opening the scoring form as commissioner, as member and for basketball,
 * checked against the declared screens by type.
 */
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { scoringSettingsScreens } from './screens';

export const scoringSettingsSamples = {
  EditLeagueScoringSettingsScreen: {
    commissioner: inLeague(),
    member: inLeague('The Long Haul'),
    basketball: inLeague('Hardwood Social'),
  },
} satisfies TourSamples<typeof scoringSettingsScreens>;
