import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { getSquadSports } from '@/rules/picks';

const SEASONS_WITH_PICKS = ['regular', 'star', 'post'];

const listSports = weakMapMemoize((calendars: RootState['sportInfo']): readonly string[] =>
  getSquadSports().filter((sport) =>
    SEASONS_WITH_PICKS.includes(calendars[sport]?.season_type ?? ''),
  ),
);

/** The sports that are being played, in the order in which they are offered. */
export const getEnabledPicksSports = ({ sportInfo }: Pick<RootState, 'sportInfo'>) =>
  listSports(sportInfo);
