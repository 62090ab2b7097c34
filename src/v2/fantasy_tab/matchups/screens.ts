import { declareScreens, modal } from '@/navigation';

export const matchupScreens = declareScreens({
  sheets: {
    select_week_with_schedule: modal(
      () => import('./weeks/schedule_week_picker'),
      'ScheduleWeekPicker',
      { label: 'Select Week' },
    ),
  },
});
