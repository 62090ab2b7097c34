/*
 * Checks the onboarding reducer directly, without a store or server: how recommended channels are
 * sorted into categories, what a demo draft teaches, and what survives a reset.
 */
import { initialState, reducer } from './reducer';

it('files sections under the categories that came before them', () => {
  const channel = (id: string, name: string) => ({ channel_id: id, name });
  const state = reducer(initialState, {
    type: 'onboarding/GET_RECOMMENDED_CATEGORIZED_CHANNELS_COMPLETED',
    recommendedChannels: [
      { main: true, channels: [channel('1', 'Football')] },
      { channels: [channel('8', 'Trades'), channel('9', 'Drafts')], prereq: ['1', '2'] },
      { main: true, channels: [channel('2', 'Basketball')] },
    ],
  });
  expect(state.categories).toEqual(['1', '2']);
  // The section names both '1' and '2' as prereq, but category '2' comes after it in the list, so
  // only '1' receives it.
  expect(state.categoriesMap['1'].channelSections).toMatchObject([{ channels: ['8', '9'] }]);
  expect(state.categoriesMap['2'].channelSections).toEqual([]);
  // 'Drafts' stands before 'Trades' here, while the section above keeps the order of arrival.
  expect(state.sortedChannels).toEqual(['9', '8']);
  // JavaScript lists such numeric keys in ascending order, so this checks which channels are held,
  // not their order; the categories' own channels are not among them.
  expect(Object.keys(state.channelsMap)).toEqual(['8', '9']);
});

it.each([
  ['lec', ['lcs', 'lec', 'lck', 'vcs', 'cblol']],
  ['nfl', ['nfl']],
  [undefined, []],
])('a demo draft of %s teaches %j', (sport, learned) => {
  const { hasCompletedDemoDraft } = reducer(initialState, {
    type: 'onboarding/DEMO_DRAFT_COMPLETE',
    sport,
  });
  expect(Object.keys(hasCompletedDemoDraft)).toEqual(learned);
});

it('starts over for a new account, which still came by the same link', () => {
  const params = { defaultTab: 'PicksTab', promoCode: 'p' };
  // The tutorial step gives the reset something to undo.
  const used = [
    { type: 'onboarding/SET_ONBOARDING_INSTALL_PARAMS', params },
    { type: 'onboarding/INCREASE_SCORE_TUTORIAL' },
    { type: 'onboarding/RESET_ONBOARDING' },
  ].reduce(reducer, initialState);
  expect(used).toEqual({
    ...initialState,
    onboardingInstallParams: params,
    onboardingInstallDefaultTab: 'PicksTab',
  });
});
