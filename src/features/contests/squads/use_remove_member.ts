/*
 * Offers a pop-up menu for one member and sends the removal when its entry is pressed. `openMenu`
 * dispatches the menu and `remove` does the sending, whose progress comes back as `isRemoving`.
 */
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type LeagueUser, removeLeagueUser } from '@/state/league';
import { openPopUpMenu } from '@/state/native_ui';
import { useSending } from '@/ui/hooks';
import { ColorsV2 } from '@/ui/theme';

/** The menu with which a captain takes somebody out of the squad. */
export function useRemoveMember(leagueId: string) {
  const dispatch = useAppDispatch();
  const { loading: isRemoving, send } = useSending();

  const remove = ({ user_id: userId, display_name: name }: LeagueUser) =>
    send({
      request: () => dispatch(removeLeagueUser(leagueId, userId)),
      toast: { icon: 'success', text: `@${name} has been removed` },
      // Just the first of the errors is shown, so a failure with several reasons still gives one
      // toast.
      onErrors: ([reason]) => showToast({ icon: 'error', text: `Error: ${reason}` }),
    });
  // Opening the menu removes nobody; the request waits for the press on its one entry.
  const openMenu = (member: LeagueUser) =>
    dispatch(
      openPopUpMenu([
        {
          menuTitle: `Edit ${member.display_name}`,
          title: 'Remove',
          titleColor: ColorsV2.ERROR_RED,
          onPress: () => remove(member),
        },
      ]),
    );
  return { isRemoving, openMenu };
}
