import { createSelector } from 'reselect';
import { getSortedActiveLeagues, type League } from '@/state/league';

/** Squads of the picks board are leagues to the server only. */
export const isFantasyLeague = ({ sport }: League) => sport !== 'lounge';

/** The leagues of the fantasy tab, in the user's order. */
export const getListedLeagueIds = createSelector([getSortedActiveLeagues], (leagues) =>
  leagues.filter(isFantasyLeague).map(({ league_id }) => league_id),
);
