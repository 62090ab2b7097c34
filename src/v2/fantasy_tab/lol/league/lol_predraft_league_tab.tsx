import { TabScroll } from '../../league_detail/tabs/tab_scroll';
import { StandingsTable } from './standings_table';

/** Who is in, and in which order they may claim players. */
export const LolPredraftLeagueTab = ({ leagueId }: { leagueId: string }) => (
  <TabScroll hasCards>
    <StandingsTable leagueId={leagueId} value1Title="WAIVER" value2Title="PF" value3Title="PA" />
  </TabScroll>
);
