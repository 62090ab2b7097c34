import { openGlobalFullModal, openGlobalModal } from '@/core/message_bus';
import {
  createRouteRenderer,
  declareScreens,
  modal,
  navigateMain,
  screen,
  stack,
} from '@/navigation';
import { listFeatures } from './routes';

/** Never run: the type check fails as soon as one of these mistakes compiles. */
void function mistakes(load: () => Promise<{ Page: () => null }>) {
  navigateMain('LeagueRosterScreen', { leagueId: '1', rosterId: 1 });
  navigateMain('LeagueRosterScreenStack', { leagueId: '1', rosterId: 1 });
  navigateMain('LeaguesIndexScreen');
  // @ts-expect-error: a misspelt route
  navigateMain('LeagueRosterScren', { leagueId: '1', rosterId: 1 });
  // @ts-expect-error: a misspelt param
  navigateMain('LeagueRosterScreen', { leagueId: '1', rosterId: 1, usrId: '2' });
  // @ts-expect-error: a param of the wrong kind
  navigateMain('LeagueRosterScreen', { leagueId: '1', rosterId: '1' });
  // @ts-expect-error: no params for a screen that needs some
  navigateMain('LeagueRosterScreen');
  // @ts-expect-error: params for a screen that takes none
  navigateMain('LoginEmailOrUsernameScreen', { name: 'ada' });

  // @ts-expect-error: a misspelt sheet
  openGlobalModal({ modal: 'league_roster_player_swich' });
  // @ts-expect-error: too few params
  openGlobalModal({ modal: 'league_roster_player_switch', modalParams: { leagueId: '1' } });
  // @ts-expect-error: a sheet is no full-screen layer
  openGlobalFullModal({ modal: 'league_roster_player_switch' });

  declareScreens({ GlobalStackScreens: { Page: screen(load) } });
  // @ts-expect-error: the file exports nothing under the route's name
  declareScreens({ GlobalStackScreens: { Pages: screen(load) } });
  // @ts-expect-error: a misspelt slot
  declareScreens({ sheets: {}, GlobalScreens: { Page: screen(load) } });
  // @ts-expect-error: the stack starts on a screen that it lacks
  stack('Home', { Page: screen(load) });
  // @ts-expect-error: a misspelt export
  modal(load, 'Pages');
};

it('refuses a name that is declared twice in one place', () => {
  const { General } = listFeatures();
  expect(() => createRouteRenderer({ General: [...General, ...General], Tabs: {} })).toThrow(
    /Two features declare/,
  );
});
