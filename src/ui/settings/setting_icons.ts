import { AppImages } from '@/assets/catalogues/general';
import { leagueSettingsImages as plain } from '@/assets/catalogues/league_settings';
import { themedLeagueSettingsImages as themed } from '@/assets/catalogues/league_settings_themed';

const settingIcons = {
  ...themed,
  ...plain,
  sorting: plain.sortingA,
  bracket: AppImages.college_bracket,
} as const;

export type SettingIconName = keyof typeof settingIcons;

/** Those with a colour of their own are small, and are drawn as they are. */
export const getSettingIcon = (name: SettingIconName) => ({
  source: settingIcons[name],
  hasOwnColor: name in themed,
});
