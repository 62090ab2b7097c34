export { AppIconSwitch, type IconSwitchOption } from './app_icon_switch';
export { AppTextSwitch, type TextSwitchOption } from './app_text_switch';
export type { ConfirmSwitch, SwitchIndex } from './knob_switch';
export { RoundCheckbox } from './round_checkbox';
export { ThemedSwitch } from './themed_switch';
export { TitleSwitchRow } from './title_switch_row';
