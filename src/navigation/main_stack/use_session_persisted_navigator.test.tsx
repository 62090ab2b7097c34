import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { dismissStack, getCurrentMainRouteData, navigateFromOutside } from '../navigation_service';
import { getLeagueIdFromParams } from '../navigation_state';
import type { RouteName } from '../routes/route_names';
import { stack } from '../routes/screen_interface';
import { useSessionPersistedNavigator } from './use_session_persisted_navigator';

let kept!: ReturnType<typeof useSessionPersistedNavigator>;
const useNavigator = () => {
  kept = useSessionPersistedNavigator('Trade' as RouteName, ({ routes }) =>
    getLeagueIdFromParams(routes[0].params),
  );
  return { screenListeners: kept.screenListeners };
};

it('reopens a stack as it was left for the same key, and anew for another', async () => {
  await renderMainStack({
    Trade: stack('Partners', pages('Partners', 'Players'), { useNavigator }),
  });
  const start = (leagueId: string) => () => navigateFromOutside<string>('Trade', { leagueId });
  const reopen = (leagueId: string) => () =>
    kept.navigateToNavigatorWithState(leagueId, start(leagueId));

  await go(start('1'), () => navigateFromOutside<string>('Players'), dismissStack, reopen('2'));
  expect(getCurrentMainRouteData().routeName).toBe('Partners');
  await go(dismissStack, reopen('1'));
  expect(getCurrentMainRouteData().routeName).toBe('Players');
});
