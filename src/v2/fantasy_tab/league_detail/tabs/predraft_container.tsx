/*
 * Shows a league before and during its draft in four tabs, and loads what they need. The container
 * passes loadPredraft to useLeagueLoad, which runs it with the league from the store and again
 * when the league's stage changes or its data has gone stale. The tabs get no data from here: the
 * load fills the store.
 */
import { PlayersPlaceholderTab } from '@/features/players/tab/placeholders';
import { SportPlayersTab } from '@/features/players/tab/sport_players_tab';
import { getDraft, getDraftsByLeagueId } from '@/state/draft';
import { getLeague, getLeagueDetail } from '@/state/league';
import { LeagueRosterLoadingView } from '@/ui/loading';
import { PreDraftTabDraft } from '../pre_draft/pre_draft_tab_draft';
import { LeagueTabView, leagueTab } from './league_tab_view';
import { PreDraftTabLeague } from './league_tabs';
import { PreDraftTabTeam } from './team_tabs';
import { type LeagueLoad, useLeagueLoad } from './use_league_load';

/**
 * Built once outside the component, so that each render passes the same array.
 */
const TABS = [
  leagueTab('draft', 'DRAFT', PreDraftTabDraft),
  leagueTab('team', 'TEAM', PreDraftTabTeam, () => <LeagueRosterLoadingView />),
  leagueTab('players', 'PLAYERS', SportPlayersTab, () => <PlayersPlaceholderTab />),
  leagueTab('league', 'LEAGUE', PreDraftTabLeague),
];

/** Its teams, and its draft. */
export const loadPredraft: LeagueLoad =
  ({ league_id: leagueId, sport }) =>
  async (dispatch, getState) => {
    // The three requests run side by side, for week 1 whatever leg the league is in. The detail's
    // answer alone is returned, so its errors are the ones the caller can report.
    const [detail] = await Promise.all([
      dispatch(getLeagueDetail(leagueId, [1], false, sport, { loadFromCache: true })),
      dispatch(getLeague(leagueId)),
      dispatch(getDraftsByLeagueId(leagueId)),
    ]);
    // Read from the store after the requests, since they may have brought a draft_id that the
    // league passed in did not have yet. A league without one skips the draft.
    const draftId = getState().league.leaguesMap[leagueId]?.draft_id;
    if (draftId) await dispatch(getDraft(sport, draftId, true));
    return detail;
  };

/** A football or basketball league before and during its draft. */
export function NflNbaPredraftContainer({ leagueId }: { leagueId: string }) {
  useLeagueLoad(leagueId, 'pre', loadPredraft);
  return <LeagueTabView leagueId={leagueId} tabs={TABS} />;
}
