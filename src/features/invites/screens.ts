/*
 * Declares the invite screens, two full-screen ones and a sheet, each behind a dynamic import so
 * that its module is loaded on demand.
 */
import { declareScreens, modal, screen } from '@/navigation';

export const inviteScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueInviteScreen: screen(() => import('./league_invite_screen')),
    RecruitLeagueMembersScreen: screen(() => import('./recruit_league_members_screen')),
  },
  sheets: {
    league_pending_invite: modal(
      () => import('./league_card/pending_invitation_modal'),
      'PendingInvitationModal',
    ),
  },
});
