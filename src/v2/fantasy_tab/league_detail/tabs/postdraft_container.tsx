/*
 * Puts together the tabs of a drafted league and starts loading its data. The tab list and the
 * loader are constants of the module, so they stay the same objects from render to render.
 */
import { PlayersPlaceholderTab } from '@/features/players/tab/placeholders';
import { SportPlayersTab } from '@/features/players/tab/sport_players_tab';
import { getPresentWeek } from '@/rules/league';
import { getLeagueDetail } from '@/state/league';
import { getTrendingPlayers } from '@/state/player';
import { MatchTab } from '../../matchups/match_tab';
import { LeagueTabView, leagueTab } from './league_tab_view';
import { NflNbaPostDraftLeagueTab } from './league_tabs';
import { NflNbaPostdraftTeamTab } from './team_tabs';
import { type LeagueLoad, useLeagueLoad } from './use_league_load';

const TABS = [
  leagueTab('match', 'MATCH', MatchTab),
  leagueTab('team', 'TEAM', NflNbaPostdraftTeamTab),
  leagueTab('players', 'PLAYERS', SportPlayersTab, () => <PlayersPlaceholderTab />),
  leagueTab('league', 'LEAGUE', NflNbaPostDraftLeagueTab),
];

const load: LeagueLoad = (league) => async (dispatch) => {
  const { league_id: leagueId, sport, status, settings } = league;
  // True for every status other than 'in_season', so a finished league counts too.
  const hasPlayoffs = status !== 'in_season';
  const weeks = [getPresentWeek({ settings })];
  // Only the detail is awaited. Trending players are requested after it and not waited for, so
  // they don't delay the result; if the detail fails, they aren't requested at all.
  const detail = await dispatch(
    getLeagueDetail(leagueId, weeks, hasPlayoffs, sport, { loadFromCache: true }),
  );
  dispatch(getTrendingPlayers(sport));
  return detail;
};

/** A football or basketball league that has drafted. */
export function NflNbaPostdraftContainer({ leagueId }: { leagueId: string }) {
  useLeagueLoad(leagueId, 'post', load);
  return <LeagueTabView leagueId={leagueId} tabs={TABS} />;
}
