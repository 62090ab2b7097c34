import type { ComponentType } from 'react';
import { isBasketball, isCollege, isFootball, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, type TextKey } from '@/core/localisation';
import { PicksLinesTab } from '@/features/picks/player/picks_card';
import { hasPicksSummary, PicksSummaryTab } from '@/features/picks/player/picks_summary_tab';
import type { CardValues } from './card_values';
import { PlayerCareerTab } from './career/player_career_tab';
import { PlayerGameLogTab } from './game_log/player_game_log_tab';
import { LolChampionsTab, LolNewsTab, LolSummaryTab } from './lol/lol_card_tabs';
import { TabSummary } from './summary/tab_summary';
import { PlayerTeamTab } from './team/player_team_tab';
import { RANK_CATEGORIES } from './team/team_rankings_row';

export interface CardTab {
  key: string;
  title: TextKey;
  /** A plain stack: the card scrolls as a whole, and builds only the tab that is chosen. */
  Content: ComponentType<CardValues>;
  isShown?: (card: CardValues) => boolean;
}

/** Whether a card offers his lines. */
export const hasPicks = (card: CardValues) =>
  !!card.usePicksPlayerCard && !card.hidePicksPlayerCardPicksContent;

const isPicksSummary = (card: CardValues) => !!card.usePicksPlayerCard && hasPicksSummary(card);

/** In season nothing else is known of a college player than his games. */
const hasSummary = ({ sport, hasOutlook }: CardValues) => !isCollege(sport) || hasOutlook;

const hasTeamTab = ({ sport, isDefense }: CardValues) =>
  isDefense ? !isCollege(sport) : sport in RANK_CATEGORIES;

const TABS: CardTab[] = [
  { key: 'picks', title: KEYS.navigation.picks, Content: PicksLinesTab, isShown: hasPicks },
  {
    key: 'summary',
    title: KEYS.playerCard.summaryTab.header,
    Content: TabSummary,
    isShown: (card) => !isPicksSummary(card) && hasSummary(card),
  },
  {
    key: 'picks_summary',
    title: KEYS.playerCard.summaryTab.header,
    Content: PicksSummaryTab,
    isShown: isPicksSummary,
  },
  { key: 'game_log', title: KEYS.playerCard.gameLogTab.header, Content: PlayerGameLogTab },
  {
    key: 'team',
    title: KEYS.playerCard.depthTab.header,
    Content: PlayerTeamTab,
    isShown: hasTeamTab,
  },
  {
    key: 'career',
    title: KEYS.playerCard.careerTab.header,
    Content: PlayerCareerTab,
    // Other sports' seasons have no columns.
    isShown: ({ sport, usePicksPlayerCard }) =>
      !usePicksPlayerCard && (isFootball(sport) || isBasketball(sport)),
  },
];

const isPlayer = ({ isDefense }: CardValues) => !isDefense;
const titles = KEYS.playerCard;

const LOL_TABS: CardTab[] = [
  { key: 'summary', title: titles.summaryTab.header, Content: LolSummaryTab, isShown: isPlayer },
  { key: 'champions', title: titles.champsTab.header, Content: LolChampionsTab, isShown: isPlayer },
  { key: 'game_log', title: titles.statsTab.header, Content: PlayerGameLogTab, isShown: isPlayer },
  { key: 'team', title: titles.depthTab.header, Content: PlayerTeamTab },
  { key: 'news', title: titles.newsTab.header, Content: LolNewsTab },
  { key: 'career', title: titles.historyTab.header, Content: PlayerCareerTab },
];

export const getCardTabs = (card: CardValues) =>
  (isLeagueOfLegends(card.sport) ? LOL_TABS : TABS).filter(
    ({ isShown }) => isShown?.(card) ?? true,
  );
