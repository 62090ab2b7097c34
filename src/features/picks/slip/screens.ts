import { declareScreens, modal } from '@/navigation';

export const slipScreens = declareScreens({
  sheets: {
    squad_custom_amount: modal(
      () => import('./squad_custom_amount_modal'),
      'SquadCustomAmountModal',
      {
        label: 'Enter custom amount',
        hideGrabHandle: true,
      },
    ),
    overwrite_entry: modal(() => import('./overwrite_entry_modal'), 'OverwriteEntryModal', {
      label: 'Overwrite existing entry',
      hideGrabHandle: true,
    }),
  },
});
