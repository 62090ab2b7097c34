import { createSelector } from 'reselect';
import { isBracketLeague } from '@/constants/sports';
import { getSortedActiveLeagues, type League } from '@/state/league';

/** Squads of the picks board are leagues to the server only. */
export const isFantasyLeague = ({ sport }: League) => sport !== 'lounge';

/** Those of the fantasy tab whose members have teams. */
export const getTeamLeagueIds = createSelector([getSortedActiveLeagues], (leagues) =>
  leagues
    .filter(
      (league) => isFantasyLeague(league) && !isBracketLeague(league.sport, league.season_type),
    )
    .map(({ league_id }) => league_id),
);

/** The leagues of the fantasy tab, in the user's order. */
export const getListedLeagueIds = createSelector([getSortedActiveLeagues], (leagues) =>
  leagues.filter(isFantasyLeague).map(({ league_id }) => league_id),
);
