export type PanelPlace = 'collapsed' | 'default' | 'expanded';

/** From the lowest to the highest. */
export const PLACES: readonly PanelPlace[] = ['collapsed', 'default', 'expanded'];

interface Window {
  height: number;
  /** What the system's bars take at the top and the foot. */
  top: number;
  bottom: number;
  isIos: boolean;
  /** In an auction the player and the bids stand above the tabs. */
  auction?: 'running' | 'resting';
}

/** Expanded, the header and a strip of the board stay free. */
const FREE_ABOVE = 65;
const TABS = 64;

/** How high the panel is at each of its places. */
export function getPanelHeights({ height, top, bottom, isIos, auction }: Window) {
  const hasHomeBar = isIos && bottom > 0;
  const head = { running: 133, resting: 64, none: 0 }[auction ?? 'none'];
  return {
    collapsed: (hasHomeBar ? 110 : Math.max(80, TABS + bottom)) + head,
    default: Math.min(0.45 * height, hasHomeBar ? 370 : 294) + head,
    expanded: height - top - FREE_ABOVE,
  } satisfies Record<PanelPlace, number>;
}

export type PanelHeights = ReturnType<typeof getPanelHeights>;

/** How far down each place is from the highest. */
export const getPanelOffsets = (heights: PanelHeights) =>
  PLACES.map((place) => heights.expanded - heights[place]);
