import {
  getFlattenedLineGroupInfo,
  getFullLabelFromWagerType,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  getWagerTypesForPosition,
  isLineGroupCorrelated,
  type LineGroup,
  type PickedLines,
  type PlayerInGame,
  type WagerType,
} from '@/rules/picks';

/** A kind of line on a player's strip. */
export interface WagerTypeControl {
  wagerType: WagerType;
  /** Missing where the player has no such line now. */
  lineGroup?: LineGroup;
}

export const readWagerType = (group: LineGroup) => getFlattenedLineGroupInfo(group).wagerType ?? '';

/** All that a player of this position is measured by, the main kind first. */
export function listControls(
  groups: readonly LineGroup[],
  sport: string,
  position: string | undefined,
): WagerTypeControl[] {
  const offered = groups.map(readWagerType);
  const types = new Set([...getWagerTypesForPosition(sport, position), ...offered]);
  return [...types].map((wagerType) => ({
    wagerType,
    lineGroup: groups[offered.indexOf(wagerType)],
  }));
}

export function findHeldGroup(
  { lineGroupsMap }: PickedLines,
  sport: string,
  playerId: string,
): LineGroup | undefined {
  return Object.values(lineGroupsMap).find((group) => {
    const flat = getFlattenedLineGroupInfo(group);
    return flat.subjectId === playerId && flat.sport === sport;
  });
}

export const findHeldLineId = ({ lineIdsMap }: PickedLines, group: LineGroup | undefined) =>
  group && lineIdsMap[getUniqueIdForLineGroup(group)];

/** Whose pick on the slip a line can't go with. */
export function findRival(
  group: LineGroup,
  player: PlayerInGame,
  { lineGroupsMap }: PickedLines,
  players: Parameters<typeof isLineGroupCorrelated>[3],
): string | undefined {
  const rival = Object.values(lineGroupsMap).find((held) =>
    isLineGroupCorrelated(group, player, [held], players),
  );
  return rival && (getFlattenedLineGroupInfo(rival).subject?.last_name ?? 'this entry');
}

/** Where the usual words would say too little, or be too long. */
const OWN_LABELS: Partial<Record<string, Partial<Record<WagerType, string>>>> = {
  mlb: {
    strike_outs: 'STRIKE\nOUTS',
    bat_strike_outs: 'BATTER\nSO',
    hits_runs_and_rbis: 'HITS + RUNS\n+ RBIS',
  },
  nfl: {
    passing_and_rushing_yards: 'PASS +\nRUSH YDS',
    rushing_and_receiving_yards: 'RUSH +\nREC YDS',
  },
};
OWN_LABELS.cfb = OWN_LABELS.nfl;

const getLabel = (sport: string, wagerType: WagerType) =>
  OWN_LABELS[sport]?.[wagerType] ??
  (sport === 'mlb' ? getFullLabelFromWagerType : getShortLabelFromWagerType)(sport, wagerType);

function getLabelSize(label: string): number {
  const longest = Math.max(...label.split(/\s+/).map((word) => word.length));
  if (longest > 6 || label.length > 12) return 8;
  return label.length > 5 && longest > 3 ? 9 : 10;
}

/** What a strip calls a kind of line, and how large. */
export function describeWager(sport: string, wagerType: WagerType) {
  const label = getLabel(sport, wagerType);
  return { label: label.toUpperCase(), fontSize: getLabelSize(label) };
}
