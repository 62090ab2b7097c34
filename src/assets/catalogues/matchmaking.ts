import { icon, token } from '../art/marks';

/** The cards for creating, joining and finding a league. */
export const matchmakingImages = {
  basketball_icon: token('basketball', 'yellow', 40),
  cbb_icon: token('bracket', 'orange', 40),
  commish_icon: icon('whistle', 'gray'),
  football_icon: token('american-football', 'mint', 40),
  join_icon: icon('enter-outline', 'gray'),
  lol_icon: token('rift', 'aqua', 40),
  lounge_icon: token('people', 'lilac', 40),
  match_settings_light: icon('options', 'navy'),
  money_icon: icon('cash-outline', 'gray'),
  search_icon_dark: icon('search'),
  search_icon_light: icon('search', 'navy'),
  settings_icon: icon('settings-outline', 'gray'),
  slider_handle: token('code', 'mint', 28),
  teams_icon: icon('people-outline', 'gray'),
  time_icon: icon('time-outline', 'gray'),
} as const;
