/*
 * Builds the archive and leave actions of a squad on top of one shared league exit. Both ask
 * through a confirmation modal, and the request goes to `exit.leave` when the user confirms.
 */
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { leaveLeague, updateLeagueOrdering } from '@/state/league';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { useLeagueExit } from '@/v2/fantasy_tab/league_settings/menu/use_league_exit';

/** The ways out of a squad. Each ends at the picks, where another squad's chat takes its place. */
export function useSquadExit(leagueId: string) {
  const dispatch = useAppDispatch();
  const isSelected = useAppSelector(
    ({ sharedNavParams }) => sharedNavParams.selectedSquadLeagueId === leagueId,
  );
  // The selection is cleared just when it points at this squad; leaving one squad must not close
  // the chat of another.
  const exit = useLeagueExit(() => {
    if (isSelected) dispatch(setSharedNavSelectedSquadLeagueId(null));
    navigateMain('PicksIndexScreen:Screen');
  });

  const archive = () =>
    navigateMain('ConfirmationModal', {
      title: 'Archive squad?',
      description:
        'It leaves your lists, until you bring it back among your squads. The others won’t notice.',
      onConfirm: () =>
        exit.leave({
          // An order below 0 is what marks a squad as archived, and the general settings page
          // hides its archive row by the same test. The membership itself is not touched, unlike
          // in `leave`.
          request: () => dispatch(updateLeagueOrdering({ [leagueId]: -1 })),
          toast: { icon: 'success', text: 'Done!' },
        }),
    });
  const leave = () =>
    navigateMain('ConfirmationModal', {
      title: 'Leave squad?',
      description: 'You won’t see its chat and picks any more, unless somebody invites you again.',
      onConfirm: () => exit.leave({ request: () => dispatch(leaveLeague(leagueId)) }),
    });
  return { exit, archive, leave };
}
