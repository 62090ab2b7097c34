import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import type { NewLeague } from '../create_league';

/** Where a league from scratch begins. Only some sports have lasting leagues, and ask for the kind. */
export const getFirstQuestion = ({ sport }: NewLeague) =>
  isFantasyScoringSupportedForSport(sport) ? 'CreateLeagueTypeScreen' : 'CreateLeagueTeamsScreen';
