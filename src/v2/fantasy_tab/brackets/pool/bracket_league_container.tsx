/*
 * Puts a bracket pool's three tabs together and starts the pool's load above them.
 */
import { LeagueTabView, leagueTab } from '../../league_detail/tabs/league_tab_view';
import { BracketLeagueBracketsTab } from './bracket_league_brackets_tab';
import { BracketLeagueGlobalTab } from './bracket_league_global_tab';
import { BracketLeaguePoolTab } from './bracket_league_pool_tab';
import { usePoolLoad } from './use_pool_load';

/**
 * Kept outside the component, so each render passes the same array.
 */
const TABS = [
  leagueTab('pool', 'POOL', BracketLeaguePoolTab),
  leagueTab('brackets', 'BRACKETS', BracketLeagueBracketsTab),
  leagueTab('global', 'GLOBAL', BracketLeagueGlobalTab),
];

/** A pool whose members predict the college tournament. */
export function BracketLeagueContainer({ leagueId }: { leagueId: string }) {
  // Called above the tab view, so it doesn't depend on which tab is mounted.
  usePoolLoad(leagueId);
  return <LeagueTabView leagueId={leagueId} tabs={TABS} />;
}
