import type { StackNavigatorProps } from '@react-navigation/stack';
import { useInitialSelectedLeagueId } from '@/navigation';

const openLeague = (leagueId: string) => ({
  routes: [
    { name: 'LeaguesIndexScreen' },
    {
      name: 'LeaguesDetailScreen',
      params: { screen: 'LeaguesDetailScreen:Screen', params: { leagueId } },
    },
  ],
});

/**
 * Starts on the league that was open when the app was last closed, with the list below it. A start
 * state among the route's params would win over every later wish for a screen.
 */
export function useRememberedLeagueRouter(): StackNavigatorProps['UNSTABLE_router'] {
  const leagueId = useInitialSelectedLeagueId();
  return (router) => ({
    getInitialState: (options) =>
      leagueId
        ? router.getRehydratedState(openLeague(leagueId), options)
        : router.getInitialState(options),
  });
}
