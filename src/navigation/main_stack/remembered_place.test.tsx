/*
 * Checks that the first tab comes from storage once and then holds, while keep() writes a newer
 * one there for the next start.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { accountCache } from '@/core/storage';
import type { StateNode } from '../navigation_state';
import { RememberedPlaceProvider, useInitialTab, usePlaceKeeper } from './remembered_place';

const within = (name: string, state?: StateNode): StateNode => ({
  index: 0,
  routes: [{ name, state }],
});

it('starts on the tab of the last run, and notes a later one only for the next start', async () => {
  await accountCache.setItem('initialTab', 'ScoresTab');
  const { result, rerender } = renderHook(
    () => ({ tab: useInitialTab(), place: usePlaceKeeper() }),
    { wrapper: RememberedPlaceProvider },
  );
  await waitFor(() => expect(result.current?.tab).toBe('ScoresTab'));

  // The nesting matters: keep() finds the tab through the drawer and the bottom tabs. FeedTab
  // differs from the loaded ScoresTab, so it is written.
  result.current.place?.keep(within('MainLeftDrawer', within('MainBottomTabs', within('FeedTab'))));
  rerender({});
  expect(result.current.tab).toBe('ScoresTab');
  await waitFor(async () => expect(await accountCache.getItem('initialTab')).toBe('FeedTab'));
});
