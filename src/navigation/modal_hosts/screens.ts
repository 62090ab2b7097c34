import { declareScreens, modal, screen } from '../routes/screen_interface';

/** The kit's questions and choosers, which belong to no one feature. */
export const kitScreens = declareScreens({
  GlobalBottomOverlayModals: {
    ConfirmationModal: screen(() => import('@/ui/dialogs/confirmation_modal')),
  },
  sheets: {
    input_prompt: modal(() => import('@/ui/dialogs/input_prompt_modal'), 'InputPromptModal'),
    android_permission_rejected: modal(
      () => import('@/ui/dialogs/permission_rejected_modal'),
      'AndroidPermissionRejectedModal',
      { label: 'Permission needed', hideGrabHandle: true },
    ),
    info: modal(() => import('@/ui/dialogs/info_modal'), 'InfoModal', { hideGrabHandle: true }),
    review: modal(() => import('@/ui/dialogs/review_prompt_modal'), 'ReviewPromptModal', {
      hideGrabHandle: true,
      refusesClose: true,
    }),
    picker: modal(() => import('@/ui/pickers/picker_modal'), 'PickerModal'),
    time_picker: modal(() => import('@/ui/pickers/time_picker_modal'), 'TimePickerModal'),
    select_season: modal(() => import('@/ui/pickers/select_season_modal'), 'SelectSeasonModal'),
    select_week: modal(() => import('@/ui/weeks/week_picker'), 'WeekPicker'),
    scores_week_selection: modal(
      () => import('@/ui/weeks/score_week_selector_modal'),
      'ScoreWeekSelectorModal',
      { label: 'Select a week' },
    ),
  },
  fullModals: {
    qr_code: modal(() => import('@/ui/dialogs/showcase_modals'), 'QRCodeModal', {
      label: 'QR code',
    }),
    user_avatar: modal(() => import('@/ui/dialogs/showcase_modals'), 'UserAvatarModal', {
      label: 'Profile picture',
    }),
  },
});
