/*
 * Checks the readers of navigation state against hand-built trees, so no navigator is mounted. One
 * nested tree, from the drawer through the tabs down to a league's detail screen, is built from
 * the inside out and shared by most cases. They only read it, so a changed name or index there
 * shifts several expectations at once.
 */
import {
  countStepsBack,
  findRouteFromNavigationStateRecursive,
  getActiveRouteFromNavigationStateRecursive,
  getActiveTab,
  getActiveTabRoute,
  getLeagueIdFromParams,
  type RouteNode,
  type StateNode,
} from './navigation_state';

const state = (index: number, ...routes: RouteNode[]): StateNode => ({ index, routes });

const detail: RouteNode = { name: 'LeaguesDetailScreen', params: { leagueId: '5' } };
const experience: RouteNode = {
  name: 'LeagueExperience',
  state: state(1, { name: 'LeaguesIndexScreen' }, detail),
};
const tabs: RouteNode = {
  name: 'MainBottomTabs',
  state: state(1, { name: 'ScoresTab' }, { name: 'FantasyTab', state: state(0, experience) }),
};
const drawerState = state(0, tabs);
const rootState = state(0, { name: 'MainLeftDrawer', state: drawerState });
const underModal = state(1, rootState.routes![0]!, { name: 'TradeCenterModal' });

it.each<[string, StateNode | undefined, string | undefined]>([
  ['the screen of nested navigators', rootState, 'LeaguesDetailScreen'],
  ['a modal above the tabs', underModal, 'TradeCenterModal'],
  ['nothing without a state', undefined, undefined],
  ['nothing when the index points nowhere', state(3, detail), undefined],
])('finds as deepest focused route %s', (_, given, name) => {
  expect(getActiveRouteFromNavigationStateRecursive(given)?.name).toBe(name);
});

it('searches only the focused chain, from the outside in', () => {
  const find = (part: string) =>
    findRouteFromNavigationStateRecursive(rootState, ({ name }) => name.includes(part))?.name;
  // The detail screen's name holds this text too, but the walk starts at the drawer and meets the
  // outer route first.
  expect(find('League')).toBe('LeagueExperience');
  expect(find('Detail')).toBe('LeaguesDetailScreen');
  // This screen is in the tree at position 0, but its stack's index is 1, so the walk never visits
  // it.
  expect(find('LeaguesIndexScreen')).toBeUndefined();
});

it('reads the focused tab and its screen, also while a modal covers them', () => {
  expect(getActiveTab(drawerState)).toBe('FantasyTab');
  // The drawer is looked up by name, not by focus, so the modal at index 1 doesn't hide it.
  expect(getActiveTabRoute(underModal)).toBe(experience);
  const untouched = state(0, { name: 'MainBottomTabs' });
  expect(getActiveTab(untouched)).toBeUndefined();
  expect(getActiveTabRoute(state(0, { name: 'MainLeftDrawer', state: untouched }))).toBeUndefined();
});

it('counts the steps back through stacks and visited tabs', () => {
  const visited = { ...tabs.state, history: ['FantasyTab', 'ScoresTab'] };
  expect(countStepsBack(undefined)).toBe(0);
  // The tabs give 2 - 1 = 1 step from their history, and the league stack inside the focused tab
  // adds its index of 1.
  expect(countStepsBack(state(0, { name: 'MainBottomTabs', state: visited }))).toBe(2);
  expect(countStepsBack(state(1, { name: 'Settings' }, experience))).toBe(2);
});

// The deepest id wins, an inner object without one falls back to the outer, and an empty id counts
// as none.
it.each([
  [{ leagueId: 'a', params: { leagueId: 'b' } }, 'b'],
  [{ leagueId: 'a', params: { screen: 'X', params: {} } }, 'a'],
  [{ screen: 'X', params: { params: { leagueId: 'c' } } }, 'c'],
  [{ leagueId: '' }, undefined],
  ['a', undefined],
  [undefined, undefined],
])('takes the league of the params %j to be %s', (params, leagueId) => {
  expect(getLeagueIdFromParams(params)).toBe(leagueId);
});
