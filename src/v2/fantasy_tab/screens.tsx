import { lazyScreen, type ScreenInterface } from '@/navigation';
import { LeagueExperience } from './league_experience';

const LeagueRosterStack = lazyScreen(() => import('./league_detail'), 'LeagueRosterStack');

export const FantasyTabScreensInterface: ScreenInterface = {
  SharedStackScreens: (Navigator) => (
    <Navigator.Screen
      component={LeagueExperience}
      name="LeagueExperience"
      // Its lists run on beneath the tab bar, which slides away as they scroll.
      options={{ headerShown: false, cardStyle: { flex: 1 } }}
    />
  ),
  GlobalStackScreens: (Navigator) => (
    <Navigator.Screen component={LeagueRosterStack} name="LeagueRosterScreenStack" />
  ),
};
