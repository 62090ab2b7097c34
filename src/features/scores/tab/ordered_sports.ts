import { useAppSelector } from '@/core/store';
import { orderSports, readSportOrder } from '@/rules/games';
import { getUserPreferencesItem, PreferenceNames } from '@/state/preference';
import type { SportInfo } from '@/state/sport_info';

export interface OrderedSport extends SportInfo {
  sport: string;
}

/** The user's own order of the sports; empty while there is none. */
export function useCustomScoresSportOrder(): readonly string[] {
  const stored = useAppSelector(
    (state) => getUserPreferencesItem(state, PreferenceNames.ScoresSportOrder)?.value,
  );
  return readSportOrder(stored);
}

/** The sports of the scores with their calendars, in the user's order unless another is asked for. */
export function useOrderedSportInfo(mode: 'custom' | 'default' = 'custom'): OrderedSport[] {
  const calendars = useAppSelector(({ sportInfo }) => sportInfo);
  const chosen = useCustomScoresSportOrder();
  return orderSports(calendars, mode === 'custom' ? chosen : []).map((sport) => ({
    ...calendars[sport],
    sport,
  }));
}
