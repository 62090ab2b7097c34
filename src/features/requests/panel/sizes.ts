import { BASE_BOTTOM_TAB_BAR_HEIGHT } from '@/navigation';

/** The most that one request takes: its card, the gap below it, and the heading of its kind. */
const ITEM_HEIGHT = 111;
export const CARD_HEIGHT = 76;
export const CARD_GAP = 8;
export const KIND_HEADING_HEIGHT = ITEM_HEIGHT - CARD_HEIGHT - CARD_GAP;
export const HEADING_HEIGHT = 60;
const EMPTY_HEIGHT = 260;

const KEPT_FREE = 200;

export const getMostItems = (deviceHeight: number) =>
  Math.max(1, Math.floor((deviceHeight - KEPT_FREE) / ITEM_HEIGHT));

export const getListHeight = (cards: number, kinds: number, textScale: number) =>
  cards ? cards * (CARD_HEIGHT + CARD_GAP) + kinds * KIND_HEADING_HEIGHT * textScale : EMPTY_HEIGHT;

/** How far the panel reaches up from its parent's lower edge while it is not open. */
export const REACH = {
  aboveTabBar: { collapsed: 52, preview: 146 },
  alone: { collapsed: -100, preview: 100 },
};

export const PREVIEW_HEIGHT = REACH.aboveTabBar.preview - BASE_BOTTOM_TAB_BAR_HEIGHT;
