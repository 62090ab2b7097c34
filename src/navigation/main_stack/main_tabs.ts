import { KEYS } from '@/core/localisation';
import type { IconName } from '@/ui/icons';
import type { TabName } from '../routes/route_names';
import type { TabKey } from '../routes/route_registry';

export interface MainTab {
  name: TabName;
  label: (typeof KEYS)['navigation']['fantasy'];
  icon: IconName;
  /** Where the tab's stack starts. */
  initialRoute: string;
  /** Whose screens the route registry lists under this key. */
  routes: TabKey;
}

/**
 * The tabs in the order of the bottom bar. A new one is a row here, and its screens under the same
 * key in the app's route registry.
 */
export const MAIN_TABS: readonly MainTab[] = [
  {
    name: 'FantasyTab',
    label: KEYS.navigation.fantasy,
    icon: 'trophy',
    initialRoute: 'LeagueExperience',
    routes: 'Fantasy',
  },
];
