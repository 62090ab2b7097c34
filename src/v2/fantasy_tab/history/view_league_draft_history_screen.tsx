import { CollapsingTitleScreen } from '@/navigation';
import { SectionHeaderRow } from '@/ui/rows';
import { LeagueDraftsList } from '../drafts/league_drafts_list';

export const ViewLeagueDraftHistoryScreen = ({ leagueId }: { leagueId: string }) => (
  <CollapsingTitleScreen title="Draft Results">
    <SectionHeaderRow title="Drafts" />
    <LeagueDraftsList leagueId={leagueId} />
  </CollapsingTitleScreen>
);
