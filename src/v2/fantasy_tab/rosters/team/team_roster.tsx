import { isLeagueOfLegends } from '@/constants/sports';
import { useLeagueValue } from '../../hooks';
import { LolTeamRoster } from '../../lol/matchup/lol_team_roster';
import { BestballLeagueUserRoster } from '../bestball/bestball_league_user_roster';
import { LeagueUserRoster, type LeagueUserRosterProps } from '../league_user_roster';

/** A team's players in the form that its league plays. */
export function TeamRoster(props: LeagueUserRosterProps) {
  const isBestball = useLeagueValue(props.leagueId, (league) => !!league?.settings.best_ball);
  const isLol = useLeagueValue(props.leagueId, (league) => isLeagueOfLegends(league?.sport));
  if (isBestball) return <BestballLeagueUserRoster {...props} />;
  // A commissioner changes any lineup slot by slot. Before the season there are no matches yet.
  if (isLol && !props.isCommishForceUpdate && !props.useRoster) return <LolTeamRoster {...props} />;
  return <LeagueUserRoster {...props} />;
}
