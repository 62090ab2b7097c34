import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { LeagueUser, Roster } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import type { ById } from '@/utils/records';
import { useOwnerName } from '../use_owner_name';
import { CheckedRow } from './checked_row';

interface RosterPickerListItemProps {
  roster: Roster;
  /** Its owner, if it has one. */
  user?: LeagueUser;
  isSelected: boolean;
  onPress: (rosterId: number, name: string) => void;
}

export function RosterPickerListItem(props: RosterPickerListItemProps) {
  const { roster, user, isSelected, onPress } = props;
  const name = useOwnerName(roster.league_id, roster.roster_id);
  return (
    <CheckedRow
      onPress={() => onPress(roster.roster_id, name)}
      picture={<Avatar avatar={user?.avatar} displayName={name} width={40} />}
      selected={isSelected}
      text={name}
    />
  );
}

interface RosterPickerListProps extends Pick<RosterPickerListItemProps, 'onPress'> {
  rosters: readonly Roster[];
  usersInLeagueMap: ById<LeagueUser>;
  selectedRosterId?: number;
  /** Stands above the teams and scrolls with them: a turned phone has no room for both. */
  children?: ReactNode;
}

/** A league's teams, to choose one. */
export const RosterPickerList = ({ rosters, children, ...props }: RosterPickerListProps) => (
  <DragScrollView>
    {children}
    <View role="radiogroup">
      {rosters.map((roster) => (
        <RosterPickerListItem
          isSelected={roster.roster_id === props.selectedRosterId}
          key={roster.roster_id}
          onPress={props.onPress}
          roster={roster}
          user={props.usersInLeagueMap[roster.owner_id ?? '']}
        />
      ))}
    </View>
  </DragScrollView>
);
