export { CHOICE_HEIGHT, ChoiceList, getChoiceSheetHeight } from './choice_list';
export { CountryCodeSelector } from './country_code_selector';
export { DollarSlider } from './dollar_slider';
export { DropdownSelect } from './dropdown_select';
export { MultiSliderModal } from './multi_slider_modal';
export { PickerModal } from './picker_modal';
export { RadioSelectionModal } from './radio_selection_modal';
export { SelectSeasonModal } from './select_season_modal';
export { TimePickerModal } from './time_picker_modal';
