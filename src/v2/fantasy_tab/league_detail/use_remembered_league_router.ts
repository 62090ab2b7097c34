import type { StackNavigatorProps } from '@react-navigation/stack';
import { useInitialSelectedLeagueId } from '@/navigation';
import { useInitialSelectedLeagueTabs } from '@/ui/hooks';
import type { DeepLinkTabParams } from '@/ui/tabs';

const openLeague = (params: DeepLinkTabParams & { leagueId: string }) => ({
  routes: [
    { name: 'LeaguesIndexScreen' },
    {
      name: 'LeaguesDetailScreen',
      params: { screen: 'LeaguesDetailScreen:Screen', params },
    },
  ],
});

/**
 * Starts on the league that was open when the app was last closed, with the list below it. A start
 * state among the route's params would win over every later wish for a screen.
 */
export function useRememberedLeagueRouter(): StackNavigatorProps['UNSTABLE_router'] {
  const leagueId = useInitialSelectedLeagueId();
  const { initialLeagueTabKeyRef, initialLeagueSubTabKeyRef } = useInitialSelectedLeagueTabs();
  const readTabs = () => ({
    deepLinkTabKey: initialLeagueTabKeyRef.current,
    deepLinkSubTabKey: initialLeagueSubTabKeyRef.current,
  });
  return (router) => ({
    getInitialState: (options) =>
      leagueId
        ? router.getRehydratedState(openLeague({ leagueId, ...readTabs() }), options)
        : router.getInitialState(options),
  });
}
