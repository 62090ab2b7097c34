import { icon, pair } from '../art/marks';

/** The menus of league settings and of the commissioner. */
export const leagueMenuImages = {
  bound: icon('link'),
  commish: icon('whistle'),
  display01: icon('color-palette-outline'),
  draftboard01: icon('draftboard'),
  file: icon('document-text-outline'),
  league: icon('shield-outline'),
  leagueLegend: icon('trophy-outline'),
  leagueScoring: icon('calculator-outline'),
  leagueUser: icon('people-outline'),
  mail: icon('mail-outline'),
  match: icon('swords'),
  mc: icon('megaphone-outline'),
  notifications01: icon('notifications-outline'),
  playerWaiver2: pair('person-outline', 'time'),
  readedMail: icon('mail-open-outline'),
  signOut: icon('log-out-outline'),
  squad: icon('people-circle-outline'),
  team: icon('shirt-outline'),
  thunderCircle: icon('flash-outline'),
  trash: icon('trash-outline'),
} as const;
