/*
 * Puts the play-by-play screen together: the header over three tabs, one with both teams' plays
 * and one for each team. The parameters fix the matchup, while the viewer and the league's kind
 * are read from the store, and putViewerFirst settles the order from both. The header, the shared
 * list and the tabs all take their teams from that one result, so they can't disagree on who comes
 * first.
 */
import { useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { FlexFill } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { TeamTabView } from '../team_tab_view';
import { useLeagueWeek } from '../weeks/use_league_week';
import { FantasyPlayByPlay } from './fantasy_play_by_play';
import { type PlayByPlayParams, putViewerFirst } from './matchup_params';
import { PlayByPlayHeader } from './play_by_play_header';

/** A matchup play by play: both teams' plays, and each team's alone. */
export function PlayByPlayMatchupModal(params: PlayByPlayParams) {
  const { leagueId, sport, season, season_type, week } = params;
  const place = { leagueId, sport, season, season_type, week };
  const { backgroundBase } = useAppTheme();
  const viewerId = useAppSelector(({ auth }) => auth.user?.user_id);
  const isBestball = useLeagueValue(leagueId, (league) => league?.settings.best_ball === 1);
  // The two hooks are called for their effect: the week's data and the live scores reach the
  // screen through the store, not through a returned value.
  useLeagueWeek(leagueId, week);
  useScoreListener(sport, { dispatchToStore: true });

  const [first, second] = putViewerFirst(params, viewerId, isBestball);
  // An own team is put first whenever there is one, so first.isOwn is enough to tell whether the
  // viewer plays in this matchup.
  const both = (
    <FantasyPlayByPlay
      {...place}
      isOwnMatchup={first.isOwn}
      team1PlayerIds={first.playerIds}
      team1RosterId={first.rosterId}
      team2PlayerIds={second.playerIds}
      team2RosterId={second.rosterId}
    />
  );
  // The keys come from the position, because two teams may bear the same name. With no second team
  // passed, the list follows the one team alone.
  const teamTabs = [first, second].map(({ name, playerIds, rosterId }, index) => ({
    key: `team${index + 1}`,
    title: name,
    content: <FantasyPlayByPlay {...place} team1PlayerIds={playerIds} team1RosterId={rosterId} />,
  }));

  return (
    <FlexFill style={{ backgroundColor: backgroundBase }}>
      <PlayByPlayHeader
        leagueId={leagueId}
        week={week}
        rosterId1={first.rosterId}
        rosterId2={second.rosterId}
      />
      <TeamTabView
        sport={sport}
        tabs={[{ key: 'all', title: 'ALL', content: both }, ...teamTabs]}
      />
    </FlexFill>
  );
}
