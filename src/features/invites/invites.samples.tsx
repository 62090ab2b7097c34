import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { Samples } from '@/ui/samples';
import { InviteFriendsSearchList, UserSearchResults } from '.';

const nothing = () => {};

function LeagueSearch() {
  const [leagueId] = useAppSelector(({ league }) => Object.keys(league.leaguesMap));
  return (
    <View style={{ height: 260 }}>
      <InviteFriendsSearchList
        inviteType="league_invite"
        inviteTypeId={leagueId}
        isSearchUsers
        isShowSearch
        searchText="e"
      />
    </View>
  );
}

export const samples: Samples = {
  'Searching for somebody to invite to a league': LeagueSearch,
  'Searching for somebody to ask': () => (
    <View style={{ height: 200 }}>
      <UserSearchResults onCancel={nothing} onSendRequest={nothing} query="f" />
    </View>
  ),
};
