/*
 * Draws a row for each member id of a squad, with an optional header that counts them. Calling
 * `useSquad` also starts the loading of members that are missing.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { SectionHeaderRow } from '@/ui/rows';
import { SquadMemberRow } from './squad_member_row';
import { useSquad } from './use_squad';

interface SquadMembersListProps {
  leagueId: string;
  showHeader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Everybody in a squad, in its own order. */
export function SquadMembersList({ leagueId, showHeader, containerStyle }: SquadMembersListProps) {
  const { memberIds } = useSquad(leagueId);
  // Read as a map instead of taking `members` from `useSquad`, which drops ids without a record.
  // Here such an id keeps its place and index, and its row stays empty until the record arrives.
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  return (
    <View style={containerStyle}>
      {showHeader && <SectionHeaderRow title={`MEMBERS (${memberIds.length})`} />}
      {memberIds.map((id, index) => (
        <SquadMemberRow index={index} key={id} leagueId={leagueId} user={members?.[id]} />
      ))}
    </View>
  );
}
