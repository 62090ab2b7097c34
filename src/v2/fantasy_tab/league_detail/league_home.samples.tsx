/*
 * Lists ready-made examples of the parts around a league's home, by component name. Those that
 * need a league are wrapped in inSampleLeague, which hands them one; the others stand alone.
 */
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { PreviousLeagueCard } from '../leagues_index/previous/previous_league_card';
import { PreviousLeaguesList } from '../leagues_index/previous/previous_leagues_list';
import { FantasyTabsLoadingView } from './fantasy_tabs_loading_view';
import { DraftCountDown } from './pre_draft/draft_count_down';
import {
  BestballTutorialCard,
  DynastyTutorialCard,
  NbaTutorialCard,
} from './pre_draft/tutorial_cards';

export const samples: Samples = {
  // The null start time shows the countdown for a draft that has no date.
  DraftCountDown: () => <DraftCountDown counterColor="#ffffff" draftStartTime={null} />,
  PreviousLeagueCard: inSampleLeague(({ leagueId }) => (
    <PreviousLeagueCard previousLeagueId={leagueId} />
  )),
  PreviousLeaguesList: inSampleLeague(({ league }) => <PreviousLeaguesList lineage={[league]} />),
  BestballTutorialCard,
  DynastyTutorialCard,
  NbaTutorialCard: inSampleLeague(NbaTutorialCard, 'Hardwood Social'),
  // With 'cbb' this shows the row of three pills and the plain LoadingView.
  FantasyTabsLoadingView: () => <FantasyTabsLoadingView sport="cbb" type="predraft" />,
};
