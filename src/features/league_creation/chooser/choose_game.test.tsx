/*
 * Runs the game chooser against a live test session, from the press on a game to the league that
 * the server ends up with. The first test takes the route params that the press produced and
 * passes them to `createNewLeague`, so the two sides must agree on their shape. The second flips a
 * server switch and looks at both places that offer daily drafts.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getCurrentMainRouteData, stack } from '@/navigation';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { createNewLeague } from '../create_league';
import { ChooseGameScreen } from './choose_game_screen';
import { FantasyTabDefaultView } from './fantasy_tab_default_view';

const session = liveSession();

it('founds a pool for the League of Legends playoffs that are next', async () => {
  const steps = pages('Start', 'CreateLeagueNameScreen');
  await renderMainStack({ CreateFantasyModal: stack('Start', steps) });
  renderScreen(<ChooseGameScreen />);
  await act(async () => press(/PICK’EM 2026/));
  const { params } = getCurrentMainRouteData()!;
  expect(params).toMatchObject({ sport: 'lec', seasonType: 'post' });

  // The order matters: the empty sport is there for the type and gives way to the one in `params`,
  // while the name comes last and stays.
  const choices = { sport: '', ...params, name: 'Baron Steal' };
  const { league } = await appStore.dispatch(createNewLeague(choices));
  const pool = session.world.leagues.get(league!.league_id)!;
  expect(pool.league).toMatchObject({ sport: 'lec', season_type: 'post', draft_id: null });
  expect(pool.rosters.size).toBe(1);
});

it('offers daily drafts as the platform’s switch says', async () => {
  // The first name is the chooser's title for the game, the second the row of the fantasy tab, so
  // the pair tells which of the two is out of step.
  const isOffered = () => [/VADOZ URORID/, /Daily Draft/].map((name) => !!screen.queryByText(name));
  renderScreen(
    <>
      <ChooseGameScreen />
      <FantasyTabDefaultView />
    </>,
  );
  expect(isOffered()).toEqual([false, false]);
  await session.control('app_info', { disable_feature: { async_bundle_daily_drafts: false } });
  // The switch is changed on the server's side, so the store has to fetch the app info again
  // before either view can react.
  await act(() => appStore.dispatch(getAppInfo()));
  await waitFor(() => expect(isOffered()).toEqual([true, true]));
});
