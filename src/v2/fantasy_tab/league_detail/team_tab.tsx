import { KEYS, localize } from '@/core/localisation';
import { EmptyView } from '@/ui/feedback';
import { useMyRosterId } from '../hooks';
import type { LeagueTabProps } from './league_tabs';
import { TeamInWeek } from './team_in_week';

/** The user's own team. */
export function TeamTab(props: LeagueTabProps) {
  const rosterId = useMyRosterId(props.league.league_id);
  if (rosterId === undefined) {
    return <EmptyView icon="people" title={localize(KEYS.leagueDetail.noTeam)} />;
  }
  return <TeamInWeek rosterId={rosterId} {...props} />;
}
