/*
 * Registers the squad screens, grouped by the navigator that shows them, with modules that are
 * imported lazily. The keys are the route names: the settings pages pass `EditSquadMembersScreen`
 * and `PicksSquadSettingsScreen` to `navigateMain`, so a renamed key must change there too.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';

export const squadScreens = declareScreens({
  /** Among the pages of a league's settings. */
  GenericStackScreens: {
    EditSquadMembersScreen: screen(() => import('./edit_squad_members_screen')),
  },
  GlobalFullscreenModals: {
    PicksSquadSettingsModal: stack('PicksSquadSettingsIndexScreen', {
      PicksSquadSettingsIndexScreen: screen(
        () => import('./over_under_squad_settings_index_screen'),
        'OverUnderSquadSettingsIndexScreen',
      ),
      PicksSquadSettingsScreen: screen(
        () => import('./over_under_squad_settings_screen'),
        'OverUnderSquadSettingsScreen',
      ),
    }),
  },
  fullModals: {
    create_squad_promo: modal(() => import('./create_squad_promo_modal'), 'CreateSquadPromoModal', {
      label: 'Found a squad',
    }),
  },
});
