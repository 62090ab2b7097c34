import { use } from 'react';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import { FULL_HEIGHT_SEARCH_BAR, PlayerSearchBar } from './player_search_bar';

/** As on phones. In browsers the list would hold twice as much beyond its edges. */
const DRAW_DISTANCE = 250;

const KEEPS_NO_PLACE = { disabled: true };

/**
 * What the list of every sub-tab is given. In a league the tab bar gives way as it scrolls, and its
 * end clears the closed chat; in a mini the search bar gives way.
 */
export function useSubTabList(isMini?: boolean) {
  const { height, scrollViewProps } = useBottomTabBarControls();
  const { onScrollChildren } = use(PlayerSearchBar.Context);
  return {
    onScroll: isMini ? onScrollChildren : scrollViewProps.onScroll,
    contentContainerStyle: {
      paddingBottom: isMini ? 100 + FULL_HEIGHT_SEARCH_BAR : height + LEAGUE_HEADER_HEIGHT + 16,
    },
    drawDistance: DRAW_DISTANCE,
    maintainVisibleContentPosition: KEEPS_NO_PLACE,
    showsVerticalScrollIndicator: false,
  };
}
