/*
 * Draws a connected screen over the app's store and counts how often it is drawn and its selector
 * computed. The slice `misc` is registered first, since the screen's values are read from it. A
 * press then sends an operation whose action adds a name, and the new count must reach the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { createSelector } from 'reselect';
import {
  appStore,
  connect,
  connectOptions,
  getTopRecomputedSelectors,
  type Operation,
  registerStateModules,
  resetSelectorRecomputationCounts,
} from './index';
import type { StoreAction } from './types';

const readNames = (state: object) => (state as { misc: { names: string[] } }).misc.names;
const getCount = createSelector([readNames], (names) => names.length);
const addName =
  (name: string): Operation =>
  async (dispatch) =>
    dispatch({ type: 'misc/ADD', name });

let draws = 0;
interface ScreenProps {
  count: number;
  addName: (name: string) => Promise<StoreAction>;
  title: string;
  onClose?: () => void;
}
function NamesScreen({ count, title, ...actions }: ScreenProps) {
  draws += 1;
  return <Text onPress={() => actions.addName('Ben')}>{`${title}: ${count}`}</Text>;
}
const ConnectedScreen = connect(
  (state) => ({ count: getCount(state) }),
  { addName },
  connectOptions('NamesScreen', ['title']),
)(NamesScreen);

beforeAll(() => {
  const initialState = { names: ['Ada'] };
  const reducer = (state = initialState, { type, name }: StoreAction) =>
    type === 'misc/ADD' ? { names: [...state.names, name] } : state;
  const selectors = { readNames, getCount };
  registerStateModules({
    misc: { reducer, initialState, actions: { addName }, actionTypes: {}, selectors },
  });
});

test('a connected screen gets its values and actions, and is drawn again only for what it names', async () => {
  jest.useFakeTimers();
  const draw = (title: string) => (
    <Provider store={appStore as Store}>
      <ConnectedScreen title={title} onClose={() => {}} />
    </Provider>
  );
  render(draw('Names'));
  // This draw brings a new `onClose` function, but only `title` is listed for redrawing, so the
  // count of draws stays at 1.
  screen.rerender(draw('Names'));
  expect(draws).toBe(1);
  screen.rerender(draw('People'));
  fireEvent.press(screen.getByText('People: 1'));
  act(() => jest.advanceTimersByTime(20));
  expect(screen.getByText('People: 2')).toBeTruthy();
  expect(ConnectedScreen.displayName).toBe('NamesScreen');

  // Computed once for Ada alone and once after Ben was added; the new title left the names as they
  // were. `readNames` is a plain function and has no count.
  expect(getTopRecomputedSelectors(25)).toEqual({ getCount: 2 });
  resetSelectorRecomputationCounts();
  // Resetting keeps the selector listed, at zero.
  expect(getTopRecomputedSelectors(25)).toEqual({ getCount: 0 });
  jest.useRealTimers();
});
