export { ScoreWeekSelectorModal } from './score_week_selector_modal';
export type { WeekItem } from './week_dates';
export { SelectWeekModal, WeekPicker } from './week_picker';
export { WeekSelector, type WeekSelectorProps } from './week_selector';
