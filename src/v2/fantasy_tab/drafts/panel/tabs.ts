import type { ComponentType } from 'react';
import { KEYS, localize } from '@/core/localisation';
import type { DraftType } from '@/rules/draft';
import { ResultsTab } from '../auction/results_tab';
import { PlayersTab } from '../players/players_tab';
import { QueueTab } from '../queue/queue_tab';
import { TeamTab } from '../teams/team_tab';
import { ChatTab } from './chat_tab';

/** A tab of the draft panel. Its content finds all else with `useRoom`, `usePool` and `usePanel`. */
export interface PanelTab {
  /** Whoever opens the room names by it the tab that is open first. */
  key: 'players' | 'queue' | 'team' | 'results' | 'chat';
  getTitle: () => string;
  component: ComponentType;
  /** While another tab is open, it stays as it was left, frozen. */
  isKept?: boolean;
  /** It needs the panel's whole height. */
  isTall?: boolean;
}

const { common } = KEYS;

const PANEL_TABS: readonly PanelTab[] = [
  {
    key: 'players',
    getTitle: () => localize(common.Players),
    component: PlayersTab,
    isKept: true,
  },
  { key: 'queue', getTitle: () => localize(common.Queue), component: QueueTab, isKept: true },
  { key: 'team', getTitle: () => localize(common.Team), component: TeamTab, isTall: true },
  {
    key: 'results',
    getTitle: () => localize(common.results),
    component: ResultsTab,
    isKept: true,
    isTall: true,
  },
  { key: 'chat', getTitle: () => localize(common.Chat), component: ChatTab, isTall: true },
];

/** Auctions show what was paid, other drafts the teams. */
export const getPanelTabs = (type: DraftType) =>
  PANEL_TABS.filter(({ key }) => key !== (type === 'auction' ? 'team' : 'results'));
