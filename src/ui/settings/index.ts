export { CellSetting } from './cell_setting';
export { CellSettingSwitch } from './cell_setting_switch';
export { getTileGap, LeagueSettingsCubeItem } from './league_settings_cube_item';
export type { SettingIconName } from './setting_icons';
export { SettingRowWithChoices } from './setting_row_with_choices';
export { SettingRowWithInput } from './setting_row_with_input';
export { SettingRowWithInputBox } from './setting_row_with_input_box';
export { SettingTooltip } from './setting_tooltip';
export {
  ActionMark,
  SettingsMenuItem,
  type SettingsMenuItemProps,
  SettingsSection,
} from './settings_menu_item';
export { Stepper } from './stepper';
export { SwitchItem } from './switch_item';
