import type { ComponentType } from 'react';
import { KEYS } from '@/core/localisation';
import type { CardValues } from './card_values';
import { PlayerCareerTab } from './career/player_career_tab';
import { PlayerGameLogTab } from './game_log/player_game_log_tab';
import { TabSummary } from './summary/tab_summary';
import { PlayerTeamTab } from './team/player_team_tab';

export interface CardTab {
  key: string;
  title: (typeof KEYS.playerCard)['summaryTab']['header'];
  /** A plain stack: the card scrolls as a whole, and builds only the tab that is chosen. */
  Content: ComponentType<CardValues>;
  isShown?: (card: CardValues) => boolean;
}

const TABS: CardTab[] = [
  { key: 'summary', title: KEYS.playerCard.summaryTab.header, Content: TabSummary },
  { key: 'game_log', title: KEYS.playerCard.gameLogTab.header, Content: PlayerGameLogTab },
  { key: 'team', title: KEYS.playerCard.depthTab.header, Content: PlayerTeamTab },
  {
    key: 'career',
    title: KEYS.playerCard.careerTab.header,
    Content: PlayerCareerTab,
    isShown: ({ usePicksPlayerCard }) => !usePicksPlayerCard,
  },
];

export const getCardTabs = (card: CardValues) =>
  TABS.filter(({ isShown }) => isShown?.(card) ?? true);
