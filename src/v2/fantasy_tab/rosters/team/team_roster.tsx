import { useLeagueValue } from '../../hooks';
import { BestballLeagueUserRoster } from '../bestball/bestball_league_user_roster';
import { LeagueUserRoster, type LeagueUserRosterProps } from '../league_user_roster';

/** A team's players in the form that its league plays. */
export function TeamRoster(props: LeagueUserRosterProps) {
  const isBestball = useLeagueValue(props.leagueId, (league) => !!league?.settings.best_ball);
  return isBestball ? <BestballLeagueUserRoster {...props} /> : <LeagueUserRoster {...props} />;
}
