/*
 * Runs the router as plain functions, with no navigator drawn. Both tests start from one shared
 * state, rehydrated from a request for the modal alone, and each action yields a new state that is
 * compared with it. League ids show what the routes are about, and route keys show whether a route
 * was kept or replaced.
 */
import { CommonActions, type NavigationState } from '@react-navigation/native';
import { getLeagueIdFromParams } from '../navigation_state';
import { PersistentModalRouter } from './persistent_modal_router';

const router = PersistentModalRouter();
const options = { routeNames: ['Screen', 'Modal'], routeParamList: {}, routeGetIdList: {} };
const inChatOf = (leagueId: string) => ({ screen: 'Chat', params: { leagueId } });
const opened = router.getRehydratedState(
  { routes: [{ name: 'Modal', params: inChatOf('1') }] },
  options,
);
const after = (action: CommonActions.Action, state = opened) =>
  router.getStateForAction(state, action, options) as NavigationState;
const leaguesOf = ({ routes }: NavigationState) =>
  routes.map(({ params }) => getLeagueIdFromParams(params));

it('puts a league’s screen under its chat, and going back keeps both', () => {
  expect([opened.index, leaguesOf(opened)]).toEqual([1, ['1', '1']]);
  const closed = after(CommonActions.goBack());
  expect(closed).toEqual({ ...opened, index: 0 });
  // With the screen in front there is nothing left to go back to here, so null passes the action
  // on.
  expect(after(CommonActions.goBack(), closed)).toBeNull();
});

it('starts both anew for another league', () => {
  const moved = after(CommonActions.navigate('Modal', inChatOf('2')));
  expect(leaguesOf(moved)).toEqual(['2', '2']);
  // Keys are compared place by place; an empty list means that no route kept its old one.
  expect(moved.routes.filter(({ key }, place) => key === opened.routes[place].key)).toEqual([]);
});
