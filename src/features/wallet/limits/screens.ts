import { declareScreens, screen } from '@/navigation';

/** They stand in the profile's stack. */
export const responsibleGamingScreens = declareScreens({
  GenericStackScreens: {
    ResponsibleGamingIndexScreen: screen(() => import('./responsible_gaming_index_screen')),
    SelfExclusionIntroScreen: screen(() => import('./exclusion/self_exclusion_intro_screen')),
    SelfExclusionSelectScreen: screen(() => import('./exclusion/self_exclusion_select_screen')),
    SelfExclusionConfirmationScreen: screen(
      () => import('./exclusion/self_exclusion_confirmation_screen'),
    ),
    SelfExclusionStatusScreen: screen(() => import('./exclusion/self_exclusion_status_screen')),
    LimitsOnPlaySettingsScreen: screen(() => import('./limits_on_play_settings_screen')),
  },
});
