import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { appStore } from '@/core/store';
import { setProxiedLocation } from '@/state/location';
import { sampleLine } from '@/test/picks_samples';
import '@/test/whole_store';
import { wrapper as Store } from '@/test/wrapper';
import { entrySlip, withoutLines } from '../../slip/entry_slip';
import { SoloOverUnderProvider } from '../../slip/slip_context';
import { BoardPlaceProvider } from './board_place';
import { useCardLines } from './use_card_lines';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Store>
    <SoloOverUnderProvider disablePersistence>
      <BoardPlaceProvider>{children}</BoardPlaceProvider>
    </SoloOverUnderProvider>
  </Store>
);

it.each([
  ['CA_US', 'points'],
  ['CO_US', 'fantasy_points'],
])('shows what can be picked in %s once a pick has left the slip', async (place, shown) => {
  const appInfo = { dfs_regions: { US: ['CA', 'CO'] } };
  appStore.dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
  appStore.dispatch(setProxiedLocation(place));
  const lines = ['points', 'fantasy_points'].map((kind) => sampleLine({ wager_type: kind }));
  const subject = {
    playerId: '1',
    sport: 'nba',
    wagerFilter: 'ALL',
    lines,
    copies: {},
    promotions: {},
  };
  const { result } = await renderHook(() => useCardLines(subject), { wrapper });
  const [picked] = lines;
  await act(() =>
    entrySlip.read().setSlipState({
      lineGroupsMap: { pick: picked },
      lineIdsMap: { pick: picked.options[0].line_id },
    }),
  );
  expect(result.current.shown).toBe('points');

  await act(() => entrySlip.read().setSlipState(withoutLines(entrySlip.read(), ['pick'])));
  expect(result.current.shown).toBe(shown);
});

it('leaves a pick on another of his games alone', async () => {
  const [tonight, tomorrow] = ['tonight', 'tomorrow'].map((game_id) => sampleLine({ game_id }));
  const subject = { playerId: '1', sport: 'nba', wagerFilter: 'ALL', copies: {}, promotions: {} };
  const { result } = await renderHook(
    () => useCardLines({ ...subject, gameId: 'tonight', lines: [tonight] }),
    { wrapper },
  );
  await act(() =>
    entrySlip.read().setSlipState({
      lineGroupsMap: { pick: tomorrow },
      lineIdsMap: { pick: tomorrow.options[0].line_id },
    }),
  );
  expect(result.current).toMatchObject({ lineGroup: tonight, picked: undefined });
});
