import { KEYS, localize } from '@/core/localisation';
import { EmptyView } from '@/ui/feedback';
import { useOwnRosterId } from '../rosters/use_own_roster_id';
import type { LeagueTabProps } from './league_tabs';
import { TeamInWeek } from './team_in_week';

/** The user's own team. */
export function TeamTab(props: LeagueTabProps) {
  const rosterId = useOwnRosterId(props.league.league_id);
  if (rosterId === undefined) {
    return <EmptyView icon="people" title={localize(KEYS.leagueDetail.noTeam)} />;
  }
  return <TeamInWeek rosterId={rosterId} {...props} />;
}
