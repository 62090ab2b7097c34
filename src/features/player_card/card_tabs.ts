import type { ComponentType } from 'react';
import { KEYS } from '@/core/localisation';
import type { CardValues } from './card_values';
import { PlayerTeamTab } from './team/player_team_tab';

export interface CardTab {
  key: string;
  title: (typeof KEYS.playerCard)['summaryTab']['header'];
  /** A plain stack: the card scrolls as a whole, and builds only the tab that is chosen. */
  Content: ComponentType<CardValues>;
  isShown?: (card: CardValues) => boolean;
}

const TABS: CardTab[] = [
  { key: 'team', title: KEYS.playerCard.depthTab.header, Content: PlayerTeamTab },
];

export const getCardTabs = (card: CardValues) =>
  TABS.filter(({ isShown }) => isShown?.(card) ?? true);
