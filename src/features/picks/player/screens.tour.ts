import type { Demo, TourSamples } from '@/navigation';
import { loadPlayerDatabase } from '@/state/player';
import { QueryGenerators } from '../lines/queries';
import type { playerLineScreens } from './screens';

/** Somebody who can be picked now. */
export const pickedPlayer =
  (sport: string, position: string) =>
  async ({ dispatch, getState }: Demo) => {
    await dispatch(loadPlayerDatabase(sport));
    const { data } = await QueryGenerators.getLinesForSportQuery(sport).queryFn();
    const players = getState().player.playerInfoMap[sport];
    const playerId = Object.keys(data.lineGroupsByPlayerIdMap).find(
      (id) => players[id]?.position === position,
    )!;
    const { season, week } = getState().sportInfo[sport];
    return { playerId, sport, season, week, source: 'Team' };
  };

export const playerLineSamples = {
  PicksPlayerProjectionModal: {
    football: pickedPlayer('nfl', 'QB'),
    basketball: pickedPlayer('nba', 'PG'),
  },
} satisfies TourSamples<typeof playerLineScreens>;
