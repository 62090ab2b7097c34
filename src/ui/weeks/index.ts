export { ScoreWeekSelectorModal } from './score_week_selector_modal';
export { describeWeekDates } from './week_dates';
export { describePlayoffWeek, SelectWeekModal, WeekPicker } from './week_picker';
export { WeekSelector, type WeekSelectorProps } from './week_selector';
