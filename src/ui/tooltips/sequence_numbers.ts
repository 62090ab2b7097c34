import type { TabWithTooltips } from '@/state/native_popup';

// The steps of each area's first-use hints. Devices have stored these numbers.

export enum PicksTooltipSequenceNumber {
  MoreLess = 1,
  Multipliers = 2,
  Research = 3,
  PotentialPayout = 4,
  ViewMyContests = 6,
  CreateSquad = 7,
}

export enum FantasyTooltipSequenceNumber {
  LeagueDM = 0,
}

export enum ScoresTooltipSequenceNumber {
  CustomizeMenu = 0,
}

export enum FeedTooltipSequenceNumber {
  ExploreChannels = 0,
  AddChannel = 1,
}

export enum MiniTooltipSequenceNumber {
  SportsAddons = 0,
  LeagueDropdown = 1,
  ManageMini = 2,
}

export enum GlobalTooltipSequenceNumber {
  DM = 2,
}

const STEPS: Partial<Record<TabWithTooltips, Record<string, string | number>>> = {
  picks: PicksTooltipSequenceNumber,
  fantasy: FantasyTooltipSequenceNumber,
  scores: ScoresTooltipSequenceNumber,
  feed: FeedTooltipSequenceNumber,
  minis: MiniTooltipSequenceNumber,
  global: GlobalTooltipSequenceNumber,
};

/** Passes over numbers that no step has: the counter would wait there for ever. */
export function getStepAfter(key: TabWithTooltips, step: number): number {
  const numbers = Object.values(STEPS[key] ?? {}).filter((value) => typeof value === 'number');
  return numbers.find((number) => number > step) ?? step + 1;
}
