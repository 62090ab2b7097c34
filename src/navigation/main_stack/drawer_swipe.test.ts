/*
 * Checks the swipe rule on hand-built navigation states, from a tab that has no state yet to one
 * with a second card or a nested stack that has moved on.
 */
import type { StateNode } from '../navigation_state';
import { canSwipeDrawerOpen } from './drawer_swipe';

const drawer = (tabStack?: StateNode): StateNode => ({
  index: 0,
  routes: [
    {
      name: 'MainBottomTabs',
      state: { index: 0, routes: [{ name: 'FantasyTab', state: tabStack }] },
    },
  ],
});
/**
 * The tab's own stack stays at index 0 here; only the nested index varies, so 1 tests the inner
 * level alone.
 */
const experience = (index: number): StateNode => ({
  index: 0,
  routes: [
    { name: 'LeagueExperience', state: { index, routes: [{ name: 'List' }, { name: 'Detail' }] } },
  ],
});

it.each<[string, boolean, StateNode]>([
  ['before the tab has a state', true, drawer()],
  ['on the first screens', true, drawer(experience(0))],
  ['with a league open inside the first screen', false, drawer(experience(1))],
  [
    'with a second card in the tab',
    false,
    drawer({ index: 1, routes: [{ name: 'A' }, { name: 'B' }] }),
  ],
])('a swipe %s may open the drawer: %s', (_, isAllowed, state) => {
  expect(canSwipeDrawerOpen(state)).toBe(isAllowed);
});
