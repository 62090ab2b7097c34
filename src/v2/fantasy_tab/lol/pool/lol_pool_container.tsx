import { usePoolLoad } from '../../brackets/pool/use_pool_load';
import { LeagueTabView, leagueTab } from '../../league_detail/tabs/league_tab_view';
import { LolPoolBracketsTab } from './lol_pool_brackets_tab';
import { LolPoolTab } from './lol_pool_tab';

const TABS = [
  leagueTab('pool', 'POOL', LolPoolTab),
  leagueTab('brackets', 'BRACKETS', LolPoolBracketsTab),
];

/** A pool whose members predict the playoffs of a League of Legends competition. */
export function LolPoolContainer({ leagueId }: { leagueId: string }) {
  usePoolLoad(leagueId);
  return <LeagueTabView leagueId={leagueId} tabs={TABS} />;
}
