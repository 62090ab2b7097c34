import { useEffect } from 'react';
import { createScreenWithChatModal } from '@/features/chat/screens';
import { declareScreens, LazyModule, type StackOptions, screen, stack } from '@/navigation';
import { whenIdle } from '@/platform/idle';
import { useLeagueSlide } from './use_league_slide';
import { useRememberedLeagueRouter } from './use_remembered_league_router';

export const leaguesIndex = screen(() => import('../leagues_index/leagues_index_screen'));
const leaguesDetail = screen(() => import('./leagues_detail_screen'), 'LeaguesDetailScreen');
const longLists = new LazyModule(() => import('@shopify/flash-list'));

const useLeagueExperience: StackOptions['useNavigator'] = () => {
  // Most people come to open a league: its code arrives while they look at the list.
  useEffect(() => whenIdle(() => leaguesDetail.module.preload()), []);
  // So does that of its lists, whose first use has a browser work out every style on the page anew.
  useEffect(() => whenIdle(() => longLists.preload()), []);
  return { UNSTABLE_router: useRememberedLeagueRouter(), screenListeners: useLeagueSlide() };
};

export const leagueHomeScreens = declareScreens({
  SharedStackScreens: {
    LeagueExperience: stack(
      'LeaguesIndexScreen',
      {
        LeaguesIndexScreen: leaguesIndex,
        LeaguesDetailScreen: createScreenWithChatModal('LeaguesDetailScreen', leaguesDetail),
      },
      // Its lists run on beneath the tab bar, which slides away as they scroll.
      { headerShown: false, cardStyle: { flex: 1 }, useNavigator: useLeagueExperience },
    ),
  },
  GlobalFullscreenModals: {
    OrganizeLeaguesModal: screen(() => import('../leagues_index/organize/organize_leagues_modal')),
  },
});
