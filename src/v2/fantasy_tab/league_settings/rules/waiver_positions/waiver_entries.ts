import { getRemainingBudget, isFaabLeague } from '@/rules/waivers';
import type { League, Roster } from '@/state/league';
import { readNumber } from '@/utils/numbers';

/** As it is typed. */
export interface WaiverEntry {
  position?: string;
  budget?: string;
}

const totalOf = ({ settings }: League) => ({ waiver_budget: settings.waiver_budget ?? 100 });

/** A team's place in the waiver order and what it has left to bid, as typed or as held. */
export const showEntry = (league: League, { settings }: Roster, entry: WaiverEntry = {}) => ({
  position: entry.position ?? String(settings?.waiver_position ?? ''),
  budget: entry.budget ?? String(getRemainingBudget(totalOf(league), settings)),
});

/** A team's settings with what was typed. What is no number leaves the budget, and means the first place. */
export function applyEntry(
  league: League,
  { settings }: Roster,
  { position, budget }: WaiverEntry,
) {
  const left = budget === undefined ? undefined : readNumber(budget, { isWhole: true, min: 0 });
  const isChanged = left !== undefined && isFaabLeague(league.settings);
  return {
    ...settings,
    ...(position !== undefined && {
      waiver_position: readNumber(position, { isWhole: true, min: 1 }) ?? 1,
    }),
    ...(isChanged && {
      waiver_budget_used: Math.max(0, totalOf(league).waiver_budget - left),
    }),
  };
}
