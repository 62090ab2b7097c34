/*
 * Offers a button that opens a number prompt for an entry's tiebreaker and saves what is typed.
 * The prompt hands its text to the save step, which reads it as a number, dispatches the update
 * and reports the outcome in a toast. The button's label comes from the store, so it follows the
 * saved value.
 */
import { closeGlobalModal, openGlobalModal, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateTiebreaker } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { closeThen } from '@/ui/sheets';
import { getMainColorForSport } from '@/ui/theme';
import { readNumber } from '@/utils/numbers';

interface TiebreakerButtonProps {
  leagueId: string;
  rosterId: number;
  /**
   * Without a champion the button is disabled.
   */
  hasChampion: boolean;
}

/** One sheet leaves before the other comes. */
const BETWEEN_SHEETS = 500;

/** Asks for the final's points, which part brackets that are level. */
export function TiebreakerButton({ leagueId, rosterId, hasChampion }: TiebreakerButtonProps) {
  const dispatch = useAppDispatch();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const tiebreaker = useAppSelector(
    ({ league }) => league.rostersInLeagueMap[leagueId]?.[rosterId]?.settings?.tiebreaker,
  );

  const save = async (text: string) => {
    const points = readNumber(text);
    // Tested against undefined and not for truthiness, so an entered 0 still goes on to be saved.
    // Unreadable text ends here, before any request.
    if (points === undefined) return showToast({ icon: 'error', text: 'Invalid entry' });
    const { errors } = await dispatch(updateTiebreaker(leagueId, rosterId, points));
    showToast(
      errors
        ? { icon: 'error', text: 'Unable to save tiebreaker' }
        : { icon: 'success', text: 'Tiebreaker saved!' },
    );
  };

  // An open sheet is closed first and the prompt follows after the pause. It starts from the held
  // tiebreaker, or empty if there is none.
  const ask = () =>
    closeThen(
      closeGlobalModal,
      () =>
        openGlobalModal({
          modal: 'input_prompt',
          modalParams: {
            modalTitle: 'Tiebreaker',
            name: 'Combined points in championship',
            value: tiebreaker || '',
            keyboardType: 'numeric',
            onUpdateValue: save,
          },
        }),
      BETWEEN_SHEETS,
    );

  return (
    <OutlineButton
      borderColor={getMainColorForSport('cbb')}
      disable={!hasChampion}
      height={32}
      onPress={ask}
      text={tiebreaker ? `UPDATE TIEBREAKER (${tiebreaker})` : 'SET TIEBREAKER'}
      textStyles={{ fontSize: isSmallScreen ? 11 : 12, letterSpacing: 1 }}
    />
  );
}
