/*
 * Sets up the tabs of a league after its draft and the loading of their data. `useLeagueLoad` gets
 * the loader, and the tab view gets the league and the fixed list of tabs.
 */
import { PlayersPlaceholderTab } from '@/features/players/tab/placeholders';
import { SportPlayersTab } from '@/features/players/tab/sport_players_tab';
import { getPresentWeek } from '@/rules/league';
import { getLeagueDetail } from '@/state/league';
import { LeagueTabView, leagueTab } from '../../league_detail/tabs/league_tab_view';
import { NflNbaPostDraftLeagueTab } from '../../league_detail/tabs/league_tabs';
import { type LeagueLoad, useLeagueLoad } from '../../league_detail/tabs/use_league_load';
import { LolMatchTab } from './lol_match_tab';
import { LolStandingTab } from './lol_standing_tab';

/**
 * Built once, outside the component, so each render passes on the same array.
 */
const TABS = [
  leagueTab('match', 'MATCH', LolMatchTab),
  leagueTab('players', 'PLAYERS', SportPlayersTab, () => <PlayersPlaceholderTab />),
  leagueTab('league', 'LEAGUE', NflNbaPostDraftLeagueTab),
  leagueTab('standing', 'STANDING', LolStandingTab),
];

const load: LeagueLoad = ({ league_id: leagueId, sport, status, settings }) => {
  // Any status other than 'in_season' asks for the playoffs too, so a completed league does as
  // well.
  const hasPlayoffs = status !== 'in_season';
  // Only the present week is asked for, in a list because the call takes several.
  const weeks = [getPresentWeek({ settings })];
  return getLeagueDetail(leagueId, weeks, hasPlayoffs, sport, { loadFromCache: true });
};

/** A League of Legends league that has drafted. */
export function LolPostDraftContainer({ leagueId }: { leagueId: string }) {
  useLeagueLoad(leagueId, 'post', load);
  return <LeagueTabView leagueId={leagueId} tabs={TABS} />;
}
