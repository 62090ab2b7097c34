import {
  getAllAvailableWagerTypes,
  getLinesSortRank,
  isFantasyPointsWagerType,
  isMlbBatterWagerType,
  isMlbPitcherWagerType,
  type WagerType,
} from '@/rules/picks';

/** Stands for all kinds of lines. */
export const ALL_WAGERS = 'ALL';

export interface WagerChip {
  value: WagerType;
  /** The group that begins with it. */
  divider?: 'batter' | 'pitcher' | 'plain';
}

interface ChipsOptions {
  sport: string;
  /** The kinds that a player has lines of; all of the sport's while that isn't known. */
  offered?: readonly WagerType[];
  /** Only some kinds can be picked where the user is: the others come last. */
  isPlaceLimited?: boolean;
  hasAll: boolean;
  hasDividers: boolean;
}

const UNRANKED = 100;

function findDivider(value: WagerType, before: WagerType | undefined): WagerChip['divider'] {
  if (!before) return undefined;
  if (isFantasyPointsWagerType(value)) return 'plain';
  if (isMlbBatterWagerType(value) && !isMlbBatterWagerType(before)) return 'batter';
  return isMlbPitcherWagerType(value) && !isMlbPitcherWagerType(before) ? 'pitcher' : undefined;
}

export function listWagerChips(options: ChipsOptions): WagerChip[] {
  const { sport, offered = [], isPlaceLimited, hasAll } = options;
  const isBarred = (type: WagerType) => !!isPlaceLimited && !isFantasyPointsWagerType(type);
  const rankOf = (type: WagerType) => getLinesSortRank(sport, type) ?? UNRANKED;
  const types = Object.keys(getAllAvailableWagerTypes(sport))
    .filter((type) => offered.length === 0 || offered.includes(type))
    .sort(
      (one, other) =>
        Number(isBarred(one)) - Number(isBarred(other)) || rankOf(one) - rankOf(other),
    );
  const values = hasAll ? [ALL_WAGERS, ...types] : types;
  return values.map((value, index) => ({
    value,
    divider: options.hasDividers ? findDivider(value, values[index - 1]) : undefined,
  }));
}
