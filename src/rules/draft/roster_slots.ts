import { DEFAULT_ROSTER_POSITIONS } from '@/constants/league_defaults';
import { type BySport, forEachCompetition, isLeagueOfLegends } from '@/constants/sports';
import { BENCH, convertLeagueRosterPositionsToPositionList } from '@/rules/league/slots';
import { sumOf } from '@/utils/numbers';
import type { Draft, DraftSettings } from './types';

type Settings = DraftSettings | null | undefined;

const FOOTBALL = 'QB RB WR TE FLEX WRRB_FLEX REC_FLEX SUPER_FLEX K DEF'.split(' ');
const FOOTBALL_IDP = 'DL LB DB IDP_FLEX'.split(' ');
const ROLES = 'TOP JUN MID ADC SUP'.split(' ');
const USUAL_POSITIONS = 'QB RB WR TE K DEF'.split(' ');

/** In display order, in which a position comes before the slots that it shares with others. */
const STARTING_SLOTS: BySport<readonly string[]> = {
  nfl: [...FOOTBALL, ...FOOTBALL_IDP],
  nba: 'PG SG G SF PF F C UTIL'.split(' '),
  ...forEachCompetition(() => ROLES),
};

const DEFAULT_POSITION_LIMITS: BySport<Readonly<Record<string, number>>> = {
  nfl: { K: 3, DEF: 3 },
  ...forEachCompetition(() => Object.fromEntries(ROLES.map((role) => [role, 1]))),
};

/** The setting that counts a slot: "slots_super_flex". */
export const getSlotKey = (slot: string) => `slots_${slot.toLowerCase()}`;

export const getStartingSlots = (sport: string) => STARTING_SLOTS[sport] ?? [];

export const getPositionOrderArray = (sport: string) => getStartingSlots(sport).map(getSlotKey);
export const getPositionOrderRegularArray = () => FOOTBALL.map(getSlotKey);
export const getPositionOrderIdpArray = () => FOOTBALL_IDP.map(getSlotKey);

/** The kinds of starting slot that a draft has, each once. */
export const getDraftSlotKinds = (sport: string, settings: Settings) =>
  getStartingSlots(sport).filter((slot) => settings?.[getSlotKey(slot)]);

/** The positions whose players a draft needs. */
export function convertDraftSettingsToRosterPositions(
  sport: string,
  settings: Settings,
): readonly string[] {
  if (!settings) return [];
  if (!Object.keys(settings).some((key) => key.includes('slots_'))) {
    return isLeagueOfLegends(sport) ? ROLES : USUAL_POSITIONS;
  }
  return convertLeagueRosterPositionsToPositionList(getDraftSlotKinds(sport, settings), sport);
}

/** One entry a roster spot. The rounds that the starters leave over are the bench. */
export function convertDraftSettingsToLeagueRosterPositions(
  sport: string,
  settings: Settings,
  withBench = true,
): string[] {
  const leastCount = isLeagueOfLegends(sport) ? 1 : 0;
  const starters = getStartingSlots(sport).flatMap((slot) =>
    Array.from({ length: settings?.[getSlotKey(slot)] || leastCount }, () => slot),
  );
  const bench = withBench ? (settings?.rounds ?? 0) - starters.length : 0;
  return [...starters, ...Array.from({ length: bench }, () => BENCH)];
}

/** The rounds that the starting slots leave over: less than none in a draft that only adds to teams. */
export const countBench = ({ sport, settings }: Pick<Draft, 'sport' | 'settings'>) =>
  (settings?.rounds ?? 0) -
  sumOf(getPositionOrderArray(sport ?? '').map((key) => settings?.[key] ?? 0));

/** Slot → how many of it there are. */
export function countRosterPositions(positions: readonly string[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const position of positions) counts[position] = (counts[position] ?? 0) + 1;
  return counts;
}

export function generateDefaultRosterConfig(sport: string, rounds: number) {
  const usual = DEFAULT_ROSTER_POSITIONS[sport] ?? [];
  return countRosterPositions(Array.from({ length: rounds }, (_, index) => usual[index] ?? BENCH));
}

export const generateDefaultPositionLimitConfig = (sport: string) =>
  DEFAULT_POSITION_LIMITS[sport] ?? {};

/** How many players of a position a team may draft; nothing when there is no limit. */
export function getPositionalLimitAllowed(position: string, settings: Settings) {
  const limit = settings?.[`position_limit_${position.toLowerCase()}`] ?? 0;
  return limit > 0 && settings?.enforce_position_limits !== 0 ? limit : undefined;
}
