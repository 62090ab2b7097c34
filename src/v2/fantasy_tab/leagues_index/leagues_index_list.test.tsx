/*
 * Renders the league list over the app's store and checks that a league of the sport `lounge`
 * isn't shown and doesn't keep the list from counting as empty. Leagues come in through the action
 * for a joined league. The second one arrives while the list is mounted, so its update is tested
 * as well.
 */
import { act, screen } from '@testing-library/react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as authReducer } from '@/state/auth/reducer';
import { reducer as debugReducer } from '@/state/debug/reducer';
import { reducer as deviceReducer } from '@/state/device/reducer';
import { reducer as eventReducer } from '@/state/event/reducer';
import { onLeagueJoinedReceived } from '@/state/league';
import { reducer as leagueReducer } from '@/state/league/reducer';
import { reducer as localDataReducer } from '@/state/local_data/reducer';
import { reducer as preferenceReducer } from '@/state/preference/reducer';
import { reducer as requestReducer } from '@/state/request/reducer';
import { reducer as sportInfoReducer } from '@/state/sport_info/reducer';
import { renderScreen } from '@/test/render_screen';
import { LeaguesIndexList } from './leagues_index_list';

// Runs as the module loads, so these slices are registered before the test dispatches.
registerReducers({
  auth: authReducer,
  debug: debugReducer,
  device: deviceReducer,
  event: eventReducer,
  league: leagueReducer,
  localData: localDataReducer,
  preference: preferenceReducer,
  request: requestReducer,
  sportInfo: sportInfoReducer,
});

/**
 * Waits for an animation frame inside `act`, so that updates put off until then are applied before
 * the test goes on.
 */
const join = (league_id: string, name: string, sport: string) =>
  act(async () => {
    const league = { league_id, name, sport, status: 'in_season', settings: {} } as const;
    appStore.dispatch(onLeagueJoinedReceived(league as never));
    await new Promise(requestAnimationFrame);
  });

it('leaves squads out, and starts afresh for somebody who has nothing else', async () => {
  // This is the only league so far, and it is filtered out, so the empty view must appear.
  await join('1', 'Picks Squad', 'lounge');
  renderScreen(<LeaguesIndexList />);
  expect(screen.getByText('Start a league')).toBeVisible();

  await join('2', 'Sunday Football', 'nfl');
  expect(screen.getByRole('button', { name: /^Sunday Football/ })).toBeVisible();
  expect(screen.queryByText('Picks Squad')).toBeNull();
});
