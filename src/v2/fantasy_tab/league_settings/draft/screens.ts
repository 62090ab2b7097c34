import { declareScreens, screen } from '@/navigation';

/** In the menu of a league, and in the draft room. */
export const draftSettingsScreens = declareScreens({
  GenericStackScreens: {
    DraftboardSettingsScreen: screen(() => import('./draftboard_settings_screen')),
  },
});
