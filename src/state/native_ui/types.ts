import type { ReactNode } from 'react';
import type { IconName } from '@/assets';

export interface MenuOption {
  title: string;
  titleColor?: string;
  icon?: IconName;
  /** Title of the whole menu. */
  menuTitle?: string;
  onPress: () => void;
  /** Draws the row in place of the menu. */
  renderOption?: () => ReactNode;
}

export interface ScoresMatch {
  gameId?: string;
  date?: string;
  sport?: string;
}

export interface NativeUiState {
  /** The platform's word for whether the app is in front: "active", "background" or "inactive". */
  appState: string;
  /** Which tabs show a dot. */
  tabBarIndicator: Record<number, boolean>;
  popUpMenuOptions: MenuOption[];
  currentChatScreenId: string;
  currentChatScreenRouteKey: string;
  isShowLeagueChatPanel: boolean;
  leagueChatPanelId: string;
  leagueChatPanelDeepLinkMessageId: string;
  selectScoresForMatch: ScoresMatch;
  /** The league that opens next greets the user as newly invited. */
  showInvitedLeagueModal: boolean;
  /** Something was opened through an invitation since the sign-in. */
  isAppLaunchFromJoin: boolean;
  /** The tutorial of the picks was shown since the start: that is enough for a first visit. */
  hasJustLearntPicks: boolean;
  splashScreenVisible: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    nativeUI: NativeUiState;
  }
}
