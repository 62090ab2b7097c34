import type { COUNTERS, DISMISSABLE, FLAG_MAPS, FLAGS, TABS_WITH_TOOLTIPS } from './fields';

export type Flag = (typeof FLAGS)[number];
export type Counter = (typeof COUNTERS)[number];
export type FlagMap = (typeof FLAG_MAPS)[number];
export type Dismissable = (typeof DISMISSABLE)[number];
export type TabWithTooltips = (typeof TABS_WITH_TOOLTIPS)[number];

type Times = Record<string, Record<string, number>>;

export interface NativePopupState
  extends Record<Flag, boolean>,
    Record<Counter, number>,
    Record<FlagMap, Record<string, boolean>> {
  dismissedMap: Record<Dismissable | string, boolean>;
  /** The step reached in each tab's explanations. */
  tabTooltipCounter: Record<TabWithTooltips, number>;
  /** Sport → player → time of the last news that the user read. */
  playerNewsLastRead: Times;
  /** Sport → season → until when its promotion stays hidden. */
  lastSeenNewSeasonPromo: Times;
  playerLeaderboardSort: string;
  mentionMessageIdLastDismissed: string;
  createLeagueIdsSeen: string[];
  bracketPromotionLastTimeShown: number | null;
  /** The last season whose promotion was seen. */
  hasSeenMlbPromoBySeason: number;
}

declare module '@/core/store/types' {
  interface RootState {
    nativePopup: NativePopupState;
  }
}
