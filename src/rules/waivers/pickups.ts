import { WAIVER_TYPE } from '@/constants/league';
import { compareIds } from '@/utils/ids';
import type { LeagueRules } from '../league';

type Settings = Readonly<Partial<Record<string, number>>> | null | undefined;
type Ids = readonly string[] | null;

/** Claims carry a bid out of each team's budget. */
export const isFaabLeague = (settings: Settings) => settings?.waiver_type === WAIVER_TYPE.FAAB;

export const getRemainingBudget = (league: Settings, roster: Settings) =>
  Math.max(0, (league?.waiver_budget ?? 0) - (roster?.waiver_budget_used ?? 0));

/** 0 where a team may have any number of them. */
export const getPositionLimit = (settings: Settings, position: string | null | undefined) =>
  settings?.[`position_limit_${position?.toLowerCase()}`] ?? 0;

interface Holdings {
  players?: Ids;
  reserve?: Ids;
  taxi?: Ids;
}

/** Below 0 for a team that is over its size. The reserve and the taxi squad take no slots. */
export function countOpenSlots(
  rosterPositions: readonly string[],
  { players, reserve, taxi }: Holdings = {},
): number {
  const elsewhere = (reserve?.length ?? 0) + (taxi?.length ?? 0);
  return rosterPositions.length - (players?.length ?? 0) + elsewhere;
}

/** How many players a team must let go before its lineup is open again. */
export const countSurplus = (
  { roster_positions: slots, settings }: Pick<LeagueRules, 'roster_positions' | 'settings'>,
  roster?: Holdings,
): number => (settings.capacity_override ? 0 : Math.max(0, -countOpenSlots(slots ?? [], roster)));

interface Claim {
  transaction_id: string;
  settings?: Settings;
}

const LAST = Number.MAX_SAFE_INTEGER;

/** The order in which one team's claims are tried. One without a bid goes before every bid. */
export const compareOwnClaims = (first: Claim, second: Claim) =>
  (second.settings?.waiver_bid ?? LAST) - (first.settings?.waiver_bid ?? LAST) ||
  (first.settings?.priority ?? LAST) - (second.settings?.priority ?? LAST) ||
  compareIds(first.transaction_id, second.transaction_id);
