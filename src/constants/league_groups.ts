/*
 * Answers which sports are browsed by group, which group each of them starts with, and what title
 * a group gets. A title depends on the group first and the sport second: a missing group names the
 * whole sport, and a sport without groups gets an empty string.
 */
import type { BySport } from './sports';

/** College sports have too many teams for one list, and are shown a conference at a time. */
const SPORTS_WITH_GROUPS: readonly string[] = ['cfb', 'cbb'];
const DEFAULT_GROUPS: BySport<string> = { cfb: 'TOP-25', cbb: 'TOP-25' };
const DEFAULT_PICKS_GROUPS: BySport<string> = {};

const CONFERENCE_NAMES: Partial<Record<string, string>> = {
  'BIG-12': 'Big 12',
  'BIG-SKY': 'Big Sky',
  'BIG-SOUTH-OVC': 'Big South - OVC',
  'BIG-TEN': 'Big Ten',
  'CONFERENCE-USA': 'Conference USA',
  'IA-INDEPENDENTS': 'IA Independents',
  'IAA-INDEPENDENTS': 'IAA Independents',
  IVY: 'Ivy',
  'MID-AMERICAN': 'Mid-American',
  'MISSOURI-VALLEY': 'Missouri Valley',
  'MOUNTAIN-WEST': 'Mountain West',
  NORTHEAST: 'Northeast',
  'PATRIOT-LEAGUE': 'Patriot League',
  PIONEER: 'Pioneer',
  SOUTHERN: 'Southern',
  SOUTHLAND: 'Southland',
  'SUN-BELT': 'Sun Belt',
};

export const getSportsWithLeagueGroups = () => SPORTS_WITH_GROUPS;
export const isSportWithLeagueGroups = (sport: string) => SPORTS_WITH_GROUPS.includes(sport);
export const getDefaultLeagueGroupsBySport = () => DEFAULT_GROUPS;
export const getDefaultLeagueGroupsBySportForDfs = () => DEFAULT_PICKS_GROUPS;

export function getDisplayNameForCollegeConference(key: string): string {
  // A key without an entry keeps its capitals and only loses its hyphens, so TOP-25 reads TOP 25
  // and BIG-WEST-2 reads BIG WEST 2.
  return CONFERENCE_NAMES[key] ?? key.replaceAll('-', ' ');
}

export function getDisplayNameForSportLeagueGroup(sport: string, group?: string | null): string {
  // This comes before the check of the sport, so nfl without a group is ALL NFL. An empty string
  // counts as no group too.
  if (!group) return `ALL ${sport.toUpperCase()}`;
  return isSportWithLeagueGroups(sport) ? getDisplayNameForCollegeConference(group) : '';
}
