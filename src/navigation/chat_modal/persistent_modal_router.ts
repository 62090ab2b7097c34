/*
 * Holds the state of a navigator that has one route for each of its route names at all times, so
 * that moving about mostly changes the index. Starting, rehydrating and navigating all end in one
 * function, which compares league ids to decide whether the held routes stay or are made again.
 * Other actions fall to the base router.
 */
import {
  BaseRouter,
  type CommonNavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { guid } from '@/platform/random_text';
import { getLeagueIdFromParams } from '../navigation_state';

type State = NavigationState;

const TYPE = 'persistent_modal';

/**
 * Both routes are always there and about the same league, whichever of them was asked for. For
 * another league both start anew.
 */
function bringForward(before: Omit<State, 'index'>, index: number, params?: object): State {
  const heldId = getLeagueIdFromParams(before.routes[0]?.params);
  // A request that names no league keeps the held one: after league 1, a bare request for the
  // screen changes only the index.
  const leagueId = getLeagueIdFromParams(params) ?? heldId;
  const routes = before.routeNames.map((name, place) => {
    const held = leagueId === heldId ? before.routes[place] : undefined;
    // A new key makes React Navigation mount a new screen, so nothing of the former league's local
    // state lives on.
    const route = held ?? { name, key: `${name}-${guid()}`, params: { leagueId } };
    return place === index && params ? { ...route, params: { ...params, leagueId } } : route;
  });
  return { ...before, index, routes };
}

const start = (routeNames: string[], index = 0, params?: object) =>
  bringForward(
    { type: TYPE, key: `${TYPE}-${guid()}`, stale: false, routeNames, routes: [] },
    index,
    params,
  );

/** A screen, and over it a modal that stays when the screen is in front. Going back leads there. */
export const PersistentModalRouter = (): Router<State, CommonNavigationAction> => ({
  ...BaseRouter,
  type: TYPE,
  getInitialState: ({ routeNames }) => start(routeNames),
  getRehydratedState(state, { routeNames }) {
    if (state.stale === false) return state;
    const { name, params } = state.routes[state.index ?? 0];
    // An unknown name gives -1, which becomes 0, the screen.
    return start(routeNames, Math.max(routeNames.indexOf(name), 0), params);
  },
  getStateForRouteNamesChange: (state) => state,
  getStateForRouteFocus(state, key) {
    const index = state.routes.findIndex((route) => route.key === key);
    return index < 0 || index === state.index ? state : { ...state, index };
  },
  getStateForAction(state, action) {
    // Null means "not handled here", and a parent navigator may then take the action.
    if (action.type === 'GO_BACK') return state.index > 0 ? { ...state, index: 0 } : null;
    if (action.type !== 'NAVIGATE') return BaseRouter.getStateForAction(state, action);
    const index = state.routeNames.indexOf(action.payload.name);
    return index < 0 ? null : bringForward(state, index, action.payload.params);
  },
});
