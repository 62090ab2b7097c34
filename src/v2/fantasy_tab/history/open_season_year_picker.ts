import { closeGlobalModal, openGlobalModal } from '@/core/message_bus';
import { listFreeYears } from '@/rules/history';

/** Asks for a year before `bound` in which the league has no season yet. */
export function openSeasonYearPicker(
  taken: readonly { season: string }[],
  bound: string,
  onChoose: (year: string) => void,
): void {
  const years = listFreeYears(taken, bound);
  openGlobalModal({
    modal: 'picker',
    modalParams: {
      modalTitle: 'Select Year',
      backdropColor: '#eef2f7',
      backdropOpacity: 0.3,
      pickerData: years.map((year) => ({ value: year, label: year })),
      selectedValue: years.at(-1),
      onValueChange: (year) => {
        closeGlobalModal();
        if (year) onChoose(year);
      },
    },
  });
}
