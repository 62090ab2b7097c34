/*
 * Chooses the view for a sport and passes it the league, the sport and the form.
 */
import type { ComponentType } from 'react';
import { type BySport, forEachCompetition } from '@/constants/sports';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { LolPlayerList } from '../lol/lol_player_list';
import { PlayersTabView } from './players_tab_view';
import type { PlayersTabProps } from './sub_tabs';

const VIEWS: BySport<ComponentType<PlayersTabProps>> = {
  nfl: PlayersTabView,
  nba: PlayersTabView,
  ...forEachCompetition(() => LolPlayerList),
};

/** A league's "PLAYERS" tab. The sport is the league's, unless given. */
export function SportPlayersTab({ leagueId, isMini, ...props }: Partial<PlayersTabProps>) {
  const leagueSport = useLeagueSport(leagueId);
  // A given sport goes before the league's own, and nfl serves where neither is known, as in a
  // mini without a league.
  const sport = props.sport ?? leagueSport ?? 'nfl';
  const View = VIEWS[sport];
  // A sport without an entry in the table shows nothing.
  return View && <View isMini={isMini} leagueId={leagueId} sport={sport} />;
}
