/*
 * Registers the people screens and their sheet under the names used to open them, each with an
 * import that runs only when it is called for.
 */
import { declareScreens, modal, screen } from '@/navigation';

/**
 * The sheet's key has to match the modal name passed to openGlobalModal, and its second argument
 * the exported component.
 */
export const peopleSettingsScreens = declareScreens({
  GenericStackScreens: {
    EditLeagueCommissionerScreen: screen(() => import('./edit_league_commissioner_screen')),
    EditLeagueCoOwnersScreen: screen(() => import('./edit_league_co_owners_screen')),
    EditLeagueMembersScreen: screen(() => import('./edit_league_members_screen')),
    EditLeagueMembersAssignScreen: screen(() => import('./edit_league_members_assign_screen')),
    EditLeagueMembersRemoveScreen: screen(() => import('./edit_league_members_remove_screen')),
  },
  sheets: {
    league_member_edit: modal(() => import('./league_member_edit_modal'), 'LeagueMemberEditModal', {
      label: 'Edit member',
    }),
  },
});
