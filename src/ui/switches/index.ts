export { AppIconSwitch } from './app_icon_switch';
export { AppTextSwitch } from './app_text_switch';
export { RoundCheckbox } from './round_checkbox';
export { ThemedSwitch } from './themed_switch';
export { TitleSwitchRow } from './title_switch_row';
