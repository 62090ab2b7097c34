import { icon, pair } from '../art/marks';

/** The sections of league settings, to be tinted. */
export const leagueSettingsImages = {
  autoPickBan: pair('flash-outline', 'ban'),
  balance: icon('scale-outline'),
  calendarPlayoff: pair('calendar-outline', 'trophy'),
  calendarWaiver: pair('calendar-outline', 'time'),
  clock: icon('time-outline'),
  clockTrade: pair('time-outline', 'swap-horizontal'),
  cpu: icon('hardware-chip-outline'),
  draftboard: icon('draftboard'),
  leagueAdd: pair('shield-outline', 'add-circle'),
  leagueCheck: icon('shield-checkmark-outline'),
  leagueScoring: icon('calculator-outline'),
  leagueUser: icon('people-outline', 'gray'),
  leagueUserWhite: icon('people-outline'),
  match: icon('swords'),
  player: icon('person-outline'),
  playerWaiver: pair('person-outline', 'time'),
  sortingA: icon('swap-vertical'),
  team: icon('shirt-outline'),
  timer: icon('stopwatch-outline'),
  tradeCircle: icon('sync-circle-outline'),
  trophy: icon('trophy-outline'),
} as const;
