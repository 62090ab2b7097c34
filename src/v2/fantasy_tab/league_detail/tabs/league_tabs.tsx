import { PlayoffCountdown } from '../../playoffs/playoff_countdown';
import { StandingsTab } from '../standings_tab';
import { TabScroll } from './tab_scroll';
import { useReviewPrompt } from './use_review_prompt';

export function PreDraftTabLeague({ leagueId }: { leagueId: string }) {
  return (
    <TabScroll hasCards>
      <StandingsTab leagueId={leagueId} />
    </TabScroll>
  );
}

export function NflNbaPostDraftLeagueTab({ leagueId }: { leagueId: string }) {
  useReviewPrompt();
  return (
    <TabScroll hasCards>
      <PlayoffCountdown leagueId={leagueId} />
      <StandingsTab leagueId={leagueId} />
    </TabScroll>
  );
}
