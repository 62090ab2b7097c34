export { AccountPage } from './account_page';
export { CARD_AVATAR_WIDTH, PersonCard } from './person_card';
export {
  ActionMark,
  SettingsItem,
  type SettingsItemProps,
  SettingsSection,
  SwitchItem,
} from './settings_item';
