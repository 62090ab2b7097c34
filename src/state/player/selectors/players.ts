import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { ById } from '@/utils/records';
import type { Player } from '../types';

/** The known players among the given ones, by id. */
export const getPlayerInfoMapByPlayerIds = createSelector(
  [
    ({ player }: RootState, sport: string) => player.playerInfoMap[sport],
    (_state: RootState, _sport: string, playerIds: readonly string[]) => playerIds,
  ],
  (players, playerIds): ById<Player> =>
    Object.fromEntries(playerIds.filter((id) => players?.[id]).map((id) => [id, players[id]])),
);
