import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { lazyScreen, useInitialSelectedLeagueId } from '@/navigation';
import { whenIdle } from '@/platform/idle';
import { useAppTheme } from '@/ui/theme';

export const LeaguesIndexScreen = lazyScreen(() => import('./leagues_index'), 'LeaguesIndexScreen');
const LeaguesDetailStack = lazyScreen(() => import('./league_detail'), 'LeaguesDetailStack');

const Stack = createStackNavigator();

/** The list, and above it the league that was open when the app was last closed. */
const openLeague = (leagueId: string) => ({
  routes: [
    { name: 'LeaguesIndexScreen' },
    {
      name: 'LeaguesDetailScreen',
      params: { screen: 'LeaguesDetailScreen:Screen', params: { leagueId } },
    },
  ],
});

/** The fantasy tab: the list of leagues, and above it the league that is open. */
export function LeagueExperience() {
  const { backgroundBase } = useAppTheme();
  const leagueId = useInitialSelectedLeagueId();
  // Most people come to open a league: its code arrives while they look at the list.
  useEffect(() => whenIdle(LeaguesDetailStack.preload), []);
  return (
    <Stack.Navigator
      // A start state among the route's params would win over every later wish for a screen.
      UNSTABLE_router={(router) => ({
        getInitialState: (options) =>
          leagueId
            ? router.getRehydratedState(openLeague(leagueId), options)
            : router.getInitialState(options),
      })}
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: backgroundBase },
      }}
    >
      <Stack.Screen component={LeaguesIndexScreen} name="LeaguesIndexScreen" />
      <Stack.Screen component={LeaguesDetailStack} name="LeaguesDetailScreen" />
    </Stack.Navigator>
  );
}
