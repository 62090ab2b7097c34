import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import type { divisionScreens } from './screens';

const DIVIDED = 'Finders Keepers';

export const divisionSamples = {
  EditLeagueDivisionsSettingsScreen: { divided: inLeague(DIVIDED), undivided: inLeague() },
  EditLeagueDivisionsNumScreen: inLeague(DIVIDED),
  EditLeagueDivisionsMembersScreen: inLeague(DIVIDED),
} satisfies TourSamples<typeof divisionScreens>;
