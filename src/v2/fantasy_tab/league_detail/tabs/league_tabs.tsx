import { PlayoffCountdown } from '../../playoffs/playoff_countdown';
import { LeagueStandingsCard } from '../../standings/league_standings_card';
import { ActivityCard, LeagueActivitySection } from '../../transactions/league_activity_section';
import { TabScroll } from './tab_scroll';
import { useReviewPrompt } from './use_review_prompt';

export function PreDraftTabLeague({ leagueId }: { leagueId: string }) {
  return (
    <TabScroll hasCards>
      <LeagueStandingsCard leagueId={leagueId} />
      <ActivityCard leagueId={leagueId} />
    </TabScroll>
  );
}

export function NflNbaPostDraftLeagueTab({ leagueId }: { leagueId: string }) {
  useReviewPrompt();
  return (
    <TabScroll hasCards>
      <PlayoffCountdown leagueId={leagueId} />
      <LeagueStandingsCard leagueId={leagueId} />
      <LeagueActivitySection leagueId={leagueId} />
    </TabScroll>
  );
}
