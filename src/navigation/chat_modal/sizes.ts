import { Platform } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { LOW_WINDOW } from '@/ui/hooks';

/** All that shows of a collapsed chat. */
export const LEAGUE_HEADER_HEIGHT = 56;

/** The top edge of an expanded chat. */
const EXPANDED_TOP = 16;
const SCREEN_HEADER_SPACE = Platform.OS === 'ios' ? 48 : 100;
const SQUAD_TABS_HEIGHT = 52;

type Window = { height: number };
type Insets = Pick<EdgeInsets, 'top' | 'bottom'>;

/** A turned phone needs what its keyboard leaves for the text field. */
const getSpaceAbove = ({ height }: Window, hasTabBar: boolean) =>
  height < LOW_WINDOW ? height / 8 : SCREEN_HEADER_SPACE + (hasTabBar ? SQUAD_TABS_HEIGHT : 0);

export const getChatContainerHeight = (window: Window, insets: Insets, hasTabBar = false) =>
  window.height - insets.top - getSpaceAbove(window, hasTabBar);

/** Where the top edge of a league's or a squad's chat comes to rest. */
export function getLeagueChatModalSnapPoints(
  window: Window,
  insets: Insets,
  tabBarHeight: number,
  hasTabBar = false,
) {
  const lowest =
    getChatContainerHeight(window, insets, hasTabBar) + EXPANDED_TOP - LEAGUE_HEADER_HEIGHT;
  return {
    expanded: { y: EXPANDED_TOP, id: 'expanded' },
    // Where the tabs stand at the side, the home bar is left. A keyboard may leave the chat no way at all.
    collapsed: {
      y: Math.max(lowest - Math.max(tabBarHeight, insets.bottom), EXPANDED_TOP + 1),
      id: 'collapsed',
    },
    bottomCollapsed: { y: lowest - insets.bottom, id: 'bottom_collapsed' },
    hidden: { y: window.height + 20, id: 'hidden' },
  } as const;
}

/** Of a chat that is a screen of its own. */
export function getChatPanelSizes(
  deviceHeight: number,
  safeAreaBottom: number,
  isFullHeight = false,
) {
  const chatPanelHeight = 0.92 * deviceHeight;
  const shownPart = isFullHeight ? 0 : 100 + Math.max(safeAreaBottom - 4, 0);
  return {
    chatPanelHeight,
    chatPanelMinimizedPosition: chatPanelHeight - shownPart,
    chatPanelFullPosition: 0,
  };
}
