/*
 * Sets up the tabs of a league that has yet to finish its draft, with a banner about notifications
 * above them. The loader is the one that the general predraft container exports, so a change to it
 * reaches this screen too.
 */
import { PlayersPlaceholderTab } from '@/features/players/tab/placeholders';
import { SportPlayersTab } from '@/features/players/tab/sport_players_tab';
import { NotificationPromptBanner } from '@/ui/onboarding';
import { LeagueTabView, leagueTab } from '../../league_detail/tabs/league_tab_view';
import { loadPredraft } from '../../league_detail/tabs/predraft_container';
import { useLeagueLoad } from '../../league_detail/tabs/use_league_load';
import { LolPredraftDraftTab } from './lol_predraft_draft_tab';
import { LolPredraftLeagueTab } from './lol_predraft_league_tab';
import { LolStandingTab } from './lol_standing_tab';

/**
 * The order here is the order handed to the tab view. The players tab also brings a placeholder.
 */
const TABS = [
  leagueTab('draft', 'DRAFT', LolPredraftDraftTab),
  leagueTab('players', 'PLAYERS', SportPlayersTab, () => <PlayersPlaceholderTab />),
  leagueTab('league', 'LEAGUE', LolPredraftLeagueTab),
  leagueTab('standing', 'STANDING', LolStandingTab),
];

/** A League of Legends league before and during its draft. */
export function LolPreDraftContainer({ leagueId }: { leagueId: string }) {
  // 'pre' goes with the predraft loader, as 'post' does with the loader of a drafted league.
  useLeagueLoad(leagueId, 'pre', loadPredraft);
  return (
    <>
      <NotificationPromptBanner />
      <LeagueTabView leagueId={leagueId} tabs={TABS} />
    </>
  );
}
