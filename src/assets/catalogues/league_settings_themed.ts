import { icon } from '../art/marks';

/** The sections of league settings, in the colour for each theme. */
export const themedLeagueSettingsImages = {
  calendarDark: icon('calendar', 'gray', 16),
  calendarLight: icon('calendar', 'slate', 16),
  clockDark: icon('time', 'gray', 16),
  clockLight: icon('time', 'slate', 16),
  cpuDark: icon('hardware-chip', 'gray', 16),
  cpuLight: icon('hardware-chip', 'slate', 16),
  leagueAddDark: icon('add-circle', 'gray', 16),
  leagueAddLight: icon('add-circle', 'slate', 16),
  leagueCheckDark: icon('shield-checkmark', 'gray', 16),
  leagueCheckLight: icon('shield-checkmark', 'slate', 16),
  leagueUserDark: icon('people', 'gray', 16),
  leagueUserLight: icon('people', 'slate', 16),
  playerDark: icon('person', 'gray', 16),
  playerLight: icon('person', 'slate', 16),
  rosterDark: icon('list', 'gray', 16),
  rosterLight: icon('list', 'slate', 16),
  sortDark: icon('swap-vertical', 'gray', 16),
  sortLight: icon('swap-vertical', 'slate', 16),
  timerDark: icon('stopwatch', 'gray', 16),
  timerLight: icon('stopwatch', 'slate', 16),
} as const;
