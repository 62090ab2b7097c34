/*
 * Declares the conversation screens by the navigator they belong to. Each is given as a function
 * that imports its code, so nothing is loaded by the declaration itself, and settings share a
 * stack with the people finder they open.
 */
import { declareScreens, screen, stack } from '@/navigation';

export const conversationScreens = declareScreens({
  GlobalFullscreenModals: {
    DmCreateModalScreen: screen(() => import('./dm_create_modal_screen'), {
      identity: 'selectedUsers',
    }),
    DmSettingsModal: stack('DmSettingsScreen', {
      DmSettingsScreen: screen(() => import('./settings/dm_settings_screen')),
      DmAddPeopleScreen: screen(() => import('./settings/dm_add_people_screen')),
    }),
  },
  // Pages of a league's chat panel.
  GenericStackScreens: {
    LeagueDmScreen: screen(() => import('./league/league_dm_screen')),
    LeagueDmCreationScreen: screen(() => import('./league/league_dm_creation_screen')),
  },
});
