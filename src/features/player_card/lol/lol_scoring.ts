import { weakMapMemoize } from 'reselect';
import { type RootState, useAppSelector } from '@/core/store';
import { hasFastFive } from '@/rules/lol';
import type { StatMap } from '@/rules/scoring';
import type { League } from '@/state/league';

/** A league's scoring, without the bonuses that it leaves out. */
const getCounted = weakMapMemoize((league: League): StatMap | undefined => {
  const scoring = league.scoring_settings;
  if (!scoring || hasFastFive(league)) return scoring ?? undefined;
  return Object.fromEntries(Object.entries(scoring).filter(([key]) => !key.startsWith('ff_')));
});

/** Nothing outside a league, where the game's usual scoring counts. */
export function getLolScoring({ league }: RootState, leagueId = ''): StatMap | undefined {
  const held = league.leaguesMap[leagueId];
  return held && getCounted(held);
}

export const useLolScoring = (leagueId?: string) =>
  useAppSelector((state) => getLolScoring(state, leagueId));
