import { MatchupScheduleList } from '../matchups/schedule/matchup_schedule_list';
import { TeamSchedule } from '../matchups/schedule/team_schedule';

/** A team's matchups of the regular season. */
export const LeagueMatchupScheduleScreen = (props: { leagueId: string; rosterId: number }) => (
  <TeamSchedule {...props}>
    {(matchups) => <MatchupScheduleList matchups={matchups} />}
  </TeamSchedule>
);
