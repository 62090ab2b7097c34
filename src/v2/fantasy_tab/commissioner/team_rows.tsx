import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store';
import { getOwnerName } from '@/rules/trades';
import { getRostersInLeague, type LeagueUser, type Roster } from '@/state/league';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { EmptyView } from '@/ui/feedback';
import { SettingsMenuItem } from '@/ui/settings';
import { useLeagueValue } from '../hooks';
import { LeagueGoneView } from '../league_detail/league_gone_view';

interface TeamRowsProps {
  leagueId: string;
  /** Without it the rows are not pressed. */
  onPress?: (roster: Roster, owner: LeagueUser | undefined) => void;
  /** What is said of a team, or asked, at the end of its row. */
  renderRight?: (roster: Roster, name: string) => ReactNode;
}

/** All teams of a league by their owners: where the work on one of them begins. */
export function TeamRows({ leagueId, onPress, renderRight }: TeamRowsProps) {
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const rostersById = useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]);
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const isGone = useLeagueValue(leagueId, (league) => !league);
  if (isGone) return <LeagueGoneView />;
  if (rosters.length === 0) return <EmptyView icon="people" title="No teams to show" />;
  return rosters.map((roster, index) => {
    const { roster_id: rosterId } = roster;
    const owner = members?.[roster.owner_id ?? ''];
    const name = getOwnerName(rosterId, rostersById, members);
    return (
      <SettingsMenuItem
        control={renderRight?.(roster, name)}
        description={owner ? owner.metadata?.team_name : 'No owner'}
        index={index}
        key={rosterId}
        onPress={onPress && (() => onPress(roster, owner))}
        picture={<RosterOwnersAvatar avatarSize={38} leagueId={leagueId} rosterId={rosterId} />}
        title={name}
      />
    );
  });
}
