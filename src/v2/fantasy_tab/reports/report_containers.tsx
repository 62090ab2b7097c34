/*
 * Puts together the sections of a weekly report, in one order for football and another for
 * basketball. Both containers ask for the week's matchup legs first, since sections further down
 * read them from the store rather than from the report. The award rows are computed here from the
 * report and handed to a section that only draws them.
 */
import { useAppSelector } from '@/core/store';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getMatchupLegs, getMyRosterId, getSortedUniqueMatchupsInLeague } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLeagueSeason, useLeagueValue } from '../hooks';
import type { ReportProps } from './report_record';
import { listBasketballAwards, listFootballAwards } from './sections/awards';
import { BestWorstTeamSection } from './sections/best_worst_team_section';
import { LeagueAwardsSection } from './sections/league_awards_section';
import { NbaTeamMatchupsSection } from './sections/nba_team_matchups_section';
import { NbaTopFreeAgentsSection, PerformersSection } from './sections/player_sections';
import { StandingsSection } from './sections/standings_section';
import { TeamPerformanceSection } from './sections/team_performance_section';

/** What each team made of its players is not in the report, but in the week's legs. */
function useLegsOfReport({ leagueId, report: { week = 0 } }: ReportProps): void {
  // League and week are both part of the key, so a change of either names a different load. A
  // report without a week counts as week 0, and the last argument is then false.
  useLoadWhenMissing(
    `legs ${leagueId} ${week}`,
    (dispatch) => dispatch(getMatchupLegs(leagueId, week)),
    week > 0,
  );
}

/**
 * Best ball changes two things: the award list leaves out its row of managers, and the team
 * performance section is not rendered. The schedule loader waits until the league's season is
 * known.
 */
export function NflWeeklyReportContainer(props: ReportProps) {
  const { leagueId, report } = props;
  useLegsOfReport(props);
  const season = useLeagueSeason(leagueId);
  const isBestball = useLeagueValue(leagueId, (league) => !!league?.settings.best_ball);
  return (
    <>
      {!!season && <ScheduleDataLoader season={season} seasonType={REGULAR_SEASON} sport="nfl" />}
      <BestWorstTeamSection report={report} />
      <PerformersSection {...props} part="stars" sport="nfl" title="PLAYERS OF THE WEEK" />
      <PerformersSection {...props} part="bench" sport="nfl" title="BENCHWARMERS OF THE WEEK" />
      <LeagueAwardsSection report={report} rows={listFootballAwards(report, isBestball)} />
      {!isBestball && (
        <TeamPerformanceSection {...props} naming="teamOrOwnerName" title="TEAM PERFORMANCE" />
      )}
      <StandingsSection {...props} />
    </>
  );
}

export function NbaWeeklyReportContainer(props: ReportProps) {
  const { leagueId, report } = props;
  const { week = 0 } = report;
  useLegsOfReport(props);
  // The viewer's own roster id goes into the selector along with the league and week.
  const matchups = useAppSelector((state) =>
    getSortedUniqueMatchupsInLeague(state, leagueId, week, getMyRosterId(state, leagueId)),
  );
  // Matchups and pick performance appear together or not at all: with an empty matchup list the
  // report goes straight from free agents to standings.
  return (
    <>
      <BestWorstTeamSection report={report} />
      <PerformersSection {...props} part="stars" sport="nba" title="HIGHEST SCORING PICKS" />
      <LeagueAwardsSection report={report} rows={listBasketballAwards(report)} />
      <NbaTopFreeAgentsSection {...props} />
      {matchups.length > 0 && (
        <>
          <NbaTeamMatchupsSection {...props} matchups={matchups} week={week} />
          <TeamPerformanceSection {...props} naming="teamName" title="PICK PERFORMANCE" />
        </>
      )}
      <StandingsSection {...props} />
    </>
  );
}
